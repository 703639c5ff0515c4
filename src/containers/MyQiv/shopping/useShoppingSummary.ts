import {
  getCommerceHistoryCurrentDate,
  getCommerceHistoryRequestDate,
  type Order,
  type Page,
} from '@/api/shop';
import { useAutoKeyShopQuery } from '@/api/v4/queries';
import { getOrderStatus } from '@/entities/product/summaries';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useZZimProducts } from '../beauty/savedItems';
import { summarise } from './sections';

/** Nothing while the orders aren't known. */
export function useShoppingSummary() {
  const wishes = useZZimProducts();
  const orders = useFreshRead(getOrderStatus);
  return {
    summary: orders.data && summarise(orders.data, wishes.productCount),
    hasFailed: orders.hasFailed,
    reload: () => {
      orders.reload();
      wishes.reload();
    },
  };
}

export function useBuyConfirmStatus() {
  const { data } = useAutoKeyShopQuery('1.0')<Page<Order>>('/profile/orders', {
    startYmd: getCommerceHistoryRequestDate(),
    endYmd: getCommerceHistoryCurrentDate(),
  });
  const buyConfirmDateList = (data?.items ?? []).flatMap(({ orderOptions }) =>
    orderOptions.map(({ orderStatusDate }) => orderStatusDate.buyConfirmYmdt || null),
  );
  return { buyConfirmDateList, isAllBuyConfirm: !buyConfirmDateList.includes(null) };
}
