/*
 * Reads the shop's coupon rows into OrderSheetCoupon objects and writes chosen coupons back as a
 * request. Each row is tied to a targetId on the way in, and toCouponPairs uses that id as
 * productNo on the way out. The status worked out from used and selected is what isChosen later
 * tests.
 */
import type * as Shop from '@/api/shop';
import { generateOrderSheetCoupon } from '@/entities/coupon/coupon';
import { convertDate } from '@/entities/product/formats';
import { COUPON_STATUS, PRODUCT_COUPON, type CouponKind, type CouponStatus } from '../model/constants';
import type { AppliedCoupons, OrderSheetCoupon } from '../model/types';

type Coupons = readonly OrderSheetCoupon[];

/**
 * The two flags are read together: selected without used means unavailable, while used without
 * selected means that another target has the coupon.
 */
export function getCouponStatus(used: boolean, selected: boolean): CouponStatus {
  if (used) return selected ? COUPON_STATUS.useInCurrentTarget : COUPON_STATUS.useInOtherTarget;
  return selected ? COUPON_STATUS.unavailable : COUPON_STATUS.available;
}

/**
 * The fields after the spread replace those of generateOrderSheetCoupon, so their order must stay.
 */
const toCoupon =
  (targetId: number) =>
  (row: Shop.OrderSheetCoupon): OrderSheetCoupon => ({
    ...generateOrderSheetCoupon(row),
    targetId,
    couponId: row.couponNo,
    useEndYmdt: convertDate(row.useEndYmdt, 'MM월DD일 HH:mm분'),
    couponStatus: getCouponStatus(row.used, row.selected),
  });

const parseOrderSheetProductCoupons = ({ products }: Shop.OrderSheetCoupons) =>
  (products ?? []).flatMap(({ productNo, productCoupons }) =>
    (productCoupons ?? []).map(toCoupon(productNo)),
  );

/**
 * A cart coupon's target is the sheet number as a number, so comparing it strictly with a string
 * would never match.
 */
const parseOrderSheetCartCoupons = ({ cartCoupons, orderSheetNo }: Shop.OrderSheetCoupons) =>
  (cartCoupons ?? []).map(toCoupon(Number(orderSheetNo)));

export const parseOrderSheetCoupons = (kind: CouponKind, payload: Shop.OrderSheetCoupons) =>
  kind === PRODUCT_COUPON ? parseOrderSheetProductCoupons(payload) : parseOrderSheetCartCoupons(payload);

export const isChosen = ({ couponStatus }: OrderSheetCoupon) =>
  couponStatus === COUPON_STATUS.useInCurrentTarget;

export const toCouponPairs = (coupons: Coupons) =>
  coupons.map(({ targetId, couponIssueNo }) => ({ productNo: targetId, couponIssueNo }));

/**
 * An issue number of 0 stands for no cart coupon.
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
