import type { IssuableCoupon, MemberCoupon, OrderSheetCoupon } from '@/api/shop';
import { expiredServerDate } from '@/store/dates';
import { convertDate, getCouponEndDate } from '../product/formats';

/** Whether a coupon can still lower a price: "open" to be fetched, "held" and unused, or "gone" for this person. */
export type CouponStanding = 'open' | 'held' | 'gone';

/** A coupon as the screens show it. */
export interface CouponInfo {
  /** Won off; otherwise per cent. */
  fixedAmt: boolean;
  discountValue: number;
  couponName: string;
  minSalePrice: number;
  maxDiscountAmt: number | null;
  /** Ready to be shown; empty where there is no end. */
  useEndYmdt: string;
  /** On an order sheet, the number of the person's copy. */
  couponId: number;
  couponIssueNo: number;
  /** "PRODUCT" or "CART". */
  type: string;

  // Of a person's own coupons
  matchingCouponText?: string;
  matchingProductId?: string;
  used?: boolean;
  /** The end as a date and time. */
  endsAt?: string | null;

  // Of those that a product offers
  downloadable?: boolean;
  /** A cart coupon that goes together with product coupons. */
  isAvailableProductCoupon?: boolean;
  /** The last day, as the number YYYYMMDD. */
  endDate?: number;
  /** Missing while the person's own copies aren't known. */
  standing?: CouponStanding;

  /** What it takes off an order sheet. */
  discountedPrice?: number;
}

const endText = (date: string | null | undefined) => convertDate(date, 'MM월DD일 HH시mm분');

export function convertCouponInfo(row: MemberCoupon): CouponInfo {
  const [matchingCouponText = '', matchingProductId = ''] = row.reason?.includes('/')
    ? row.reason.split('/')
    : [];
  return {
    fixedAmt: row.fixedAmt,
    discountValue: row.fixedAmt ? row.discountAmt : row.discountRate,
    couponName: row.couponName,
    minSalePrice: row.minSalePrice,
    maxDiscountAmt: row.maxDiscountAmt ?? null,
    useEndYmdt: endText(row.useEndYmdt),
    couponId: row.couponNo,
    couponIssueNo: row.couponIssueNo,
    type: row.couponType,
    matchingCouponText,
    matchingProductId,
    used: row.used,
    endsAt: row.useEndYmdt,
  };
}

export const toCouponInfo = ({
  discountInfo: discount,
  useConstraint: limits,
  ...row
}: IssuableCoupon): CouponInfo => ({
  fixedAmt: discount.fixedAmt,
  discountValue: discount.fixedAmt ? discount.discountAmt : discount.discountRate,
  couponName: row.couponName,
  minSalePrice: limits.minSalePrice,
  maxDiscountAmt: discount.fixedAmt ? null : (discount.maxDiscountAmt ?? null),
  useEndYmdt: endText(limits.useEndYmdt),
  couponId: row.couponNo,
  couponIssueNo: row.couponIssueNo ?? 0,
  type: row.couponType,
  downloadable: row.downloadable,
  isAvailableProductCoupon: discount.useProductCoupon,
  endDate: getCouponEndDate(limits.useEndYmdt, limits.useDays),
});

/** Of a coupon that is no good for the sheet the shop may not say what it takes off. */
export function generateOrderSheetCoupon(row: OrderSheetCoupon): CouponInfo & { discountedPrice: number } {
  const discountedPrice = row.couponDiscountAmt ?? 0;
  return {
    fixedAmt: row.fixedAmountDiscount,
    discountValue: row.fixedAmountDiscount ? discountedPrice : (row.discountRate ?? 0),
    couponName: row.couponName,
    minSalePrice: row.minSalePrice,
    maxDiscountAmt: row.fixedAmountDiscount ? discountedPrice : (row.maxDiscountAmt ?? null),
    useEndYmdt: endText(row.useEndYmdt),
    couponId: row.couponIssueNo,
    couponIssueNo: row.couponIssueNo,
    type: row.couponType,
    discountedPrice,
  };
}

export const isUsable = ({ used, endsAt }: Pick<CouponInfo, 'used' | 'endsAt'>) =>
  !used && !(endsAt && expiredServerDate(endsAt));

/** Every price with a coupon in it asks here. `own`: the copies that the person was given, used ones too. */
export function standingOf(
  own: readonly Parameters<typeof isUsable>[0][],
  canBeFetched: boolean,
): CouponStanding {
  if (own.some(isUsable)) return 'held';
  return canBeFetched ? 'open' : 'gone';
}

/** Product numbers have nine digits; whatever else follows a slash in a coupon's note is none. */
export const isMatchingCoupon = ({ matchingProductId }: Pick<CouponInfo, 'matchingProductId'>) =>
  matchingProductId?.length === 9;
