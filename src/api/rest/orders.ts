import { getShopMemberNo } from '@/store/session/authData';
import { orders } from '../endpoints/orders';
import { call, done } from './client';

/** Before a payment; the answer's payload is its review ticket. */
export const shopPreOrder = (products: unknown, context: unknown) =>
  call(
    orders.shopPreOrder,
    { memberNo: getShopMemberNo(), products, context },
    { retry: true, guarded: true },
  );

/** After a payment that succeeded. */
export const shopPostOrder = (payload: number, orderId: string, products: unknown) =>
  done(orders.shopPostOrder, { memberNo: getShopMemberNo(), payload, orderId, products });

export const shopEventMoney = (eventKey: string, eventValue: number | string, message?: string) =>
  call(orders.shopEventMoney, { eventKey, eventValue, message }, { guarded: true });
