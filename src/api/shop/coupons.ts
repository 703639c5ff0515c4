import { requestGet, requestPost } from './client';
import { shopEndpoints } from './endpoints';
import type { CouponQuery, ShoppingMoneyQuery } from './records/coupons';

export const getCouponList = (query: CouponQuery = {}) => requestGet(shopEndpoints.coupons, query);
export const getCouponSummary = () => requestGet(shopEndpoints.couponSummary, {});

export const getProductIssuableCoupons = (productNo: number) =>
  requestGet(shopEndpoints.productCoupons, { productNo });
export const downloadCoupon = (couponNo: number) => requestPost(shopEndpoints.issueCoupon, { couponNo });
export const downloadAllProductCoupons = (productNo: number) =>
  requestPost(shopEndpoints.issueProductCoupons, { productNo });
export const downloadEventCoupon = (eventNo: number) =>
  requestPost(shopEndpoints.issueEventCoupons, { eventNo });

export const getAccumulationsSummary = () => requestGet(shopEndpoints.shoppingMoney, {});
export const getShoppingMoneyHistory = (query: ShoppingMoneyQuery) =>
  requestGet(shopEndpoints.shoppingMoneyHistory, query);
