/*
 * Draws a search field with an optional cancel button. The text, the focus and the search mode all
 * belong to the parent, which hears of changes through two callbacks.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View, type TextInput } from 'react-native';
import { SearchBox } from '@/components/Form/SearchBox';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';

interface FollowSearchBarProps {
  /**
   * The field shows exactly this value, so typed text appears only once the parent has passed it
   * back.
   */
  keyword: string;
  onChangeKeyword: (text: string) => void;
  onCheckFocus: (isFocused: boolean) => void;
  /** Offers the way out of the search. */
  isSearchMode?: boolean;
}

export function FollowSearchBar({
  keyword,
  onChangeKeyword,
  onCheckFocus,
  isSearchMode,
}: FollowSearchBarProps) {
  const input = useRef<TextInput>(null);
  // Blurring reports the lost focus through `onBlur`, so only the text has to be cleared here. The
  // parent then decides whether the cancel button goes.
  function cancelSearch() {
    input.current?.blur();
    onChangeKeyword('');
  }
  return (
    <View style={styles.bar}>
      <SearchBox
        ref={input}
        value={keyword}
        placeholder={t('contactLink/placeholder/search')}
        maxLength={30}
        showIcon={!isSearchMode}
        onChangeText={onChangeKeyword}
        onFocus={() => onCheckFocus(true)}
        onBlur={() => onCheckFocus(false)}
        style={layout.flex}
      />
      {isSearchMode && (
        <Pressable role="button" hitSlop={unit2x(10)} onPress={cancelSearch}>
          <Text style={styles.cancel}>{t('cancel')}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...layout.flexRow, gap: unit2x(12), paddingHorizontal: unit2x(12), paddingVertical: unit2x(8) },
  cancel: { ...font.baseR28, color: color.defaultFontColor },
});
