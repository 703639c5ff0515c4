/*
 * Declares typed shop calls: the `payload` number that `shopPreOrder` may answer is required by
 * `shopPostOrder`, so a caller has to deal with its absence before the second call.
 */
import { post } from './endpoint';
import type { Unread } from './shapes';

export const orders = {
  /** The payload is the review ticket that stays with the order sheet. */
  shopPreOrder: post<{ memberNo: number; products: unknown; context: unknown }, { payload?: number }>(
    '/api/v2.5/shop/pre-order',
    { once: true },
  ),
  shopPostOrder: post<{ memberNo: number; payload: number; orderId: string; products: unknown }, Unread>(
    '/api/v2.5/shop/post-order',
    { once: true },
  ),
  shopEventMoney: post<
    { eventKey: string; eventValue: number | string; message?: string },
    { code?: number | string }
  >('/api/v2.5/shop/event-money', { once: true }),
};
