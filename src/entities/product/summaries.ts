import * as shop from '@/api/shop';

// Counts for headers and badges. What the shop can't say is undefined, never 0.

async function answerOf<Value>(request: Promise<shop.CommerceErrorHandler<Value>>) {
  const result = await request;
  return result.isOk() ? result.value() : undefined;
}

export const getCoupons = (query: shop.CouponQuery = {}) => answerOf(shop.getCouponList(query));

/** The shopping money that the person can spend. */
export const getAccumulationsSummary = () => answerOf(shop.getAccumulationsSummary());

export const getCouponSummary = () => answerOf(shop.getCouponSummary());

export const getOrders = (query: shop.OrderQuery = {}) => answerOf(shop.orders(query));

export const getOrderStatus = () => answerOf(shop.getOrderStatus());
