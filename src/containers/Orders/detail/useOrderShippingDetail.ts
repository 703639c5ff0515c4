import { shopProductPoints } from '@/api/graphql/shop';
import { ordersKey } from '@/entities/order/service';
import { useOrderRead } from '../useOrderRead';
import { getOrderDetail } from './record';

async function fetchOrderShippingDetail(orderNo: string) {
  const orderDetailInfo = await getOrderDetail(orderNo);
  if (!orderDetailInfo) return null;
  return {
    orderDetailInfo,
    expectPoint: (await shopProductPoints(orderDetailInfo.orderProductNumbers)) ?? 0,
  };
}

/** Read anew each time the screen shows: its buttons lead to where lines change their state. */
export const useOrderShippingDetail = (orderNo: string | undefined, focus: boolean) =>
  useOrderRead(orderNo, fetchOrderShippingDetail, focus, [...ordersKey, orderNo]);
