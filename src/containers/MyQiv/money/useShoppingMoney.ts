import { useState } from 'react';
import { getCommerceHistoryCurrentDate, getCommerceHistoryRequestDate } from '@/api/shop';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import { PAGE_SIZE, type HistoryReason } from '../history/balance';
import { getShoppingMoneyHistory } from './service';

/** Reads anew with another tab, and whenever `refresh` turns true. */
export function useShoppingMoney(accumulationReason: HistoryReason = 'ADD', refresh = true) {
  const [shoppingMoney, setShoppingMoney] = useState<number>();
  const list = usePaginationQueryTemp(
    async (pageNumber) => {
      const { balance, rows: response } = await getShoppingMoneyHistory({
        pageNumber,
        pageSize: PAGE_SIZE,
        startYmd: getCommerceHistoryRequestDate(),
        endYmd: getCommerceHistoryCurrentDate(),
        accumulationReason,
      });
      setShoppingMoney(balance);
      return { response, isEnd: response.length < PAGE_SIZE };
    },
    { refresh, refreshDependencies: [accumulationReason] },
  );
  return { shoppingMoney, list };
}
