import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { SearchBox } from '@/components/Form';
import { BackButton } from '@/components/Header';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { AutoComplete } from './AutoComplete';
import { SearchMain } from './SearchMain';
import { useSearchField, type SearchFieldOptions } from './useSearchField';

const INPUT_HEIGHT = unit2x(44);
const MAX_LENGTH = 30;

/** The field, and below it the search home or, as its children, the results. Suggestions cover either. */
export function SearchText({ children, ...options }: SearchFieldOptions & { children: ReactNode }) {
  const field = useSearchField(options);
  const { searchText, showAutoComplete, hideKeyboard, searchFrom } = field;
  const input = useRef<TextInput>(null);
  useEffect(() => {
    if (hideKeyboard) input.current?.blur();
  }, [hideKeyboard]);

  return (
    <View style={layout.container}>
      <View style={styles.bar}>
        <BackButton source={images.ic_24_back} />
        <SearchBox
          key={field.rerenderTarget}
          ref={input}
          autoFocus={!hideKeyboard}
          showIcon={false}
          value={searchText}
          maxLength={Math.max(MAX_LENGTH, searchText.length)}
          placeholder={t('search/input/placeholder')}
          onChangeText={field.changeText}
          onSubmitEditing={field.submit}
          onFocus={field.handleOnFocus}
          onClear={field.clear}
          style={styles.input}
        />
      </View>
      <View style={layout.flex}>
        <View aria-hidden={showAutoComplete} style={layout.flex}>
          {options.showSearchHome ? !options.linkedText && <SearchMain onSearch={searchFrom} /> : children}
        </View>
        {showAutoComplete && (
          <AutoComplete keyword={searchText} onClickKeyword={(word) => searchFrom('typing', word)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(7),
    height: INPUT_HEIGHT,
    marginVertical: unit2x(5),
    paddingLeft: unit2x(12),
  },
  input: { width: unit2x(302), height: unit2x(38) },
});
