/*
 * Turns the shop's coupon listing into the coupons the sheet works with, and those back into the
 * short form a request needs. The functions between mark, clear and replace choices in a list.
 * They change nothing in place, so callers must keep what is returned. `targetId` ties a coupon to
 * what it is applied to: a product number for product coupons, the sheet's own number for cart
 * coupons.
 */
import type * as Shop from '@/api/shop';
import { generateOrderSheetCoupon } from '@/entities/coupon/coupon';
import { convertDate } from '@/entities/product/formats';
import {
  CART_COUPON,
  PRODUCT_COUPON,
  type AppliedCoupons,
  type CouponKind,
  type CouponStatus,
  type OrderSheetCoupon,
} from './types';

type Coupons = readonly OrderSheetCoupon[];

/**
 * Both flags are needed for a coupon to count as chosen. Used without selected means that another
 * target has it.
 */
export function getCouponStatus(used: boolean, selected: boolean): CouponStatus {
  if (used) return selected ? 'useInCurrentTarget' : 'useInOtherTarget';
  return selected ? 'unavailable' : 'available';
}

/**
 * Takes the target first, so that the result can be passed to `map`. The fields after the spread
 * win over those of `generateOrderSheetCoupon`, and a missing discount becomes 0, which keeps
 * later sums from turning into NaN.
 */
const toCoupon =
  (targetId: number) =>
  (row: Shop.OrderSheetCoupon): OrderSheetCoupon => ({
    ...generateOrderSheetCoupon(row),
    targetId,
    couponId: row.couponNo,
    useEndYmdt: convertDate(row.useEndYmdt, 'MM월DD일 HH:mm분'),
    discountedPrice: row.couponDiscountAmt ?? 0,
    couponStatus: getCouponStatus(row.used, row.selected),
  });

export const parseOrderSheetCoupons = (kind: CouponKind, payload: Shop.OrderSheetCoupons) =>
  kind === PRODUCT_COUPON
    ? payload.products.flatMap(({ productNo, productCoupons }) => productCoupons.map(toCoupon(productNo)))
    : payload.cartCoupons.map(toCoupon(Number(payload.orderSheetNo)));

export const isChosen = ({ couponStatus }: OrderSheetCoupon) => couponStatus === 'useInCurrentTarget';

export const findAppliedCoupons = (payload: Shop.OrderSheetCoupons): AppliedCoupons => ({
  productCoupons: parseOrderSheetCoupons(PRODUCT_COUPON, payload).filter(isChosen),
  cartCoupons: parseOrderSheetCoupons(CART_COUPON, payload).filter(isChosen),
});

/**
 * Meant for product coupons only: the target of a cart coupon is the sheet, which would end up as
 * a `productNo`.
 */
export const toCouponPairs = (coupons: Coupons) =>
  coupons.map(({ targetId, couponIssueNo }) => ({ productNo: targetId, couponIssueNo }));

/**
 * One cart coupon at most is sent, the first of the list; 0 is sent when there is none.
 */
export const toCouponChoice = ({ productCoupons, cartCoupons }: AppliedCoupons): Shop.CouponChoice => ({
  cartCouponIssueNo: cartCoupons[0]?.couponIssueNo ?? 0,
  productCoupons: toCouponPairs(productCoupons),
});

/** The request that tries one coupon. A product's earlier coupon stays in it, before the new one. */
export const generateCalculateCouponParams = (
  kind: CouponKind,
  tried: OrderSheetCoupon,
  applied: AppliedCoupons,
) =>
  toCouponChoice(
    kind === PRODUCT_COUPON
      ? { ...applied, productCoupons: [...applied.productCoupons, tried] }
      : { ...applied, cartCoupons: [tried] },
  );

export const fieldOf = (kind: CouponKind) => (kind === PRODUCT_COUPON ? 'productCoupons' : 'cartCoupons');

/** The shop's listing knows nothing of what is applied on the screen. */
export const updateCouponStatus = (coupons: Coupons, applied: Coupons) =>
  coupons.map((coupon): OrderSheetCoupon => {
    // Coupons are matched by issue number, then the targets are compared. If coupon 7 is applied
    // to product 20, its row for product 10 becomes `useInOtherTarget`. Rows without a match keep
    // the shop's status.
    const use = applied.find(({ couponIssueNo }) => couponIssueNo === coupon.couponIssueNo);
    return use
      ? { ...coupon, couponStatus: getCouponStatus(true, use.targetId === coupon.targetId) }
      : coupon;
  });

export const cancelSelectedCoupon = (coupons: Coupons) =>
  coupons.map((coupon): OrderSheetCoupon =>
    isChosen(coupon) ? { ...coupon, couponStatus: 'available' } : coupon,
  );

/**
 * The old choice is cleared before the new row is put in. The other way round, the clearing would
 * also wipe the mark that the calculated coupon brings. If that coupon isn't in the list, the list
 * ends with nothing chosen.
 */
export const updateCouponListWithCalculatedCoupon = (coupons: Coupons, calculated: OrderSheetCoupon) =>
  cancelSelectedCoupon(coupons).map((coupon) =>
    coupon.couponIssueNo === calculated.couponIssueNo ? calculated : coupon,
  );

/** A target has one coupon: the chosen one takes the place of the one before. */
export const getUpdatedAppliedCouponsWithSelectedCoupon = (applied: Coupons, chosen: OrderSheetCoupon) =>
  applied.some(({ targetId }) => targetId === chosen.targetId)
    ? applied.map((coupon) => (coupon.targetId === chosen.targetId ? chosen : coupon))
    : [...applied, chosen];

/**
 * A price of 30000 with coupons of 5000 and 2000 gives 23000; without coupons the price comes back
 * unchanged.
 */
export const getPromotionAppliedPrice = (price: number, productCoupons: Coupons) =>
  productCoupons.reduce((left, { discountedPrice }) => left - discountedPrice, price);
