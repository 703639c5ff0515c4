import { shopUserPoints } from '@/api/graphql/shop';
import * as shop from '@/api/shop';
import type { ShopFailure } from '@/api/shop/result';
import { t } from '@/store/texts';
import {
  findAppliedCoupons,
  generateCalculateCouponParams,
  isChosen,
  parseOrderSheetCoupons,
} from './coupons';
import { generateOrderSheet, parsePaymentInfo } from './parser';
import { generateFinalPriceRequest } from './requests';
import type { AppliedCoupons, CouponKind, OrderSheetCoupon, PriceDetermineFactors } from './types';

// Everything here rejects when the shop refuses.

const COUPON_USED_TWICE = 'C2010';

class Refusal extends Error {
  constructor(readonly data: ShopFailure = {}) {
    super(data.message);
  }
}

async function accepted<Value>(request: Promise<shop.CommerceErrorHandler<Value>>) {
  const result = await request;
  if (result.isOk()) return result.value();
  throw new Refusal(result.value() ?? undefined);
}

/** A failure in words for people. */
export function wordsFor(error: unknown) {
  const { code, message } = error instanceof Refusal ? error.data : ({} as ShopFailure);
  return code === COUPON_USED_TWICE ? t('payment/dup/error') : message || t('payment/retry');
}

/** The points only show, so the sheet does without them. */
const loadQuorvelPoint = async () => (await shopUserPoints()) ?? 0;

export const loadOrderSheet = async (orderSheetNo: string, auth: { phoneNumber?: string }) =>
  generateOrderSheet(await accepted(shop.getOrderSheet(orderSheetNo)), await loadQuorvelPoint(), auth);

export async function calculateFinalPrice(orderSheetNo: string, factors: PriceDetermineFactors) {
  const { paymentInfo } = await accepted(
    shop.getFinalOrderSheetPrice(orderSheetNo, generateFinalPriceRequest(factors)),
  );
  return {
    priceSummary: parsePaymentInfo(paymentInfo, paymentInfo.usedAccumulationAmt),
    isCartCouponApplied: paymentInfo.cartCouponAmt !== 0,
  };
}

export const loadPoint = async () => ({
  externalPoint: (await accepted(shop.getAccumulationsSummary())).totalAvailableAmt,
  quorvelPoint: await loadQuorvelPoint(),
  appliedExternalPoint: 0,
});

export const getMaxDiscountCoupons = async (orderSheetNo: string) =>
  findAppliedCoupons(await accepted(shop.calculateMaxDiscountPrice(orderSheetNo)));

/** What a coupon is chosen for: a product of a sheet, or the sheet itself. */
export type CouponTarget = { orderSheetNo: string; couponType: CouponKind; targetId: number };

const getCouponsByTargetId = ({ couponType, targetId }: CouponTarget, payload: shop.OrderSheetCoupons) =>
  parseOrderSheetCoupons(couponType, payload).filter((coupon) => coupon.targetId === targetId);

export const loadCoupons = async (target: CouponTarget) =>
  getCouponsByTargetId(target, await accepted(shop.getOrderSheetCoupons(target.orderSheetNo)));

/** A coupon with what it takes off; nothing where the shop would not apply it. */
export async function calculatedCoupon(
  target: CouponTarget,
  tried: OrderSheetCoupon,
  applied: AppliedCoupons,
) {
  const choice = generateCalculateCouponParams(target.couponType, tried, applied);
  const payload = await accepted(shop.calculateCouponAppliedPrice(target.orderSheetNo, choice));
  // Where it refuses a new coupon, the shop marks the target's earlier one.
  return getCouponsByTargetId(target, payload).find(
    (coupon) => isChosen(coupon) && coupon.couponIssueNo === tried.couponIssueNo,
  );
}
