/*
 * Answers questions about stock, coupons and balances by reading the records each time, with no
 * stored totals to keep in step. The sums for stock, shopping money and points add up entries, so
 * a spent amount has to be a negative entry. Coupon rules build on each other: whyNotDownloadable
 * uses copyOf and ordersOf, and issueCoupon writes the copy that copyOf finds next time.
 */
import { DAY } from '../time';
import { now, world } from '../world';
import { newestFirst } from '../world/derive';
import type { ShopProduct } from '../world/shop';
import { endOfDay, type Coupon, type IssuedCoupon } from '../world/shop/coupons';

// What the shop has in stock, and what people hold of it: all worked out from the records.

export const optionsOfProduct = (productId: number) => world.productOptions.where('productId', productId);

export const stockOf = (productId: number) =>
  optionsOfProduct(productId).reduce((sum, { stock }) => sum + stock, 0);

export const deliveryGroupOf = ({ deliveryGroupId }: ShopProduct) =>
  world.deliveryGroups.get(deliveryGroupId)!;

/**
 * The product's own cosmetic comes first, then those bundled with it; a product that is no set
 * gives a list of one.
 */
export const cosmeticIdsOf = ({ cosmeticId, bundledIds }: ShopProduct) => [cosmeticId, ...bundledIds];

/** The products that hold a cosmetic, for sale or not; one with a matching discount first. */
export const productsHolding = (cosmeticId: string) =>
  world.products
    .filter((product) => cosmeticIdsOf(product).includes(cosmeticId))
    .sort((a, b) => Number(b.isMatchingDiscount) - Number(a.isMatchingDiscount));

export const productsSelling = (cosmeticId: string) =>
  productsHolding(cosmeticId).filter(({ status }) => status === 'ONSALE');

export const shoppingMoneyOf = (userId: number) =>
  world.moneyEntries.where('userId', userId).reduce((sum, { amount }) => sum + amount, 0);

/** The newest first. */
export const ordersOf = (userId: number) => newestFirst(world.orders.where('userId', userId));

/**
 * The end itself still counts: a copy is usable at exactly endsAt and no longer one millisecond
 * later.
 */
export const isUsable = ({ usedAt, endsAt }: IssuedCoupon) => !usedAt && endsAt >= now();

export const copyOf = (couponId: number, userId: number | undefined) =>
  world.issuedCoupons.where('couponId', couponId).find((copy) => copy.userId === userId);

/** Why a person can't download a coupon; nothing when they can. */
export function whyNotDownloadable(coupon: Coupon, userId: number | undefined) {
  // The first reason that applies is the one shown, so somebody who has a copy of an expired
  // coupon is told that they have it.
  if (copyOf(coupon.id, userId)) return '이미 받은 쿠폰이에요.';
  if (coupon.endsAt && coupon.endsAt < now()) return '기간이 지난 쿠폰이에요.';
  if (coupon.condition === 'matching') return '화장품매칭을 하면 받을 수 있는 쿠폰이에요.';
  // Without a user id this check is passed, so a visitor sees a first-order coupon as
  // downloadable. For a member any order on record counts, whatever became of it.
  if (coupon.condition === 'firstOrder' && userId && ordersOf(userId).length)
    return '첫 구매 고객만 받을 수 있는 쿠폰이에요.';
  return undefined;
}

/**
 * Checks nothing itself, so callers ask whyNotDownloadable first where its rules apply. A coupon
 * with a fixed end passes it on; otherwise useDays counts from now and runs to the end of that
 * day, so 7 ends late on the seventh day after today.
 */
export const issueCoupon = ({ id: couponId, endsAt, useDays }: Coupon, userId: number, reason = '') =>
  world.issuedCoupons.add({
    id: world.issuedCoupons.nextId(),
    couponId,
    userId,
    reason,
    at: now(),
    endsAt: endsAt ?? endOfDay(now() + useDays * DAY),
  });

export const pointsOf = (userId: number) =>
  world.pointEntries.where('userId', userId).reduce((total, { amount }) => total + amount, 0);
