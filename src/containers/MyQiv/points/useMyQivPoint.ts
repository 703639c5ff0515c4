import { graphqlApi } from '@/api/graphql';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { PAGE_SIZE, useBalanceLog, type HistoryReason } from '../history/balance';
import { convertPointHistoryCommonCode } from './model';

export type QivPointHistoryRow = NonNullable<Awaited<ReturnType<typeof graphqlApi.shopPointHistory>>>[number];

export function useMyQivPoint({ isFocused, reason }: { isFocused: boolean; reason: HistoryReason }) {
  const { data: qivPoint } = useFreshRead(() => graphqlApi.shopUserPoints(), isFocused);
  const { data, refreshLoading, isNextDataFetching, loadNextQuery } = usePaginationQuery(
    async (page) => {
      const rows = await graphqlApi
        .shopPointHistory(PAGE_SIZE * (page - 1), PAGE_SIZE, reason)
        .catch(() => undefined);
      const response = rows ?? [];
      return { response, isEnd: response.length < PAGE_SIZE };
    },
    { refresh: isFocused, refreshDependencies: [reason] },
  );
  useBalanceLog('point', qivPoint, reason);

  return {
    qivPoint,
    history: data,
    refreshLoading,
    isNextDataFetching,
    loadNextHistory: loadNextQuery,
    historyCodes: convertPointHistoryCommonCode(useCodeRows(contentCode.qivPointHistory)),
  };
}
