import { shopProductPoints } from '@/api/graphql/shop';
import { ordersKey } from '@/entities/order/service';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { queryClient } from '@/store/queryCache';
import { useNumbered } from '../useOrderRead';
import { getOrderDetail, type OrderDetail } from './record';

interface ShownOrder {
  orderDetailInfo: OrderDetail;
  /** Nothing while it could not be read. */
  expectPoint?: number;
}

const keyOf = (orderNo: string) => [...ordersKey, orderNo];

async function fetchOrderShippingDetail(orderNo: string): Promise<ShownOrder | null> {
  const orderDetailInfo = await getOrderDetail(orderNo);
  if (!orderDetailInfo) return null;
  const known = queryClient.getQueryData<ShownOrder>(keyOf(orderNo));
  const expectPoint = await shopProductPoints(orderDetailInfo.orderProductNumbers);
  return { orderDetailInfo, expectPoint: expectPoint ?? known?.expectPoint };
}

/** Read anew each time the screen shows: its buttons lead to where lines change their state. */
export function useOrderShippingDetail(orderNo = '') {
  useNumbered(orderNo);
  return useFreshRead(() => fetchOrderShippingDetail(orderNo), orderNo !== '', keyOf(orderNo));
}
