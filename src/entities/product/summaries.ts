import * as shop from '@/api/shop';

// Counts for headers and badges. Each rejects when the shop refuses: what isn't known is not 0.

async function read<Value>(request: Promise<shop.CommerceErrorHandler<Value>>): Promise<Value> {
  const result = await request;
  if (!result.isOk()) throw new Error('The shop refused a summary');
  return result.value();
}

export const getCoupons = (query: shop.CouponQuery = {}) => read(shop.getCouponList(query));
/** The shopping money that the person can spend. */
export const getAccumulationsSummary = () => read(shop.getAccumulationsSummary());
export const getCouponSummary = () => read(shop.getCouponSummary());
export const getOrders = (query: shop.OrderQuery = {}) => read(shop.orders(query));
export const getOrderStatus = () => read(shop.getOrderStatus());
