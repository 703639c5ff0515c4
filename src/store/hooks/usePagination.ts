import { useState } from 'react';
import { createPager, type FetchPage } from './pager';

/**
 * Reads page by page for a screen that holds the rows itself; pages count from 1 after a reset to 0.
 *
 * `read` gives the rows of the next page: none, without asking, after the last page, after a failure or while
 * another read runs, and null when a reset came in between. Then a newer read is under way, and its caller shows
 * the list. `retry` asks again for the page that failed.
 *
 *     const rows = await read(fetchPage);
 *     if (!rows) return;
 */
export function usePagination() {
  const [isMoreLoad, setMoreLoad] = useState(false);
  const [pagination] = useState(() => {
    const pager = createPager(setMoreLoad);
    const retry = async <Row>(fetchPage: FetchPage<Row>): Promise<Row[] | null> =>
      (await pager.read(fetchPage))?.response ?? null;
    return {
      reset: pager.reset,
      isEnd: pager.isEnd,
      read: async <Row>(fetchPage: FetchPage<Row>) => (pager.isReady() ? retry(fetchPage) : []),
      retry,
    };
  });
  return { ...pagination, isMoreLoad };
}
