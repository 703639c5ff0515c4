/*
 * Turns a question that changes while someone types into paged requests for goods. A question with
 * a keyword must stay unchanged for the debounce time before it becomes the asked one, and that
 * change makes the pagination query start again.
 */
import { useEffect, useState } from 'react';
import { rowsOf, searchGoods } from '@/api/rest';
import { convertCosmeticsForMatchingSearch } from '@/entities/cosmetic/record';
import { SEARCH_PAGE_SIZE } from '@/entities/cosmetic/useSearcher';
import { API_ARG_SORT_POP } from '@/store/constants/app';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { debounceShortTime } from '@/store/utils/debounce';

/** Each new record is a new search, also for the same words. */
export interface Question {
  keyword: string;
  /** Names of categories. */
  filters: string[];
}

/** The cosmetics that answer the newest question. */
export function useMatchingSearch(question: Question) {
  const [asked, setAsked] = useState<Question>();
  // Questions are compared by identity. A newer one cancels the timer of the one before, while an
  // empty keyword starts no timer and leaves the last asked question, with its pages, in place.
  useEffect(() => {
    if (!question.keyword) return undefined;
    const timer = setTimeout(() => setAsked(question), debounceShortTime());
    return () => clearTimeout(timer);
  }, [question]);

  const pages = usePaginationQuery(
    async (page) => {
      const rows = await rowsOf(
        searchGoods({ ...(asked ?? question), page, limit: SEARCH_PAGE_SIZE, sort: API_ARG_SORT_POP }),
      );
      // A first page that isn't full is already the end, which saves a request. Later pages end
      // the list only when empty: with a size of 20, 13 rows on page 1 end it, but 13 rows on page
      // 2 lead to page 3.
      const isEnd = page === 1 ? rows.length < SEARCH_PAGE_SIZE : rows.length === 0;
      return { response: rows.map(convertCosmeticsForMatchingSearch), isEnd };
    },
    { refresh: Boolean(asked), refreshDependencies: [asked] },
  );

  const [hasSearched, setSearched] = useState(false);
  // This sets state during rendering, so the check of hasSearched is what prevents an endless
  // loop. It never goes back to false while the hook is mounted.
  if (pages.data && !hasSearched) setSearched(true);

  // The identity check makes isSearching true from the first keystroke, through the debounce,
  // before any request has begun.
  return {
    pages,
    /** Some search has brought an answer. */
    hasSearched,
    isSearching: Boolean(question.keyword) && (asked !== question || pages.isLoading),
  };
}
