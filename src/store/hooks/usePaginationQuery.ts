import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { createPagedList, initialPagedList, type MergePages, type PagedListState } from './pagedList';
import type { FetchPage } from './pager';

export interface PaginationQueryOptions {
  /** Names the list; nothing is cached under it. */
  queryKey?: string;
  /** The page before the first one. */
  initPageNumber?: number;
  /** Nothing is loaded while this is false; the list loads anew when it turns true. */
  refresh?: boolean;
  /** The list loads anew when one of these changes. */
  refreshDependencies?: readonly unknown[];
  /** Hears of every page that failed, unless a newer list is already loading. */
  onError?: () => void;
}

const defaultQueryDataOptionFunction = <Row>(
  old: readonly Row[] | null | undefined,
  next: readonly Row[],
) => [...(old ?? []), ...next];

/** A server list that a screen loads page by page and that goes with the screen. */
export function usePaginationQuery<Row>(
  fetchPage: FetchPage<Row>,
  { initPageNumber = 0, refresh = true, refreshDependencies = [], onError }: PaginationQueryOptions = {},
  merge: MergePages<Row> = defaultQueryDataOptionFunction,
) {
  const [state, setState] = useState<PagedListState<Row>>(initialPagedList);
  const [list] = useState(() => createPagedList<Row>(setState));

  // A list keeps the handler of an earlier render, but must ask with the newest conditions.
  const latest = useRef({ fetchPage, merge, refresh, onError });
  useEffect(() => {
    latest.current = { fetchPage, merge, refresh, onError };
  });

  // The caller says what the list depends on.
  // oxlint-disable react/exhaustive-effect-dependencies, react/exhaustive-deps
  useEffect(() => {
    if (!refresh) return;
    void list.reload(fetchPage, initPageNumber).then((hasFailed) => {
      if (hasFailed) onError?.();
    });
  }, [refresh, ...refreshDependencies]);
  // oxlint-enable react/exhaustive-effect-dependencies, react/exhaustive-deps

  const loadNextQuery = useCallback(async () => {
    const { fetchPage, merge, refresh, onError } = latest.current;
    if (refresh && (await list.loadNext(fetchPage, merge))) onError?.();
  }, [list]);

  return { ...state, loadNextQuery };
}

/**
 * The same list as searches read it: every new question is loading again and forgets the failures of the last.
 * `hasFailed`: the first page is missing, so `data` may answer an older question; `retry` asks again.
 */
export function usePaginationQueryTemp<Row>(
  fetchPage: FetchPage<Row>,
  { initPageNumber = 0, refreshDependencies = [], ...options }: Omit<PaginationQueryOptions, 'onError'> = {},
  merge?: MergePages<Row>,
) {
  const [tries, retry] = useReducer((count: number) => count + 1, 0);
  const [failedPage, setFailedPage] = useState<number>();
  const askedPage = useRef<number>(undefined);

  const { data, refreshLoading, isNextDataFetching, loadNextQuery } = usePaginationQuery(
    (page) => {
      askedPage.current = page;
      setFailedPage(undefined);
      return fetchPage(page);
    },
    {
      ...options,
      initPageNumber,
      refreshDependencies: [tries, ...refreshDependencies],
      onError: () => setFailedPage(askedPage.current),
    },
    merge,
  );

  return {
    data,
    isLoading: refreshLoading,
    isError: failedPage !== undefined,
    hasFailed: failedPage === initPageNumber + 1,
    isNextDataFetching,
    loadNextQuery,
    retry,
  };
}

export type PagedResult<Row> = ReturnType<typeof usePaginationQueryTemp<Row>>;
