/*
 * Turns stored reviews into what the lists deliver, and sorts and pages them. `sortReviews` orders
 * the stored records; `pageOfReviews` cuts out one page and only then builds views, so the lookups
 * of writer, brand, option and likes in `reviewView` are made just for that page. Counting,
 * ordering and the reader's own like all go through `likeOfReview`. The world is read here and not
 * changed.
 */
import { pageOf } from '../paging';
import { personalColors, skinTypes } from './codes/traits';
import { countLikes, isLiked, optionsOf, picturesOf } from './derive';
import { now, stamp, world } from './index';
import type { Person } from './people';
import { partnerOf } from './relations';
import type { Review } from './reviews';
import { scoreNamesOf } from './reviewTexts';

/**
 * Has to match how likes of reviews are stored: kind "R", the review's id first, and 0 for the two
 * unused parts.
 */
export const likeOfReview = (id: number) => ({ kind: 'R', id1: id, id2: 0, extra: 0 });

/** 10, 20, 30, or 40 for everybody older. */
export const ageGroupOf = ({ birthYear }: Person) =>
  Math.min(40, Math.max(10, Math.floor((new Date(now()).getFullYear() - birthYear) / 10) * 10));

/**
 * Unknown parts drop out, so a person without colour and skin type is tagged by age alone. The
 * skin type is compared with undefined because 0 is a valid one; `>> 3` drops its lowest three
 * bits, so 8 to 15 share one name.
 */
const tagsOf = (person: Person) =>
  [
    `${ageGroupOf(person)}대`,
    personalColors.find(({ id }) => id === person.personalColor)?.season,
    person.skinType !== undefined && skinTypes[person.skinType >> 3]?.[0],
  ]
    .filter(Boolean)
    .join(',');

/** The names of the files that were not taken out. */
const kept = (names: string[]) => names.filter((name) => !name.endsWith('.del'));

/**
 * A review whose files all end in ".del" counts as one without media.
 */
export const hasMedia = ({ images, video }: Review) => kept([...images, ...video]).length > 0;

/** A review as every list delivers it. */
export function reviewView(review: Review, me: Person) {
  // The cosmetic must exist, while a missing writer, brand or option is made up for below.
  const cosmetic = world.cosmetics.get(review.cosmeticId)!;
  const option = optionsOf(cosmetic.id).find(({ chasu }) => chasu === review.chasu);
  const writer = world.people.get(review.userId);
  const partner = partnerOf(review.userId);
  const brand = world.brands.get(cosmetic.brandId)?.name ?? '';
  const likes = countLikes(likeOfReview(review.id));
  // The order matters: the stored review comes first, and the fields after it replace its own,
  // such as `userId` as a string. Unset values become null where the key should survive JSON,
  // which drops undefined.
  return {
    ...review,
    ...partner,
    memId: partner && String(partner.memId),
    shopId: cosmetic.shopId,
    goodsNo: cosmetic.goodsNo,
    goodsNm: cosmetic.name,
    goodsBrand: brand,
    brandNm: brand,
    colorNm: option?.name ?? '',
    colorImg: option?.colorImage ?? '',
    rgbCd: option?.rgb ?? '',
    goodsChasuImg: picturesOf(option),
    userId: String(review.userId),
    nickname: writer?.nickname ?? '',
    userTag: writer && tagsOf(writer),
    skinType: writer?.skinType ?? null,
    comment: review.comment ?? null,
    scoreName: scoreNamesOf(cosmetic.categoryId).join(','),
    scores: review.scores ?? [],
    agree: review.agree ?? null,
    reportType: review.reportType ?? null,
    reviewer: review.trialId ? '1' : null,
    trendId: review.trialId && world.trendTrials.get(review.trialId)?.trendId,
    updateAt: stamp(review.at),
    likes,
    likeCount: likes,
    likeMe: isLiked(me.id, likeOfReview(review.id)) ? 1 : 0,
  };
}

/**
 * The greater weight comes first, so the lowest points are negated: 1 point weighs -1 and goes
 * before 5 points at -5.
 */
const orders: Record<string, (review: Review) => number> = {
  pop: ({ id }) => countLikes(likeOfReview(id)),
  best: ({ id }) => countLikes(likeOfReview(id)),
  'h-point': ({ point }) => point,
  'l-point': ({ point }) => -point,
};

/** The newest first, where the sort leaves a tie. */
export function sortReviews(reviews: readonly Review[], sort?: string | null) {
  // `Object.hasOwn` keeps a sort such as "toString" from finding an inherited function. An unknown
  // or missing sort weighs everything 0, which leaves the newest first.
  const weight = (sort && Object.hasOwn(orders, sort) && orders[sort]) || (() => 0);
  // Weights are worked out once for each review, not at every comparison, and the list passed in
  // keeps its order.
  return reviews
    .map((review) => ({ review, weight: weight(review) }))
    .sort((a, b) => b.weight - a.weight || b.review.at - a.review.at)
    .map(({ review }) => review);
}

/** Pages count from 1. */
export const pageOfReviews = (
  reviews: readonly Review[],
  { page, limit }: { page: number; limit: number },
  me: Person,
) => pageOf(reviews, page, limit).map((review) => reviewView(review, me));
