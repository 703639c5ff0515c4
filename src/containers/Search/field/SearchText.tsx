/*
 * Lays out the search screen around useSearchField, which owns the text, the suggestions flag and
 * the handlers passed on here. Typing goes up from the input to the hook; a tapped suggestion or
 * home keyword returns through searchByDefinedKeyword with its source. The layer under the
 * suggestions stays mounted while they are open, so its state survives.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { outOfReach } from '@/platform/focus';
import { layout } from '@/theme';
import { AutoComplete } from './AutoComplete';
import { SearchInput } from './SearchInput';
import { SearchMain } from './SearchMain';
import { useSearchField, type SearchFieldOptions } from './useSearchField';

/** The field, and below it the search home or, as its children, the results. Suggestions cover either. */
export function SearchText({ children, ...options }: SearchFieldOptions & { children: ReactNode }) {
  // While the home is due but linkedText is still set, neither the home nor the children are
  // drawn.
  const field = useSearchField(options);
  const { searchText, showAutoComplete, hideKeyboard, searchByDefinedKeyword } = field;

  return (
    <View style={layout.container}>
      <SearchInput
        searchText={searchText}
        hideKeyboard={hideKeyboard}
        forceShowKeyboardTrigger={field.rerenderTarget}
        onChangeInput={field.changeInputForAutoComplete}
        onDelete={field.deleteInputForAutoComplete}
        onFocus={field.handleOnFocus}
        onSubmit={field.searchByUserInput}
      />
      <View style={layout.flex}>
        <View {...outOfReach(showAutoComplete)} style={layout.flex}>
          {options.showSearchHome
            ? !options.linkedText && <SearchMain onSearch={searchByDefinedKeyword} />
            : children}
        </View>
        {showAutoComplete && (
          <AutoComplete
            keyword={searchText}
            onClickKeyword={(word) => searchByDefinedKeyword('typing', word)}
          />
        )}
      </View>
    </View>
  );
}
