import * as shop from '@/api/shop';

// Counts for headers and badges: what the shop can't say counts as 0.

export async function getCoupons(query: shop.CouponQuery = {}) {
  const result = await shop.getCouponList(query);
  return { totalCount: result.isOk() ? result.value().totalCount : 0 };
}

/** The shopping money that the person can spend. */
export async function getAccumulationsSummary() {
  const result = await shop.getAccumulationsSummary();
  return { totalAvailableAmt: result.isOk() ? result.value().totalAvailableAmt : 0 };
}

export async function getCouponSummary() {
  const result = await shop.getCouponSummary();
  return { usableCouponCnt: result.isOk() ? result.value().usableCouponCnt : 0 };
}

export async function getOrders(query: shop.OrderQuery = {}) {
  const result = await shop.orders(query);
  return { totalCount: result.isOk() ? result.value().totalCount : 0 };
}

const noOrders: shop.OrderStatusCounts = {
  payDoneCnt: 0,
  deliveryIngCnt: 0,
  deliveryDoneCnt: 0,
  buyConfirmCnt: 0,
  cancelProcessingCnt: 0,
  returnProcessingCnt: 0,
  cancelDoneCnt: 0,
  returnDoneCnt: 0,
  productPrepareCnt: 0,
  deliveryPrepareCnt: 0,
};

export async function getOrderStatus() {
  const result = await shop.getOrderStatus();
  return { ...(result.isOk() ? result.value() : noOrders) };
}
