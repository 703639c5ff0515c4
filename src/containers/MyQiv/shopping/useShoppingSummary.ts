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

/** What could not be read anew stays as it was. */
export function useShoppingSummary(isFocused: boolean) {
  const { productCount, isLoading } = useZZimProducts(isFocused);
  return useFreshRead(async () => {
    const counts = await getOrderStatus();
    return counts && summarise(counts, productCount);
  }, isFocused && !isLoading);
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
