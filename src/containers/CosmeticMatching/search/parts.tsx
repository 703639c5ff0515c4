/*
 * Draws the text field of the cosmetic search and the wrapped list of earlier keywords. Neither
 * piece keeps any words itself: the text and the keywords come in as props, and typing,
 * submitting, clearing, tapping a keyword and deleting go back out through callbacks. The state
 * held here is a ref to the input, which brings up the keyboard after the screen opens and again
 * after a clear.
 */
import { useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View, type TextInput } from 'react-native';
import { SearchBox } from '@/components/Form/SearchBox';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { look, roomy } from '../parts';

interface SearchFieldProps {
  text: string;
  onChange: (text: string) => void;
  onSubmit: (text: string) => void;
}

export function SearchField({ text, onChange, onSubmit }: SearchFieldProps) {
  const input = useRef<TextInput>(null);
  // The keyboard waits until the screen has slid in.
  useAfter(500, () => input.current?.focus());
  // The parent owns the text, so clearing has to go through onChange. Focus is then given back, so
  // that a new word can be typed without another tap on the field.
  function clear() {
    onChange('');
    input.current?.focus();
  }
  return (
    <SearchBox
      ref={input}
      value={text}
      onChangeText={onChange}
      onSubmitEditing={onSubmit}
      onClear={clear}
      placeholder={t('searchPopup/searchPlaceHolder')}
      style={styles.field}
    />
  );
}

interface RecentKeywordsProps {
  keywords: readonly string[];
  search: (keyword: string) => void;
  onDeleteAll: () => void;
}

/**
 * An empty list yields false, which React draws as nothing, so the heading and the delete button
 * go too. Each keyword is also its own React key, so the list must not hold the same keyword
 * twice.
 */
export const RecentKeywordsForCosmetic = ({ keywords, search, onDeleteAll }: RecentKeywordsProps) =>
  keywords.length > 0 && (
    <View style={[look.sides, styles.recent]}>
      <View style={look.ends}>
        <Text role="heading" style={[font.baseB28, c.black3]}>
          {t('searchText/recentSearch')}
        </Text>
        <Pressable role="button" hitSlop={roomy} onPress={onDeleteAll}>
          <Text style={[font.baseR26, c.gray_400]}>{t('delete')}</Text>
        </Pressable>
      </View>
      <View style={styles.keywords}>
        {keywords.map((keyword) => (
          <Pressable
            key={keyword}
            role="button"
            style={styles.keyword}
            onPress={() => {
              // The input takes focus by itself, so the keyboard may still be up here and would
              // cover what the search brings.
              search(keyword);
              Keyboard.dismiss();
            }}
          >
            <Text numberOfLines={1} style={[font.baseR26, c.black3]}>
              {keyword}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );

const styles = StyleSheet.create({
  field: { marginHorizontal: unit2x(15) },
  recent: { rowGap: unit2x(12), marginTop: unit2x(24) },
  keywords: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(8) },
  keyword: {
    maxWidth: '100%',
    height: unit2x(32),
    justifyContent: 'center',
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderRadius: unit2x(16),
    borderColor: color.gray_150,
  },
});
