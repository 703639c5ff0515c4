import { rowsOf, searchGoods } from '@/api/rest';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { convertToCosmeticsFromSearch } from './record';

export const SEARCH_PAGE_SIZE = 20;

/** Each new record is a new search, also for the same words. */
export interface SearcherQuestion {
  keyword: string;
  /** Names of categories. */
  filters: string[];
}

/** The cosmetics that a keyword finds, page by page, the popular ones first. Nothing is asked without a question. */
export const useSearcher = (question: SearcherQuestion | undefined, onFound?: () => void) =>
  usePaginationQuery(
    async (page) => {
      const { keyword, filters } = question!;
      const rows = await rowsOf(
        searchGoods({ page, limit: SEARCH_PAGE_SIZE, sort: 'pop', keyword, filters }),
      );
      if (page === 1) onFound?.();
      return { response: rows.map(convertToCosmeticsFromSearch), isEnd: rows.length < SEARCH_PAGE_SIZE };
    },
    { refresh: question !== undefined, refreshDependencies: [question] },
  );
