/*
 * Turns the loose fields of a push link into the parameter objects that the link table hands to
 * the routes. The builders read no state and refuse nothing. A number that is missing or
 * unreadable becomes 0 or stays undefined, and the route's own readers decide afterwards whether
 * the page can open without it.
 */
import { textOf, whole } from './fields';
import type { PushLink } from './pushLink';

/**
 * A boolean is spelled out first because `textOf` gives '' for it; case doesn't matter, so 'TRUE'
 * reads as 'true'.
 */
const reads = (value: unknown, word: string) =>
  (typeof value === 'boolean' ? String(value) : textOf(value)).toLowerCase() === word;
/**
 * Stricter than `whole`: '12abc' gives 0 here, where `whole` gives 12.
 */
const numberOr0 = (value: unknown) => Number(textOf(value)) || 0;

/** A push about a reply names the comment (`bIdx`) and the one that it answers (`upIdx`). */
const isReply = ({ upIdx = 0, bIdx = 0 }: PushLink) => textOf(upIdx) !== textOf(bIdx);
/**
 * The key's presence counts, whatever its value; `feed` passes the value itself on instead.
 */
const fromPush = (link: PushLink) => 'push' in link;
const cameByPush = ({ push_id }: PushLink) => (push_id ? 'P' : undefined);

export const video = (link: PushLink) => ({
  item: {
    memId: link.memId,
    movId: link.movId,
    pivotCommentIndex: link.upIdx,
    isPivotCommentReply: isReply(link),
    sec: link.sec,
    secCd: link.secCd,
  },
  fromPush: fromPush(link),
  tail: { ditc: cameByPush(link), ditcCd1: link.push_id },
});

export const eventDetail = (link: PushLink) => ({
  idx: link.idx ?? 0,
  stsCd: link.stsCd ?? '',
  fromPush: fromPush(link),
  pivotCommentIndex: link.upIdx,
  isPivotCommentReply: isReply(link),
});

export const cosmetic = (link: PushLink) => ({
  shopId: whole(link.shopId) ?? 0,
  goodsNo: whole(link.goodsNo) ?? 0,
  selectedOpt: whole(link.selectedOpt) ?? 0,
  cosmeticTab: link.cosmeticTab ?? '',
  reviewId: numberOr0(link.reviewId),
  keyword: link.push_id ?? '',
  ditc: cameByPush(link),
});

export const feed = (link: PushLink) => ({
  feedId: whole(link.feedId) ?? 0,
  upIdx: whole(link.upIdx) ?? 0,
  isPivotCommentReply: isReply(link),
  fromPush: link.push ?? false,
});

/**
 * Without a readable `id` the field stays undefined, so a default of 0 can't pass for a real one.
 */
export const challenge = (link: PushLink) => ({
  id: whole(link.id),
  anchorIndex: whole(link.anchorIndex),
  inviteCode: link.inviteCode,
});

export const cosmeticsTabs = (link: PushLink) => ({
  shopId: whole(link.shopId),
  goodsNo: whole(link.goodsNo),
  optionId: whole(link.optionId) ?? 0,
  initialTab: link.initialTab ?? 'video',
  initialMemId: link.initialMemId,
  initialMovId: link.initialMovId,
  initialOptionId: link.initialOptionId,
});

export const trend = (link: PushLink) => ({
  trendId: whole(link.trendId),
  upIdx: whole(link.upIdx),
  bIdx: whole(link.bIdx),
  push: link.push,
});

function matchedProduct({ eventItem, productId }: PushLink) {
  // An `eventItem` wins over `productId`; with '12' alone the result is { productId: 12 }.
  if (eventItem) return eventItem;
  return productId ? { productId: whole(productId) } : undefined;
}

export const cosmeticMatching = (link: PushLink) => ({
  shopId: numberOr0(link.shopId),
  goodsNo: numberOr0(link.goodsNo),
  isAd: link.adYn === 'Y',
  type: 'deeplink',
  eventItem: matchedProduct(link),
});

/**
 * The option stays editable unless the link says false, so a missing field means true.
 */
export const reviewWriter = (link: PushLink) => ({
  shopId: whole(link.shopId),
  goodsNo: whole(link.goodsNo),
  option: whole(link.option) ?? 0,
  editableOption: !reads(link.editableOption, 'false'),
  fromPage: 'pushReviewInput',
});

/**
 * The switches here work the other way round: a missing field means false.
 */
export const shopCategory = (link: PushLink) => ({
  categoryId: whole(link.categoryId),
  showBanner: reads(link.showBanner, 'true'),
  discount: reads(link.discount, 'true'),
  freeShipping: reads(link.freeShipping, 'true'),
  sort: link.sort,
});
