import { useCallback, useEffect, useRef, useState } from 'react';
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
}

/** A server list that a screen loads page by page and that goes with the screen. */
export function usePaginationQuery<Row>(
  fetchPage: FetchPage<Row>,
  { initPageNumber = 0, refresh = true, refreshDependencies = [] }: PaginationQueryOptions = {},
  merge: MergePages<Row> = (old, next) => [...(old ?? []), ...next],
) {
  const [state, setState] = useState<PagedListState<Row>>(initialPagedList);
  const [list] = useState(() => createPagedList<Row>(setState));

  // A list keeps the handler of an earlier render, but must ask with the newest conditions.
  const latest = useRef({ fetchPage, merge, refresh });
  useEffect(() => {
    latest.current = { fetchPage, merge, refresh };
  });

  // The caller says what the list depends on.
  // oxlint-disable react/exhaustive-effect-dependencies, react/exhaustive-deps
  useEffect(() => {
    if (refresh) void list.reload(fetchPage, initPageNumber);
  }, [refresh, ...refreshDependencies]);
  // oxlint-enable react/exhaustive-effect-dependencies, react/exhaustive-deps

  const loadNextQuery = useCallback(async () => {
    const { fetchPage, merge, refresh } = latest.current;
    if (refresh) await list.loadNext(fetchPage, merge);
  }, [list]);

  return { ...state, loadNextQuery };
}
