import type { ProductCard } from '@/api/shop';
import { safeJsonParse } from '@/store/utils/parse';
import { BEST_SCORE } from '../cosmetic/matchingScore';
import { isUsable, standingOf, type CouponInfo, type CouponStanding } from '../coupon/coupon';
import { toShopImage, unescapeText } from './formats';
import { applyDiscount, calculatePrice, getDiscountRate } from './price';
import { getProductMarks } from './product';

/** An event that gives a product's coupon by how well its cosmetic suits a person. A product can have several. */
export interface MatchCouponEntry {
  id: number;
  productNo: number;
  /** The one for the best score first. */
  couponNos: number[];
  /** JSON text of their rates. */
  info?: string | null;
  pubCount?: number | null;
  pubLimit?: number | null;
  myCoupon?: number | null;
}

export type MatchingEventStatus = 'soldOut' | 'unqualified' | 'onGoing' | 'issued';

const ratesOf = ({ info }: MatchCouponEntry) => safeJsonParse<number[]>(info, []);

const toEventCoupon = (rates: number[]) => (couponId: number, index: number) => ({
  fixedAmt: false,
  type: 'PRODUCT' as const,
  couponId,
  discountValue: rates[index] ?? 0,
  score: BEST_SCORE - index,
});

const hasCouponsLeft = ({ pubCount, pubLimit }: MatchCouponEntry) => (pubCount ?? 0) < (pubLimit ?? 0);

const copiesOf = ({ couponNos }: MatchCouponEntry, own: readonly CouponInfo[]) =>
  own.filter(({ couponId }) => couponNos.includes(couponId));

/** What an event's discount still is to a person, who gets one coupon of it at most. */
function toOffer(entry: MatchCouponEntry, all: readonly CouponInfo[]) {
  const own = copiesOf(entry, all);
  const coupon = own.find(isUsable) ?? own[0];
  const standing = standingOf(own, own.length === 0 && hasCouponsLeft(entry));
  const rates = { open: Math.max(0, ...ratesOf(entry)), held: coupon?.discountValue ?? 0, gone: 0 };
  return {
    standing,
    /** In per cent: of the coupon that they hold, or else of the best one. */
    rate: rates[standing],
    coupon,
    maxCoupon: {
      discountValue: ratesOf(entry)[0] ?? 0,
      fixedAmt: false as const,
      couponId: entry.couponNos[0],
    },
  };
}

export type MatchingOffer = ReturnType<typeof toOffer>;

/** What a product's events still are to a person: the coupon that they hold counts, or else one that they can get. */
export function offerOf(entries: readonly MatchCouponEntry[], own: readonly CouponInfo[]) {
  const offers = entries.map((entry) => toOffer(entry, own));
  const standing = (['held', 'open'] as const).find((wanted) =>
    offers.some((one) => one.standing === wanted),
  );
  return offers.find((one) => !standing || one.standing === standing);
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
    couponMeta: entry.couponNos.map(toEventCoupon(ratesOf(entry))),
    order: status === 'unqualified' || status === 'onGoing' ? 0 : 1,
  };
}

type EventStatus = ReturnType<typeof toEventStatus>;

/** Events in which there is still something to get come first. */
export const getMatchedCoupon = (
  entries: readonly MatchCouponEntry[],
  isQualified: boolean,
  own: readonly CouponInfo[] = [],
) =>
  entries
    .map((entry) => toEventStatus(entry, isQualified, copiesOf(entry, own).length > 0))
    .sort((a, b) => a.order - b.order);

/** The event of a product that counts, where one of several has run out. */
export const eventOf = (events: readonly EventStatus[], productNo: number) => {
  const own = events.filter(({ productId }) => productId === productNo);
  return own.find(({ status }) => status !== 'soldOut') ?? own[0];
};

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
    thumbnail: toShopImage(baseInfo.imageUrls),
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
  maxCoupon?: MatchingOffer['maxCoupon'];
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
