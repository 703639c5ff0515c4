import { getNewestOrders, paidStates, type Order, type OrderDetail } from '@/api/shop';
import { accepted } from '../sheet/controllers/refusal';

/** Marks a moment by the shop's own clock: the newest order that there was. */
export type OrderMark = Pick<Order, 'orderNo' | 'orderYmdt'>;

const noOrder: OrderMark = { orderNo: '', orderYmdt: '' };

/** Rejects when the shop doesn't say. */
export async function readNewestOrder(): Promise<OrderMark> {
  const { items } = await accepted(getNewestOrders());
  return items[0] ?? noOrder;
}

export const isLater = (order: OrderMark, last: OrderMark) =>
  order.orderNo !== last.orderNo && order.orderYmdt >= last.orderYmdt;

/** Whether an order was paid after that moment, where it is known. */
export const isPaidSince = (last: OrderMark | undefined, order: OrderDetail) =>
  (!last || isLater(order, last)) &&
  order.orderOptionsGroupByPartner
    .flatMap(({ orderOptionsGroupByDelivery }) => orderOptionsGroupByDelivery)
    .flatMap(({ orderOptions }) => orderOptions)
    .some(({ orderStatusType }) => paidStates.includes(orderStatusType));
