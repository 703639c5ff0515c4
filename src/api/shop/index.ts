/** The shop platform: one function a call. Each resolves to a `CommerceErrorHandler` that says whether it worked. */
export { checkShopAuth, getOpenAccessToken, shopAuth, shopSignout, stopCommerceService } from './auth';
export * from './boards';
export * from './cart';
export * from './constants';
export * from './coupons';
export * from './members';
export * from './orderReviews';
export * from './orders';
export * from './products';
export type { CommerceErrorHandler } from './result';
export { getMallMeta, isCommerceRunning } from './session';
export type * from './records/cart';
export type * from './records/common';
export type * from './records/coupons';
export type * from './records/members';
export type * from './records/orders';
export type * from './records/products';
