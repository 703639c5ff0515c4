/*
 * Works out the coupon list of one target and what the sheet's applied coupons become after a
 * choice. The controller keeps neither: the caller passes both in and gets new ones back. Between
 * calls the choice lives in the list itself, as the status `useInCurrentTarget`. Loading sets that
 * mark from the applied coupons, a tap moves or clears it, and applying reads it back, so
 * `applyCoupons` needs the list that the latest successful tap returned.
 */
import { OrderSheetCouponHandler } from '../controllers/OrderSheetCouponHandler';
import { COUPON_STATUS, PRODUCT_COUPON, type CouponKind, type CouponStatus } from '../model/constants';
import type { AppliedCoupons, OrderSheetCoupon } from '../model/types';
import { isChosen } from '../parsers/OrderSheetCouponParser';

type Coupons = readonly OrderSheetCoupon[];

export const findSelectedInCurrentCoupon = (coupons: Coupons = []) => coupons.find(isChosen);

const findCouponByCouponIssueNo = (coupons: Coupons, issueNo: number) =>
  coupons.find(({ couponIssueNo }) => couponIssueNo === issueNo);

/**
 * With coupon 7 applied to product 20, the list of product 20 shows it as `useInCurrentTarget` and
 * that of product 10 as `useInOtherTarget`. A coupon applied nowhere keeps the status it came
 * with.
 */
function decideCouponStatus(coupon: OrderSheetCoupon, use: OrderSheetCoupon | undefined) {
  if (!use) return coupon.couponStatus;
  return use.targetId === coupon.targetId ? COUPON_STATUS.useInCurrentTarget : COUPON_STATUS.useInOtherTarget;
}

/** The shop's listing knows nothing of what is applied on the screen. */
export const updateCouponStatus = (coupons: Coupons, applied: Coupons) =>
  coupons.map((coupon) => ({
    ...coupon,
    couponStatus: decideCouponStatus(coupon, findCouponByCouponIssueNo(applied, coupon.couponIssueNo)),
  }));

/**
 * Only the mark of this target is cleared; a coupon that is unavailable or used elsewhere must not
 * become free by it.
 */
const refreshCouponStatus = (status: CouponStatus) =>
  status === COUPON_STATUS.useInCurrentTarget ? COUPON_STATUS.available : status;

const cancelSelectedCoupon = (coupons: Coupons) =>
  coupons.map((coupon) => ({ ...coupon, couponStatus: refreshCouponStatus(coupon.couponStatus) }));

/** A tap on the chosen coupon only takes the choice away. */
const shouldCalcultateSelectedCoupon = (coupons: Coupons, tapped: OrderSheetCoupon) =>
  findCouponByCouponIssueNo(coupons, tapped.couponIssueNo)?.couponStatus !== COUPON_STATUS.useInCurrentTarget;

/**
 * Without a calculated coupon the list comes back as it was, so the earlier choice survives a
 * failed try. Otherwise the old mark is cleared first and the tried row replaced after, which
 * keeps two rows from being chosen at once.
 */
const updateCouponListWithCalculatedCoupon = (
  coupons: Coupons,
  calculated: OrderSheetCoupon | undefined,
): Coupons =>
  calculated
    ? cancelSelectedCoupon(coupons).map((coupon) =>
        coupon.couponIssueNo === calculated.couponIssueNo ? calculated : coupon,
      )
    : coupons;

/** A target has one coupon: the chosen one takes the place of the one before. */
const getUpdatedAppliedCouponsWithSelectedCoupon = (applied: Coupons, chosen: OrderSheetCoupon) =>
  applied.some(({ targetId }) => targetId === chosen.targetId)
    ? applied.map((coupon) => (coupon.targetId === chosen.targetId ? chosen : coupon))
    : [...applied, chosen];

/** The choice of a coupon for one target: a product of a sheet, or the sheet itself. */
export class CouponPopupController {
  private readonly couponHandler: OrderSheetCouponHandler;
  private readonly field: keyof AppliedCoupons;

  constructor(
    orderSheetNo: string,
    private readonly couponType: CouponKind,
    private readonly targetId: number,
  ) {
    this.couponHandler = new OrderSheetCouponHandler(orderSheetNo);
    // The one place where the kind is tied to a list; the methods below read and write only this
    // field, so the coupons of the other kind stay untouched.
    this.field = couponType === PRODUCT_COUPON ? 'productCoupons' : 'cartCoupons';
  }

  async reCalculatedList(coupons: Coupons, tried: OrderSheetCoupon, applied: AppliedCoupons) {
    const calculated = await this.couponHandler.calculatedCoupon(this.couponType, tried, applied);
    return {
      isSuccess: calculated !== undefined,
      newCoupons: updateCouponListWithCalculatedCoupon(coupons, calculated),
    };
  }

  async loadCoupons(applied: AppliedCoupons) {
    return updateCouponStatus(
      await this.couponHandler.loadCoupons(this.couponType, this.targetId),
      applied[this.field],
    );
  }

  async calculateCoupons(coupons: Coupons, tapped: OrderSheetCoupon, applied: AppliedCoupons) {
    // Taking a choice away needs no calculation, so it succeeds without asking the handler.
    if (!shouldCalcultateSelectedCoupon(coupons, tapped))
      return { isSuccess: true, calculatedList: cancelSelectedCoupon(coupons) };
    const { isSuccess, newCoupons } = await this.reCalculatedList(coupons, tapped, applied);
    return { isSuccess, calculatedList: newCoupons };
  }

  /**
   * Gives null when no coupon is chosen or the list hasn't loaded, which the caller must tell
   * apart from an update.
   */
  applyCoupons(applied: AppliedCoupons, coupons?: Coupons): Partial<AppliedCoupons> | null {
    const chosen = findSelectedInCurrentCoupon(coupons);
    return chosen
      ? { [this.field]: getUpdatedAppliedCouponsWithSelectedCoupon(applied[this.field], chosen) }
      : null;
  }

  /**
   * Coupons of other targets stay: with products 10 and 20 applied, the controller of 10 returns
   * the list with only 20.
   */
  unselectAllSelectedCoupons(applied: AppliedCoupons): Partial<AppliedCoupons> {
    return { [this.field]: applied[this.field].filter(({ targetId }) => targetId !== this.targetId) };
  }
}
