import * as shop from '@/api/shop';
import { isRefusal } from '@/api/shop/result';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';
import { convertCouponInfo, isUsable, standingOf, toCouponInfo, type CouponInfo } from './coupon';

/** What is read of the person's coupons for the prices of other things. */
export const couponsKey = ['coupons'] as const;

const failed = { success: false } as const;
const done = <Response>(response: Response) => ({ success: true as const, response });

const toDownloaded = ({ couponNo, couponName }: shop.IssuedCoupon) => ({ couponId: couponNo, couponName });

/** A page of the person's coupons; an empty one when the shop can't say. */
export async function getMyCoupons(query: shop.CouponQuery) {
  const result = await shop.getCouponList(query);
  if (!result.isOk()) return { totalCount: 0, coupons: [], hasFailed: true };
  const { totalCount, items } = result.value();
  return { totalCount, coupons: items.map(convertCouponInfo), hasFailed: false };
}

/** The person's copies of some coupons; nothing when the shop can't say. */
export async function getCopies(couponNos: number[]) {
  if (couponNos.length === 0) return [];
  const result = await shop.findCoupons(couponNos);
  return result.isOk() ? result.value().items.map(convertCouponInfo) : undefined;
}

const standingIn = (copies: CouponInfo[], couponNo: number, canBeFetched = false) =>
  standingOf(
    copies.filter(({ couponId }) => couponId === couponNo),
    canBeFetched,
  );

/** Those of some coupons that the person holds. */
async function heldOf(couponNos: number[]) {
  const copies = (await getCopies(couponNos))?.filter(isUsable) ?? [];
  return couponNos.flatMap((couponNo) => {
    const copy = copies.find(({ couponId }) => couponId === couponNo);
    return copy ? { couponId: couponNo, couponName: copy.couponName } : [];
  });
}

export async function downloadCoupon(couponNo: number) {
  const result = await shop.downloadCoupon(couponNo);
  return result.isOk() ? done(toDownloaded(result.value())) : failed;
}

/** How long a press waits to learn what the person holds, in milliseconds. */
const PATIENCE = 2000;

/** Coupons that are given together. The caller tells what is missing. `isRetry`: an earlier press may have brought some. */
export async function downloadCoupons(couponNos: number[], isRetry = false) {
  // What the person holds already doesn't come with this press.
  const known = isRetry ? [] : await Promise.race([heldOf(couponNos), yieldFor(PATIENCE)]);
  const before = (known ?? []).map(({ couponId }) => couponId);
  const answers = await Promise.all(
    couponNos.map(async (couponNo) => {
      const result = await shop.downloadCoupon(couponNo, {
        canRetry: false,
        alertStyle: 'none',
        once: !before.includes(couponNo),
      });
      return result.isOk()
        ? { couponNo, issued: toDownloaded(result.value()) }
        : { couponNo, failure: result.value() ?? {} };
    }),
  );
  const failures = answers.filter(({ failure }) => failure);
  const held = await heldOf(failures.map(({ couponNo }) => couponNo));
  const copyOf = (couponNo: number) => held.find(({ couponId }) => couponId === couponNo);
  const missing = failures.filter(({ couponNo }) => !copyOf(couponNo));
  const refused = missing.filter(({ failure }) => isRefusal(failure));
  return {
    // A coupon may have come though its answer was lost.
    issued: answers.flatMap(
      ({ couponNo, issued, failure }) =>
        issued ?? (isRefusal(failure) || before.includes(couponNo) ? [] : (copyOf(couponNo) ?? [])),
    ),
    /** Why the shop keeps some back, in its own words. */
    reasons: [...new Set(refused.map(({ failure }) => failure?.message || t('coupon/refused')))],
    /** Some may still come when they are asked for again. */
    canRetry: missing.length > refused.length,
  };
}

/** Gives the numbers of those that the shop issued. */
export async function downloadAllProductCoupons(productNo: number) {
  const result = await shop.downloadAllProductCoupons(productNo);
  return result.isOk() ? done(result.value().issuedCoupons.map(({ couponNo }) => couponNo)) : failed;
}

/** Says of each what it still is to the person. While their own coupons can't be read, all count. */
async function withStanding(coupons: CouponInfo[]) {
  const copies = await getCopies(
    coupons.filter(({ downloadable }) => !downloadable).map(({ couponId }) => couponId),
  );
  if (!copies) return coupons;
  return coupons.map((coupon) => ({
    ...coupon,
    standing: standingIn(copies, coupon.couponId, Boolean(coupon.downloadable)),
  }));
}

export async function getCartAndProductCoupons(productNo: number) {
  const result = await shop.getProductIssuableCoupons(productNo);
  if (!result.isOk()) return failed;
  const coupons = await withStanding(result.value().map(toCouponInfo));
  return done({
    productCoupons: coupons.filter(({ type }) => type === 'PRODUCT'),
    cartCoupons: coupons.filter(({ type }) => type === 'CART'),
  });
}

/** All coupons of an exhibition, which are `couponNos`. `reasons`: why the shop refused some, in its own words. */
export async function downloadEventCoupon(eventNo: number, couponNos: number[]) {
  const result = await shop.downloadEventCoupon(eventNo);
  if (!result.isOk()) return failed;
  const { issuedCoupons, issueFailCoupons } = result.value();
  const issued = issuedCoupons.map(toDownloaded);
  const refused = couponNos.filter((couponNo) => issued.every(({ couponId }) => couponId !== couponNo));
  return {
    ...done(issued),
    reasons: [...new Set(issueFailCoupons.map(({ failMessage }) => failMessage))],
    isComplete: (await heldOf(refused)).length === refused.length,
  };
}
