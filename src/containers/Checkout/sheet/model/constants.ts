/** A table in which each text of the list is its own key. */
const tupleToConstants = <Name extends string>(list: readonly Name[]) =>
  Object.fromEntries(list.map((name) => [name, name])) as { [Key in Name]: Key };

const couponStatus = ['available', 'unavailable', 'useInOtherTarget', 'useInCurrentTarget'] as const;
/**
 * Key and value are the same text, so `COUPON_STATUS.available` equals 'available' and comparisons
 * with the plain text hold as well.
 */
export const COUPON_STATUS = tupleToConstants(couponStatus);
export type CouponStatus = keyof typeof COUPON_STATUS;

const MaxDiscountCouponCase = ['apply', 'cancel', 'selectOtherCoupon'] as const;
export const MAX_DISCOUNT_COUPON_CASE = tupleToConstants(MaxDiscountCouponCase);

export const PRODUCT_COUPON = 'PRODUCT';
export const CART_COUPON = 'CART';
/**
 * The values also serve as keys of lookup tables, such as the titles and labels of the coupon
 * sheet.
 */
export type CouponKind = typeof PRODUCT_COUPON | typeof CART_COUPON;

export const PG_KCP = 'KCP';
