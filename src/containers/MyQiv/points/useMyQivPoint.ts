/*
 * Reads the point balance and the paged point history side by side and joins them into one result.
 * Their failures are merged into the list's, so a page needs to handle only one error and one
 * retry.
 */
import { graphqlApi, needed } from '@/api/graphql';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import { PAGE_SIZE, useBalanceLog, type HistoryReason } from '../history/balance';
import { convertPointHistoryCommonCode } from './model';

export type QivPointHistoryRow = NonNullable<Awaited<ReturnType<typeof graphqlApi.shopPointHistory>>>[number];

export function useMyQivPoint(reason: HistoryReason) {
  const { data: qivPoint, hasFailed, reload } = useFreshRead(() => graphqlApi.shopUserPoints());
  const list = usePaginationQueryTemp(
    async (page) => {
      // Pages count from 1 but the server takes an offset: page 1 skips nothing, page 3 skips two
      // times PAGE_SIZE.
      const response = await needed(graphqlApi.shopPointHistory(PAGE_SIZE * (page - 1), PAGE_SIZE, reason));
      return { response, isEnd: response.length < PAGE_SIZE };
    },
    { isFresh: true, refreshDependencies: [reason] },
  );
  useBalanceLog('point', qivPoint, reason);

  // A failed balance counts only while there is no balance at all; the spread must come first so
  // that hasFailed and retry replace the list's own.
  return {
    qivPoint,
    list: {
      ...list,
      hasFailed: list.hasFailed || (hasFailed && qivPoint === undefined),
      retry() {
        // A balance that is already there isn't read again.
        if (qivPoint === undefined) reload();
        list.retry();
      },
    },
    historyCodes: convertPointHistoryCommonCode(useCodeRows(contentCode.qivPointHistory)),
  };
}
