import { useEffect, useState } from 'react';
import { isDone, searchGoods } from '@/api/rest';
import { convertCosmeticsForMatchingSearch } from '@/entities/cosmetic/legacy';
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
  const [ended, setEnded] = useState<Question>();
  const [unanswered, setUnanswered] = useState<Question>();
  useEffect(() => {
    if (!question.keyword) return undefined;
    const timer = setTimeout(() => setAsked(question), debounceShortTime());
    return () => clearTimeout(timer);
  }, [question]);

  async function fetchPage(page: number) {
    const answer = await searchGoods({
      ...(asked ?? question),
      page,
      limit: SEARCH_PAGE_SIZE,
      sort: API_ARG_SORT_POP,
    }).catch(() => undefined);
    if (!answer || !isDone(answer)) {
      if (page === 1) setUnanswered(asked);
      throw new Error('The search failed');
    }
    const rows = answer.response ?? [];
    const isEnd = page === 1 ? rows.length < SEARCH_PAGE_SIZE : rows.length === 0;
    if (isEnd) setEnded(asked);
    return { response: rows.map(convertCosmeticsForMatchingSearch), isEnd };
  }
  const list = usePaginationQuery(fetchPage, { refresh: Boolean(asked), refreshDependencies: [asked] });

  return {
    /** Nothing before the first answer. */
    results: list.data,
    isSearching: Boolean(question.keyword) && (asked !== question || list.refreshLoading),
    isMorePageLoading: list.isNextDataFetching,
    isAtEnd: ended === question,
    hasFailed: unanswered === question,
    loadMore: () => void list.loadNextQuery(),
  };
}
