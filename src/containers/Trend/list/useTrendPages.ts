import { useMemo, useRef, useState } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { getSortedTrends, type TrendRecord } from '@/entities/trend/trend';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import { useRefresh } from '@/store/hooks/useRefresh';
import { uniqueBy } from '@/store/utils/lists';

export const TREND_PAGE_SIZE = 15;

/** The rows of one pane. Each page is ordered on its own, so that a later one moves nothing that is shown. */
export function useTrendPages(status?: 'open') {
  const [pageEnd, setPageEnd] = useState(false);
  const [likes, setLikes] = useState<Record<number, number>>({});
  const newest = useRef(0);

  const { data, ...pages } = usePaginationQueryTemp<TrendRecord>(
    async (page) => {
      const mine = (newest.current += 1);
      const rows = await needed(graphqlApi.listTrends(page, TREND_PAGE_SIZE, status));
      const isEnd = rows.length < TREND_PAGE_SIZE;
      if (mine === newest.current) {
        setPageEnd(isEnd);
        if (page === 1) setLikes({});
      }
      return { response: getSortedTrends(rows), isEnd };
    },
    {},
    (old, next) => uniqueBy([...(old ?? []), ...next], ({ id }) => id),
  );
  useRefresh('trendLike', ({ trendId, likeCount }) => setLikes((old) => ({ ...old, [trendId]: likeCount })));

  const rows = useMemo(
    () => data?.map((trend) => (trend.id in likes ? { ...trend, likes: likes[trend.id]! } : trend)),
    [data, likes],
  );
  return { ...pages, rows, pageEnd };
}

export type TrendPages = ReturnType<typeof useTrendPages>;
