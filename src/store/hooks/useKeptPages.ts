import { useQuery, type QueryKey } from '@tanstack/react-query';
import { useId, useRef, useState } from 'react';
import { queryClient, screenRead } from '../queryCache';
import type { PageReadResult } from './pager';
import { dated } from './readings';

interface Pages<Row, Page> {
  rows: Row[];
  /** The number of the last page that is there. */
  page: number;
  isEnd: boolean;
  /** With what it says besides, such as a total. */
  first: Page;
}

interface KeptPagesOptions<Row> {
  /** What a hidden list misses it reads when it shows. */
  isShown?: boolean;
  merge?: (old: Row[], next: Row[]) => Row[];
}

const append = <Row>(old: Row[], next: Row[]) => [...old, ...next];

const toPages = <Row, Page extends PageReadResult<Row>>(first: Page): Pages<Row, Page> => ({
  rows: first.response,
  page: 1,
  isEnd: first.isEnd,
  first,
});

/**
 * A list like that of `usePaginationQuery`, under a key: it opens with the first page that was last known. It reads
 * anew when it opens and after a write that outdates the key, then with all pages that it has: nobody loses their
 * place. Each screen has rows of its own.
 */
export function useKeptPages<Row, Page extends PageReadResult<Row> = PageReadResult<Row>>(
  queryKey: QueryKey,
  fetchPage: (page: number) => Promise<Page & PageReadResult<Row>>,
  { isShown = true, merge = append }: KeptPagesOptions<Row> = {},
) {
  const own = useId();
  const listKey = [...queryKey, own];
  const firstKey = [...queryKey, 'first page'];
  const [next, setNext] = useState<{ after: unknown; hasFailed: boolean }>();
  const asked = useRef<unknown>(undefined);

  async function withNext(pages: Pages<Row, Page>): Promise<Pages<Row, Page>> {
    const { response, isEnd } = await dated(() => fetchPage(pages.page + 1));
    return { ...pages, rows: merge(pages.rows, response), page: pages.page + 1, isEnd };
  }

  async function readAll() {
    const { page: last = 1 } = queryClient.getQueryData<Pages<Row, Page>>(listKey) ?? {};
    const queryFn = () => dated(() => fetchPage(1));
    let pages = toPages<Row, Page>(
      await queryClient.fetchQuery({ ...screenRead, queryKey: firstKey, queryFn }),
    );
    while (pages.page < last && !pages.isEnd) pages = await withNext(pages);
    return pages;
  }

  const query = useQuery(
    {
      ...screenRead,
      // The first page of an earlier visit stands until this one has read its own.
      staleTime: ({ state }) => (state.dataUpdatedAt === 0 ? 0 : Infinity),
      gcTime: 0,
      queryKey: listKey,
      enabled: ({ state }) => isShown || state.dataUpdatedAt === 0,
      queryFn: readAll,
      initialData: () => {
        const first = queryClient.getQueryData<Page>(firstKey);
        return first && toPages<Row, Page>(first);
      },
      initialDataUpdatedAt: 0,
    },
    queryClient,
  );
  const { data: pages, isFetching } = query;
  const asking = next?.after === pages && !isFetching ? next : undefined;

  async function readNext() {
    if (!pages) return;
    asked.current = pages;
    setNext({ after: pages, hasFailed: false });
    try {
      const grown = await withNext(pages);
      // Unless the list was read anew meanwhile.
      if (queryClient.getQueryData(listKey) === pages) queryClient.setQueryData(listKey, grown);
    } catch {
      setNext({ after: pages, hasFailed: true });
    }
  }

  /** Joins a reading that is under way. */
  const reload = () => void query.refetch({ cancelRefetch: false });
  return {
    data: pages?.rows ?? null,
    /** What came with the first page. */
    first: pages?.first,
    isEnded: !!pages?.isEnd,
    isLoading: query.isPending,
    hasFailed: query.isLoadingError,
    isNextDataFetching: asking?.hasFailed === false,
    isError: (query.isError && !isFetching) || !!asking?.hasFailed,
    reload,
    /** Asks again for the page that failed. */
    retry: () => (asking?.hasFailed ? void readNext() : reload()),
    /** For the end of a list. Asks for nothing while a page is loading or missing, or after the last. */
    loadNextQuery: () => {
      if (pages && !pages.isEnd && !isFetching && !query.isError && asked.current !== pages) void readNext();
    },
  };
}
