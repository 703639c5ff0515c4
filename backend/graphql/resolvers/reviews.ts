/*
 * Lists, counts and rates reviews, and keeps their likes. The three list resolvers differ in the
 * filter they give to one shared function, which finds the cosmetic, drops what the reader has
 * blocked or reported, then sorts and pages. Shared and own reviews use the same sorting and
 * paging but choose their reviews themselves. Likes can be changed directly or through the general
 * resolvers, which first check the kind of content and that the review exists.
 */
import { unlessEmpty } from '../../paging';
import { now, world } from '../../world';
import {
  addLike,
  averagePoint,
  countLikes,
  isLiked,
  optionsOf,
  removeLike,
  reviewsOf,
} from '../../world/derive';
import { reviewLikeNews } from '../../world/notifications';
import type { Person } from '../../world/people';
import { hasBlocked, tell } from '../../world/relations';
import { hasReported } from '../../world/reported';
import type { Review } from '../../world/reviews';
import { scoreNamesOf } from '../../world/reviewTexts';
import { ageGroupOf, hasMedia, likeOfReview, pageOfReviews, sortReviews } from '../../world/reviewViews';
import type { Resolvers, ReviewFilter, UserReviewReq } from '../resolverTypes';
import { cosmeticOf, type GoodsKey } from './cosmetics';

/**
 * Cosmetic ids are the shop and goods numbers joined by an underscore: shop 2 and goods 15 give
 * 2_15.
 */
const idOf = ({ shopId, goodsNo }: GoodsKey) => `${shopId}_${goodsNo}`;

/** 4 and 3 mean "or more", 2 "or less". */
const hasPoint = (point: number, asked: number) =>
  asked === 2 ? point <= 2 : asked === 1 ? point === 1 : point >= asked;

/**
 * A condition that is missing or empty lets everything through, but a review whose writer can't be
 * found fails in any case. For skin types the lowest three bits are cleared before comparing, so
 * 21 counts as 16. A writer without a skin type fails as soon as one is asked for.
 */
function passes(review: Review, { isImage, age, personalColor, skinType, point }: ReviewFilter) {
  const writer = world.people.get(review.userId);
  return (
    writer !== undefined &&
    (!isImage || hasMedia(review)) &&
    (!point || hasPoint(review.point, point)) &&
    (!age?.length || age.includes(String(ageGroupOf(writer)))) &&
    (!personalColor?.length || personalColor.includes(writer.personalColor ?? '')) &&
    (!skinType?.length || (writer.skinType !== undefined && skinType.includes(writer.skinType & ~7)))
  );
}

/**
 * Depends on the reader, so the same request can give two people different lists. The figures of
 * statsOf and the counts don't apply it and may be higher than what a reader finds.
 */
const isSpared = (me: Person, { id, userId }: Review) =>
  hasBlocked(me.id, userId) || hasReported(me.id, 'review', id);

/**
 * With an id, the review itself tells the cosmetic, and shopId and goodsNo matter only if there is
 * no such review. The id then narrows the list to that one review, which still has to pass the
 * block, report and filter tests.
 */
function list(req: Omit<UserReviewReq, 'filter'>, filter: ReviewFilter, me: Person) {
  // A review is found by its id alone: not everything that links to one knows its cosmetic.
  const cosmeticId = world.reviews.get(req.id ?? 0)?.cosmeticId ?? idOf(req);
  const reviews = reviewsOf(cosmeticId, req.chasu ?? 0).filter(
    (review) => (!req.id || review.id === req.id) && !isSpared(me, review) && passes(review, filter),
  );
  return unlessEmpty(pageOfReviews(sortReviews(reviews, req.sort), req, me));
}

/**
 * Leaves out reviews that are reserved or deleted, as their useYn is not 'Y'.
 */
const shownOf = (userId: number) =>
  world.reviews.where('userId', userId).filter(({ useYn }) => useYn === 'Y');

/**
 * Rates are fractions from 0 to 1. Four reviews with 5, 4, 2 and 1 points give a highScoreRate of
 * 0.5 and a scoreRate of 0.25, 0.25, 0, 0.25, 0.25.
 */
function statsOf(cosmeticId: string) {
  const reviews = reviewsOf(cosmeticId);
  // Dividing by 1 when there are no reviews gives 0 instead of NaN.
  const share = (test: (point: number) => boolean) =>
    reviews.filter(({ point }) => test(point)).length / (reviews.length || 1);
  return {
    totalReview: reviews.length,
    totalImage: reviews.filter(hasMedia).length,
    pointAverage: averagePoint(reviews),
    highScoreRate: share((point) => point >= 4),
    scoreRate: [1, 2, 3, 4, 5].map((stars) => share((point) => point === stars)),
    optionCounts: optionsOf(cosmeticId).map(({ chasu }) => reviewsOf(cosmeticId, chasu).length),
  };
}

/**
 * The writer is told of a like once it is stored, so the count in the news includes it. Liking
 * again changes nothing, sends no news and returns the same count.
 */
function reviewAddLike({ id }: { id: number }, me: Person) {
  const review = world.reviews.get(id);
  if (!review) throw new Error('There is no such review.');
  if (!isLiked(me.id, likeOfReview(id))) {
    addLike(me.id, likeOfReview(id), now());
    tell(review.userId, me.id, reviewLikeNews(review, countLikes(likeOfReview(id))));
  }
  return countLikes(likeOfReview(id));
}

/**
 * Needs no existing review, unlike adding a like; it answers with whatever count is left.
 */
function reviewDelLike({ id }: { id: number }, me: Person) {
  removeLike(me.id, likeOfReview(id));
  return countLikes(likeOfReview(id));
}

/** The general likes know one kind of content. They answer nothing where there is no such thing. */
const ofReviews =
  (change: typeof reviewAddLike) =>
  ({ content, id }: { content: string; id: number }, me: Person) =>
    content === 'review' && world.reviews.get(id) ? change({ id }, me) : null;

export const reviewResolvers = {
  reviewMeta(key, me) {
    const cosmetic = cosmeticOf(key);
    if (!cosmetic) return null;
    // Several rows about one option give its number once, in the order of first appearance.
    const ownOptions = (rows: readonly { cosmeticId: string; chasu: number }[]) => [
      ...new Set(rows.filter(({ cosmeticId }) => cosmeticId === cosmetic.id).map(({ chasu }) => chasu)),
    ];
    return {
      context: '',
      scoreName: scoreNamesOf(cosmetic.categoryId).join(','),
      myOptions: unlessEmpty(ownOptions(shownOf(me.id))),
      myQuestions: unlessEmpty(ownOptions(world.questionReviews.where('userId', me.id))),
      stats: statsOf(cosmetic.id),
    };
  },

  // A filter other than 'image' doesn't narrow the list.
  review: ({ req }, me) => list(req, { isImage: req.filter === 'image' }, me),
  reviewFilterList: ({ req }, me) => list(req, req.filter ?? {}, me),
  reviewMedia: ({ req }, me) => list(req, { isImage: true }, me),

  /** What people share are their reviews with something to look at. */
  reviewShared({ req, cateIds }, me) {
    const reviews = world.reviews.filter(
      (review) =>
        review.useYn === 'Y' &&
        hasMedia(review) &&
        !isSpared(me, review) &&
        (!cateIds?.length || cateIds.includes(world.cosmetics.get(review.cosmeticId)?.categoryId ?? 0)),
    );
    // Not every review has a rating.
    return pageOfReviews(sortReviews(reviews, req.sort), req, me).map((review, place) =>
      place === 4 ? { ...review, point: null } : review,
    );
  },

  myReview: (asked, me) => pageOfReviews(sortReviews(shownOf(Number(asked.userId))), asked, me),
  myReviewCount: ({ userId }) => shownOf(Number(userId)).length,
  // Counts over the cosmetic without naming an option, whereas reviewCount passes on the chasu
  // asked for, or 0.
  reviewImageCount: (key) => reviewsOf(idOf(key)).filter(hasMedia).length,
  reviewCount: (key) => reviewsOf(idOf(key), key.chasu ?? 0).length,

  reviewAddLike,
  reviewDelLike,
  addLike: ofReviews(reviewAddLike),
  delLike: ofReviews(reviewDelLike),
} satisfies Partial<Resolvers>;
