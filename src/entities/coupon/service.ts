import * as shop from '@/api/shop';
import { convertCouponInfo, standingOf, toCouponInfo, type CouponInfo } from './coupon';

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

export async function downloadCoupon(couponNo: number, alertStyle?: 'none') {
  const result = await shop.downloadCoupon(couponNo, alertStyle);
  return result.isOk() ? done(toDownloaded(result.value())) : failed;
}

/** Gives the numbers of those that the shop issued. */
export async function downloadAllProductCoupons(productNo: number) {
  const result = await shop.downloadAllProductCoupons(productNo);
  return result.isOk() ? done(result.value().issuedCoupons.map(({ couponNo }) => couponNo)) : failed;
}

/** Says of each what it still is to the person. While their own coupons can't be read, all count. */
async function withStanding(coupons: CouponInfo[]) {
  const couponNos = coupons.filter(({ downloadable }) => !downloadable).map(({ couponId }) => couponId);
  const own = couponNos.length > 0 && (await getMyCoupons({ pageNumber: 1, pageSize: 100, couponNos }));
  if (own && own.hasFailed) return coupons;
  const copies = own ? own.coupons : [];
  return coupons.map((coupon) => ({
    ...coupon,
    standing: standingOf(
      copies.filter(({ couponId }) => couponId === coupon.couponId),
      Boolean(coupon.downloadable),
    ),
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

/** All coupons of an exhibition. `failCoupons` is the first one that the shop refused. */
export async function downloadEventCoupon(eventNo: number) {
  const result = await shop.downloadEventCoupon(eventNo);
  if (!result.isOk()) return failed;
  const { issuedCoupons, issueFailCoupons } = result.value();
  return { ...done(issuedCoupons.map(toDownloaded)), failCoupons: issueFailCoupons?.[0] ?? null };
}
