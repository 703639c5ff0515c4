import type { ProductCard } from '@/api/shop';
import { safeJsonParse } from '@/store/utils/parse';
import { BEST_SCORE } from '../cosmetic/matchingScore';
import { isUsable, standingOf, type CouponInfo, type CouponStanding } from '../coupon/coupon';
import { toShopImage, unescapeText } from './formats';
import { applyDiscount, calculatePrice, getDiscountRate } from './price';
import { getProductMarks } from './product';

/** An event that gives a product's coupon by how well its cosmetic suits a person. */
export interface MatchCouponEntry {
  id: number;
  productNo: number;
  /** The one for the best score first. */
  couponNos?: number[] | null;
  /** JSON text of their rates. */
  info?: string | null;
  pubCount?: number | null;
  pubLimit?: number | null;
  myCoupon?: number | null;
}

export type MatchingEventStatus = 'soldOut' | 'unqualified' | 'onGoing' | 'issued';

export const ratesOf = ({ info }: MatchCouponEntry) => safeJsonParse<number[]>(info, []);

const toEventCoupon = (rates: number[]) => (couponId: number, index: number) => ({
  fixedAmt: false,
  type: 'PRODUCT' as const,
  couponId,
  discountValue: rates[index] ?? 0,
  score: BEST_SCORE - index,
});

const hasCouponsLeft = ({ pubCount, pubLimit }: MatchCouponEntry) => (pubCount ?? 0) < (pubLimit ?? 0);

/** What an event's discount still is to a person, who gets one coupon of it at most. */
export interface MatchingOffer {
  standing: CouponStanding;
  /** In per cent: of the coupon that they hold, or else of the best one. */
  rate: number;
}

export function offerOf(entry: MatchCouponEntry, own: readonly CouponInfo[]): MatchingOffer {
  const standing = standingOf(own, own.length === 0 && hasCouponsLeft(entry));
  const rates = {
    open: Math.max(0, ...ratesOf(entry)),
    held: own.find(isUsable)?.discountValue ?? 0,
    gone: 0,
  };
  return { standing, rate: rates[standing] };
}

function getEventStatus(
  entry: MatchCouponEntry,
  isQualified: boolean,
  holdsCoupon: boolean,
): MatchingEventStatus {
  if (!hasCouponsLeft(entry)) return 'soldOut';
  if (!isQualified) return 'unqualified';
  return entry.myCoupon || holdsCoupon ? 'issued' : 'onGoing';
}

function toEventStatus(entry: MatchCouponEntry, isQualified: boolean, holdsCoupon: boolean) {
  const status = getEventStatus(entry, isQualified, holdsCoupon);
  return {
    adminId: entry.id,
    productId: entry.productNo,
    status,
    couponMeta: (entry.couponNos ?? []).map(toEventCoupon(ratesOf(entry))),
    order: status === 'unqualified' || status === 'onGoing' ? 0 : 1,
  };
}

type EventStatus = ReturnType<typeof toEventStatus>;

/** Events in which there is still something to get come first. */
export const getMatchedCoupon = (
  entries: readonly MatchCouponEntry[],
  isQualified: boolean,
  holdsCoupon = false,
) => entries.map((entry) => toEventStatus(entry, isQualified, holdsCoupon)).sort((a, b) => a.order - b.order);

export function toEventItemDetail(event: EventStatus, { baseInfo, price, status }: ProductCard) {
  const { actualPrice, discountRate } = calculatePrice(
    price.salePrice,
    price.immediateDiscountAmt + price.additionDiscountValue,
  );
  const lowest = applyDiscount(
    actualPrice,
    Math.max(0, ...event.couponMeta.map(({ discountValue }) => discountValue)),
  );
  return {
    ...event,
    ...getProductMarks(baseInfo),
    productId: baseInfo.productNo,
    name: unescapeText(baseInfo.productName),
    productNameForLog: baseInfo.productName,
    category: Number(baseInfo.displayCategoryNos),
    brandId: baseInfo.brandNo,
    brandName: baseInfo.brandNameKo,
    thumbnail: toShopImage(baseInfo.imageUrls[0]),
    originalPrice: price.salePrice,
    actualPrice,
    defaultDiscountRate: discountRate,
    maxExpectedDiscountedPrice: lowest,
    maxExpectedDiscountRate: getDiscountRate(price.salePrice, lowest),
    isLiked: baseInfo.liked,
    isSoldOut: status.soldout,
  };
}

export type MatchingEventItem = ReturnType<typeof toEventItemDetail> & {
  /** Shop id and goods number, joined by "_". */
  cosmeticsId?: string;
};

export interface MatchingEventContext {
  isMatchingItem: boolean;
  standing?: CouponStanding;
  /** The one that the person holds. */
  matchingCoupon?: CouponInfo;
  /** The one for the best score. */
  maxCoupon?: { discountValue: number; fixedAmt: false; couponId: number | undefined };
}

export function getMatchingDiscountContextData(context: MatchingEventContext | undefined) {
  const held = context?.matchingCoupon;
  const standing = context?.standing;
  const rate = standing === 'gone' ? 0 : ((held ?? context?.maxCoupon)?.discountValue ?? 0);
  return {
    isMatchingItem: context?.isMatchingItem ?? false,
    hasMatchingCoupon: Boolean(held),
    rate,
    discountPercent: `${held ? '' : '~'}${rate}% `,
    notiText: held?.matchingCouponText ?? '',
    standing,
  };
}
