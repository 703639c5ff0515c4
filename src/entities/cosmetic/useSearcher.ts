import { useState } from 'react';
import { rowsOf, searchGoods } from '@/api/rest';
import { createPager } from '@/store/hooks/pager';

export const SEARCH_PAGE_SIZE = 20;

/**
 * Pages through the cosmetics that a keyword finds, the popular ones first. A new keyword begins with `reset`;
 * a read that was under way then gives null, and its caller leaves the list alone.
 */
export function useSearcher() {
  const [isMorePageLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const [searcher] = useState(() => {
    const pager = createPager(setLoading);

    async function read(keyword: string, filters: string[], canEnd: boolean) {
      setFailed(false);
      try {
        const answer = await pager.read(async (page) => {
          const response = await rowsOf(
            searchGoods({ page, limit: SEARCH_PAGE_SIZE, sort: 'pop', keyword, filters }),
          );
          return { response, isEnd: canEnd && response.length < SEARCH_PAGE_SIZE };
        });
        return answer?.response ?? null;
      } catch {
        setFailed(true);
        return [];
      }
    }

    /** No rows when no page was read: after the end, during another read, after a failure. */
    const searchWithFilter = async (keyword: string, filters: string[]) =>
      pager.isReady() ? read(keyword, filters, true) : [];

    return {
      reset: () => pager.reset(),
      search: (keyword: string) => searchWithFilter(keyword, []),
      searchWithFilter,
      /** Asks for page after page; its caller says when they end. Null during another read. */
      searchWithFilterForMatching: async (keyword: string, filters: string[]) =>
        pager.isReady() ? read(keyword, filters, false) : null,
    };
  });

  return { ...searcher, isMorePageLoading, hasFailed };
}
