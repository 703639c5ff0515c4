/*
 * Pairs a hook that holds the state of a contact search with the bar that displays it. The caller
 * runs the hook, spreads its result into `ContactSearch` and filters its own list by `searched`.
 * Typing and focus come back through the hook's two handlers.
 */
import { useEffect, useRef, useState, type Ref } from 'react';
import { Pressable, StyleSheet, Text, View, type TextInput } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { SearchBox } from '@/components/Form/SearchBox';
import { useThrottled } from '@/store/hooks/useThrottled';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';

export function useContactSearch() {
  const [searchStatus, setSearchStatus] = useState({ isInputFocused: false, searchName: '' });
  // A second copy of the text, updated through a throttle of 50, so the input follows each key
  // while the list is searched less often.
  const [searched, setSearched] = useState('');
  const search = useThrottled(setSearched, 50);
  const { isInputFocused, searchName } = searchStatus;
  // Leaving the input doesn't end the search while text remains. It ends when the input is both
  // blurred and empty.
  const isSearchMode = isInputFocused || searchName !== '';

  // Depends on the mode and not on the text, so one search is logged once, however many letters
  // are typed.
  useEffect(() => {
    if (isSearchMode) logEvent('Invite_search_friend');
  }, [isSearchMode]);

  function handleSearchText(text: string) {
    setSearchStatus((old) => ({ ...old, searchName: text }));
    search(text);
  }

  // An empty `searchName` empties `searched` at once, even if the throttled copy still holds the
  // last word.
  return {
    searchName,
    /** Trails the typed text. */
    searched: searchName && searched,
    isSearchMode,
    handleSearchText,
    // Works from the old state, because a cancel changes the focus and the text right after each
    // other and neither may overwrite the other.
    setFocused: (isFocused: boolean) => setSearchStatus((old) => ({ ...old, isInputFocused: isFocused })),
  };
}

interface FollowSearchBarProps {
  ref?: Ref<TextInput>;
  keyword: string;
  onChangeKeyword: (text: string) => void;
  onCheckFocus: (isFocused: boolean) => void;
  showIcon?: boolean;
}

/**
 * `box` carries the ref and `showIcon` through to the search box.
 */
const FollowSearchBar = ({ keyword, onChangeKeyword, onCheckFocus, ...box }: FollowSearchBarProps) => (
  <SearchBox
    {...box}
    value={keyword}
    placeholder={t('contactLink/placeholder/search')}
    maxLength={30}
    onChangeText={onChangeKeyword}
    onFocus={() => onCheckFocus(true)}
    onBlur={() => onCheckFocus(false)}
    style={layout.flex}
  />
);

export function ContactSearch({
  searchName,
  isSearchMode,
  handleSearchText,
  setFocused,
}: ReturnType<typeof useContactSearch>) {
  const input = useRef<TextInput>(null);
  // Both steps are needed, since either focus or leftover text alone would keep the search mode
  // on.
  function cancelSearch() {
    input.current?.blur();
    handleSearchText('');
  }
  return (
    <View style={styles.bar}>
      <FollowSearchBar
        ref={input}
        keyword={searchName}
        showIcon={!isSearchMode}
        onChangeKeyword={handleSearchText}
        onCheckFocus={setFocused}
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
