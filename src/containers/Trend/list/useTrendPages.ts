import { graphqlApi, needed } from '@/api/graphql';
import { usePaginationQuery, withoutRepeats } from '@/store/hooks/usePaginationQuery';
import { useRefresh } from '@/store/hooks/useRefresh';
import { getSortedTrends, type TrendRecord } from '../trend';

export const TREND_PAGE_SIZE = 15;

/** The rows of one pane. Each page is ordered on its own, so that a later one moves nothing that is shown. */
export function useTrendPages(status?: 'open') {
  const pages = usePaginationQuery<TrendRecord>(
    async (page) => {
      const rows = await needed(graphqlApi.listTrends(page, TREND_PAGE_SIZE, status));
      return { response: getSortedTrends(rows), isEnd: rows.length < TREND_PAGE_SIZE };
    },
    {},
    withoutRepeats(({ id }) => id),
  );
  useRefresh('trendLike', ({ trendId, likeCount }) =>
    pages.changeRows((rows) =>
      rows.map((trend) => (trend.id === trendId ? { ...trend, likes: likeCount } : trend)),
    ),
  );
  return pages;
}

export type TrendPages = ReturnType<typeof useTrendPages>;
