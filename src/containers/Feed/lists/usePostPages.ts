import { useEffect, useEffectEvent, useState } from 'react';
import type { FetchPage } from '@/store/hooks/pager';
import { usePagination } from '@/store/hooks/usePagination';
import { uniqueBy } from '@/store/utils/lists';

/** A list of the feed. It loads when it first shows, and anew whenever `filterKey` changes. */
export function usePostPages<Row>(fetchPage: FetchPage<Row>, keyOf: (row: Row) => string, filterKey = '') {
  const { read, reset, isEnd, isMoreLoad } = usePagination();
  const [list, setList] = useState<{ rows: Row[]; filterKey: string; isEnded: boolean }>();
  const [failure, setFailure] = useState<'first' | 'next'>();
  const [refreshing, setRefreshing] = useState(false);

  async function fetchListData(which: 'first' | 'next') {
    setFailure(undefined);
    try {
      const page = await read(fetchPage);
      if (!page) return;
      const isEnded = isEnd();
      setList((old) => ({
        // Posts move between pages while people write and like: each stays at its first place.
        rows: uniqueBy([...(which === 'next' && old ? old.rows : []), ...page], keyOf),
        filterKey,
        isEnded,
      }));
    } catch {
      setFailure(which);
      // Rows of another filter would pass for the answer.
      setList((old) => (old?.filterKey === filterKey ? old : undefined));
    }
  }

  function reload() {
    reset();
    return fetchListData('first');
  }

  const onFilter = useEffectEvent((_key: string) => void reload());
  useEffect(() => onFilter(filterKey), [filterKey]);

  return {
    /** Nothing until a first page has arrived. */
    rows: list?.rows,
    isEnded: list?.isEnded ?? false,
    isReading: isMoreLoad,
    isOutdated: list !== undefined && list.filterKey !== filterKey,
    hasFailed: failure !== undefined,
    refreshing,
    reload,
    retry: () => void (failure === 'next' ? fetchListData('next') : reload()),
    loadNext: () => {
      if (list && !list.isEnded && !isMoreLoad && failure !== 'first') void fetchListData('next');
    },
    refresh: () => {
      setRefreshing(true);
      return reload().finally(() => setRefreshing(false));
    },
    replaceRows: (replace: (row: Row) => Row) =>
      setList((old) => old && { ...old, rows: old.rows.map(replace) }),
  };
}

export type PostPages<Row> = ReturnType<typeof usePostPages<Row>>;
