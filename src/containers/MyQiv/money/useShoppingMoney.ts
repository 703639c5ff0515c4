/*
 * Holds the shopping money balance and a paged history for one tab. Balance and rows come out of
 * the same request, so each page that is read also sets the balance anew.
 */
import { useState } from 'react';
import { getCommerceHistoryCurrentDate, getCommerceHistoryRequestDate } from '@/api/shop';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import { PAGE_SIZE, type HistoryReason } from '../history/balance';
import { getShoppingMoneyHistory } from './service';

/** Reads anew with another tab, and when fresh also whenever the screen shows. */
export function useShoppingMoney(accumulationReason: HistoryReason, { isFresh = false } = {}) {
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
      // A page shorter than PAGE_SIZE is the last. When the rows fill their pages exactly, one
      // more read that comes back empty ends the list.
      return { response, isEnd: response.length < PAGE_SIZE };
    },
    { isFresh, refreshDependencies: [accumulationReason] },
  );
  return { shoppingMoney, list };
}
