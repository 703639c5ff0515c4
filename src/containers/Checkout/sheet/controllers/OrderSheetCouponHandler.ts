import * as shop from '@/api/shop';
import { CART_COUPON, PRODUCT_COUPON, type CouponKind } from '../model/constants';
import type { AppliedCoupons, OrderSheetCoupon } from '../model/types';
import {
  generateCalculateCouponParams,
  isChosen,
  parseOrderSheetCoupons,
  toCouponChoice,
} from '../parsers/OrderSheetCouponParser';
import { accepted } from './refusal';

const findAppliedCoupons = (payload: shop.OrderSheetCoupons): AppliedCoupons => ({
  productCoupons: parseOrderSheetCoupons(PRODUCT_COUPON, payload).filter(isChosen),
  cartCoupons: parseOrderSheetCoupons(CART_COUPON, payload).filter(isChosen),
});

const getCouponsByTargetId = (couponType: CouponKind, payload: shop.OrderSheetCoupons, targetId: number) =>
  parseOrderSheetCoupons(couponType, payload).filter((coupon) => coupon.targetId === targetId);

/** Asks the shop about the coupons of one sheet. Rejects when it refuses. */
export class OrderSheetCouponHandler {
  constructor(private readonly orderSheetNo: string) {}

  async loadCoupons(couponType: CouponKind, targetId: number) {
    return getCouponsByTargetId(couponType, await this.getOrderSheetCoupons(), targetId);
  }

  /** A coupon with what it takes off; nothing where the shop would not apply it. */
  async calculatedCoupon(couponType: CouponKind, tried: OrderSheetCoupon, applied: AppliedCoupons) {
    const payload = await this.getCalculatedCoupons(
      generateCalculateCouponParams(couponType, tried, applied),
    );
    // Where it refuses a new coupon, the shop marks the target's earlier one.
    return getCouponsByTargetId(couponType, payload, tried.targetId).find(
      (coupon) => isChosen(coupon) && coupon.couponIssueNo === tried.couponIssueNo,
    );
  }

  /** Those of the applied coupons that still hold, with what they take off by now. */
  async refreshed(applied: AppliedCoupons): Promise<AppliedCoupons> {
    const isAny = applied.productCoupons.length + applied.cartCoupons.length > 0;
    return isAny ? findAppliedCoupons(await this.getCalculatedCoupons(toCouponChoice(applied))) : applied;
  }

  async getMaxDiscountCoupons() {
    return findAppliedCoupons(await accepted(shop.calculateMaxDiscountPrice(this.orderSheetNo)));
  }

  getOrderSheetCoupons() {
    return accepted(shop.getOrderSheetCoupons(this.orderSheetNo));
  }

  private getCalculatedCoupons(request: shop.CouponChoice) {
    return accepted(shop.calculateCouponAppliedPrice(this.orderSheetNo, request));
  }
}
