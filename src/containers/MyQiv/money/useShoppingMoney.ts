import { useState } from 'react';
import { getCommerceHistoryCurrentDate, getCommerceHistoryRequestDate } from '@/api/shop';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import { PAGE_SIZE, toHistoryList, type HistoryReason } from '../history/balance';
import { getShoppingMoneyHistory } from './service';

/** Reads anew with another tab, and whenever `refresh` turns true. */
export function useShoppingMoney(accumulationReason: HistoryReason = 'ADD', refresh = true) {
  const [shoppingMoney, setShoppingMoney] = useState<number>();
  const list = usePaginationQueryTemp(
    async (pageNumber) => {
      const { shoppingMoney: balance, shoppingMoneyHistory: response } = await getShoppingMoneyHistory({
        pageNumber,
        pageSize: PAGE_SIZE,
        startYmd: getCommerceHistoryRequestDate(),
        endYmd: getCommerceHistoryCurrentDate(),
        accumulationReason,
      });
      if (balance !== undefined) setShoppingMoney(balance);
      else if (pageNumber === 1) throw new Error('The shopping money can not be read');
      return { response, isEnd: response.length < PAGE_SIZE };
    },
    { queryKey: 'shopping_money', refresh, refreshDependencies: [accumulationReason] },
  );
  return { shoppingMoney, ...toHistoryList(list) };
}
