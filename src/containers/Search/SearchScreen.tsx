/*
 * Holds the current keyword and switches between the search home, shown while it is empty, and the
 * results. `SearchText` reports each search back through `onSearch`. A word from the route is
 * handed to `SearchText` too, so it reaches the results only by that same path.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import type { ScreenProps } from '@/components/screens';
import { getCurrentRouteName } from '@/store/navigation';
import { registerRecentKeyword } from './field/history';
import { SearchText } from './field/SearchText';
import { searchLogHandler } from './model/logs';
import { SearchResult } from './results/SearchResult';

/**
 * Stands outside the component because `useFocusEffect` runs again for each new function, which
 * would log an entry on every render.
 */
const logEntering = () => searchLogHandler.logEnterPage({ from: getCurrentRouteName().prevRouteName ?? '' });

export default function SearchScreen({ route }: ScreenProps<'Search'>) {
  const [keyword, setKeyword] = useState('');
  useFocusEffect(logEntering);

  function changeSearchText(next: string) {
    if (next === keyword) return;
    // Not awaited, so the results don't wait for the history to be written.
    if (next) void registerRecentKeyword(next);
    setKeyword(next);
  }

  const deleteSearchResult = () => setKeyword('');

  return (
    <SearchText
      linkedText={route.params?.searchText}
      showSearchHome={!keyword}
      onSearch={changeSearchText}
      onCancelSeach={deleteSearchResult}
    >
      <SearchResult keyword={keyword} />
    </SearchText>
  );
}
