/*
 * Supplies order figures in two ways. One hook joins the order status with the number of saved
 * products into a summary; the other fetches the orders of a period and lists the purchase
 * confirmation dates of their options.
 */
import { fillOrders, getCommerceHistoryCurrentDate, getCommerceHistoryRequestDate } from '@/api/shop';
import { useAutoKeyShopQuery } from '@/api/v4/queries';
import { convertOrders } from '@/entities/order/rows';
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
    // Both sources feed the summary, so both are reloaded, although `hasFailed` reports only the
    // orders.
    reload: () => {
      orders.reload();
      wishes.reload();
    },
  };
}

const readOrders = (page: Parameters<typeof fillOrders>[0]) => convertOrders(fillOrders(page).items);

export function useBuyConfirmStatus() {
  const period = { startYmd: getCommerceHistoryRequestDate(), endYmd: getCommerceHistoryCurrentDate() };
  const { data: orders = [] } = useAutoKeyShopQuery('1.0')('/profile/orders', period, {
    transform: readOrders,
  });
  const buyConfirmDateList = orders.flatMap(({ orderOptions }) =>
    orderOptions.map(({ buyConfirmYmdt }) => buyConfirmYmdt),
  );
  // One null date makes the flag false; an empty list, as before the orders arrive, makes it true.
  return { buyConfirmDateList, isAllBuyConfirm: !buyConfirmDateList.includes(null) };
}
