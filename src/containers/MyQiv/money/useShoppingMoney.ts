import { useState } from 'react';
import { getCommerceHistoryCurrentDate, getCommerceHistoryRequestDate } from '@/api/shop';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { PAGE_SIZE, type HistoryReason } from '../history/balance';
import { getShoppingMoneyHistory } from './service';

/** Reads anew with another tab, and whenever `refresh` turns true. */
export function useShoppingMoney(accumulationReason: HistoryReason = 'ADD', refresh = true) {
  const [shoppingMoney, setShoppingMoney] = useState<number>();
  const { data, refreshLoading, isNextDataFetching, loadNextQuery } = usePaginationQuery(
    async (pageNumber) => {
      const { shoppingMoney: balance, shoppingMoneyHistory: response } = await getShoppingMoneyHistory({
        pageNumber,
        pageSize: PAGE_SIZE,
        startYmd: getCommerceHistoryRequestDate(),
        endYmd: getCommerceHistoryCurrentDate(),
        accumulationReason,
      });
      setShoppingMoney((known) => balance ?? known ?? 0);
      return { response, isEnd: response.length < PAGE_SIZE };
    },
    { queryKey: 'shopping_money', refresh, refreshDependencies: [accumulationReason] },
  );
  return { shoppingMoney, history: data, refreshLoading, isNextDataFetching, loadNextHistory: loadNextQuery };
}
