import { hashKey, useQuery, type QueryKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { queryClient, screenRead } from '../queryCache';
import { uniqueBy } from '../utils/lists';
import { createPagedList, isSameQuestion, openList, type MergePages, type Question } from './pagedList';
import type { FetchPage, PageReadResult } from './pager';
import { useIsReadable } from './useIsShown';

export interface PaginationQueryOptions {
  /**
   * Where people come back: whoever opens the list next sees its first page at once. It is read anew then, and once the
   * screen shows after a write that outdated the key, which names the question as well.
   */
  queryKey?: QueryKey;
  /** Reads the list anew whenever the screen shows, for what the server changes by itself. */
  isFresh?: boolean;
  /** The page before the first one. */
  initPageNumber?: number;
  /** Nothing is loaded while this is false. The list is read anew whenever it turns true. */
  refresh?: boolean;
  /** What the list answers. When one of these changes, the rows go and the list loads anew. */
  refreshDependencies?: Question;
  /** Hears of every page that failed, unless a newer list is already loading. */
  onError?: () => void;
}

const append = <Row>(old: readonly Row[], next: readonly Row[]) => [...old, ...next];

/** For rows that move between pages while they are read: one that comes again stays at its first place. */
export const withoutRepeats =
  <Row>(keyOf: (row: Row) => unknown): MergePages<Row> =>
  (old, next) =>
    uniqueBy([...old, ...next], keyOf);

/**
 * A server list that a screen loads page by page. `RecyclingList` takes the result as its `pages`: it asks for the
 * next one and shows what is loading, missing or empty. A list that is read anew keeps its rows until the new ones
 * reach the place where the person stands. Each screen has rows of its own.
 */
export function usePaginationQuery<Row, Page extends PageReadResult<Row> = PageReadResult<Row>>(
  fetchPage: FetchPage<Row, Page>,
  {
    queryKey,
    isFresh = false,
    initPageNumber = 0,
    refresh: isWanted = true,
    refreshDependencies = [],
    onError,
  }: PaginationQueryOptions = {},
  merge: MergePages<Row> = append,
) {
  const own = useId();
  const isShown = useIsReadable();
  const refresh = isWanted && (isShown || !isFresh);
  const question = queryKey ? [hashKey(queryKey)] : refreshDependencies;
  const firstKey = [...(queryKey ?? [own]), 'first page'];
  const open = () => openList<Row, Page>(question, queryClient.getQueryData<Page>(firstKey));
  const [state, setState] = useState(open);

  // A list keeps the handlers of an earlier render, but must ask with the newest conditions.
  const latest = useRef({ fetchPage, merge, refresh, open, onError });
  useEffect(() => {
    latest.current = { fetchPage, merge, refresh, open, onError };
  });

  const place = useRef<() => number>(null);
  const [actions] = useState(() => {
    const list = createPagedList<Row, Page>(setState);
    async function run(read: (now: typeof latest.current) => Promise<boolean>) {
      const hasFailed = latest.current.refresh && (await read(latest.current));
      if (hasFailed) latest.current.onError?.();
      return hasFailed;
    }
    const reload = () =>
      run(({ fetchPage, merge, open }) =>
        list.reload(fetchPage, merge, open(), initPageNumber, place.current?.() ?? 1),
      );
    return {
      /** Reads the list anew from its first page to the place where the person stands. Tells whether it failed. */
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
  useEffect(() => void (queryKey || actions.reload()), [refresh, ...refreshDependencies]);

  // Under a key the cache says when to read. The rows stay here: they are one screen's, and grow.
  useQuery(
    {
      ...screenRead,
      staleTime: ({ state }) => (isFresh || state.dataUpdatedAt === 0 ? screenRead.staleTime : Infinity),
      gcTime: 0,
      notifyOnChangeProps: [],
      queryKey: [...(queryKey ?? []), own],
      enabled: ({ state }) => !!queryKey && refresh && (isShown || state.dataUpdatedAt === 0),
      async queryFn() {
        if (await actions.reload()) throw new Error('The list did not come');
        return true;
      },
    },
    queryClient,
  );

  const { question: _, ...shown } = isSameQuestion(state.question, question) ? state : open();
  const keepFirst = useEffectEvent((first: Page) => {
    if (queryKey) void queryClient.prefetchQuery({ ...screenRead, queryKey: firstKey, queryFn: () => first });
  });
  useEffect(() => {
    if (shown.first) keepFirst(shown.first);
  }, [shown.first]);

  return {
    ...shown,
    isLoading: shown.refreshLoading && !shown.data,
    /** The first page is missing, and there is nothing to show. */
    hasFailed: shown.isError && !shown.data,
    ...actions,
    place,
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
