import { graphqlApi } from '@/api/graphql';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import { PAGE_SIZE, toHistoryList, useBalanceLog, type HistoryReason } from '../history/balance';
import { convertPointHistoryCommonCode } from './model';

export type QivPointHistoryRow = NonNullable<Awaited<ReturnType<typeof graphqlApi.shopPointHistory>>>[number];

export function useMyQivPoint({ isFocused, reason }: { isFocused: boolean; reason: HistoryReason }) {
  const { data: qivPoint, reload } = useFreshRead(() => graphqlApi.shopUserPoints(), isFocused);
  const list = usePaginationQueryTemp(
    async (page) => {
      const rows = await graphqlApi
        .shopPointHistory(PAGE_SIZE * (page - 1), PAGE_SIZE, reason)
        .catch(() => undefined);
      if (!rows && page === 1) throw new Error('The points can not be read');
      const response = rows ?? [];
      return { response, isEnd: response.length < PAGE_SIZE };
    },
    { refresh: isFocused, refreshDependencies: [reason] },
  );
  useBalanceLog('point', qivPoint, reason);

  return {
    qivPoint,
    ...toHistoryList(list),
    retry() {
      reload();
      list.retry();
    },
    historyCodes: convertPointHistoryCommonCode(useCodeRows(contentCode.qivPointHistory)),
  };
}
