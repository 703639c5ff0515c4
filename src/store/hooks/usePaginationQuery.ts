import { useEffect, useRef, useState } from 'react';
import {
  createPagedList,
  emptyList,
  isSameQuestion,
  type MergePages,
  type PagedListState,
  type Question,
} from './pagedList';
import type { FetchPage } from './pager';

export interface PaginationQueryOptions {
  /** The page before the first one. */
  initPageNumber?: number;
  /** Nothing is loaded while this is false. When it turns true the list loads anew, and keeps its rows meanwhile. */
  refresh?: boolean;
  /** What the list answers. When one of these changes, the rows go and the list loads anew. */
  refreshDependencies?: Question;
  /** Another one reads the list anew as well, but the rows stay until that has come. */
  revision?: unknown;
  /** Hears of every page that failed, unless a newer list is already loading. */
  onError?: () => void;
}

const defaultQueryDataOptionFunction = <Row>(
  old: readonly Row[] | null | undefined,
  next: readonly Row[],
) => [...(old ?? []), ...next];

/**
 * A server list that a screen loads page by page and that goes with the screen. `RecyclingList` takes the result
 * as its `pages`: it asks for the next one and shows what is loading, missing or empty.
 */
export function usePaginationQuery<Row>(
  fetchPage: FetchPage<Row>,
  {
    initPageNumber = 0,
    refresh = true,
    refreshDependencies = [],
    revision,
    onError,
  }: PaginationQueryOptions = {},
  merge: MergePages<Row> = defaultQueryDataOptionFunction,
) {
  const [state, setState] = useState<PagedListState<Row>>(() => emptyList(refreshDependencies));

  // A list keeps the handlers of an earlier render, but must ask with the newest conditions.
  const latest = useRef({ fetchPage, merge, refresh, question: refreshDependencies, onError });
  useEffect(() => {
    latest.current = { fetchPage, merge, refresh, question: refreshDependencies, onError };
  });

  const [actions] = useState(() => {
    const list = createPagedList<Row>(setState);
    async function run(read: (now: typeof latest.current) => Promise<boolean>) {
      if (latest.current.refresh && (await read(latest.current))) latest.current.onError?.();
    }
    const reload = () =>
      run(({ fetchPage, merge, question }) => list.reload(fetchPage, merge, initPageNumber, question));
    return {
      /** Reads the list anew from its first page. */
      reload,
      /** Asks again for the page that failed. */
      retry: () => {
        void (list.canRetryNext()
          ? run(({ fetchPage, merge }) => list.readNext(fetchPage, merge))
          : reload());
      },
      /** For the end of a list. Asks for nothing while a page is loading or missing, or after the last. */
      loadNextQuery: () => run(({ fetchPage, merge }) => list.loadNext(fetchPage, merge)),
      /** For what is known to have changed since the rows were read. */
      changeRows(toRows: (rows: Row[]) => Row[]) {
        list.changeRows(toRows);
      },
      /** Lets the rows go until the list is read anew. */
      clear: () => list.clear(),
    };
  });

  // The caller says what the list depends on.
  // oxlint-disable-next-line react/exhaustive-effect-dependencies, react/exhaustive-deps
  useEffect(() => void actions.reload(), [refresh, revision, ...refreshDependencies]);

  const { question: _, ...shown } = isSameQuestion(state.question, refreshDependencies)
    ? state
    : emptyList(refreshDependencies);
  return {
    ...shown,
    isLoading: shown.refreshLoading && !shown.data,
    /** The first page is missing, and there is nothing to show. */
    hasFailed: shown.isError && !shown.data,
    ...actions,
  };
}

/** The same list as searches read it: it is loading whenever its first page is on its way. */
export function usePaginationQueryTemp<Row>(
  fetchPage: FetchPage<Row>,
  options?: Omit<PaginationQueryOptions, 'onError'>,
  merge?: MergePages<Row>,
) {
  const list = usePaginationQuery(fetchPage, options, merge);
  return { ...list, isLoading: list.refreshLoading };
}

export type PagedResult<Row> = ReturnType<typeof usePaginationQueryTemp<Row>>;
