import { MEDIA_REVIEW_POINT, PHOTO_REVIEW_POINT, TEXT_REVIEW_POINT } from '../../../src/api/shop/constants';
import { ordersOf } from '../../shop/holdings';
import { now, world } from '../../world';
import type { Person } from '../../world/people';
import { questionsOf } from '../../world/reviewQuestions';
import type { Review } from '../../world/reviews';
import type { NewReviewReq, Resolvers } from '../resolverTypes';
import { cosmeticOf } from './cosmetics';

const REFUSED = -1;
const SAVED = 1;
const QUESTION_REVIEW_POINT = 50;

/** All that a request says, beside who writes about what: a new field is stored here, or the types say no. */
type Content = Record<Exclude<keyof NewReviewReq, 'userId' | 'shopId' | 'goodsNo'>, unknown>;

const contentOf = ({ chasu, point, text, ...req }: NewReviewReq) =>
  ({
    chasu,
    point,
    text,
    scores: req.scores ?? undefined,
    comment: req.comment ?? undefined,
    trialId: req.trialId || undefined,
    hashtags: req.hashtags ?? [],
    orderId: req.orderId || '0',
    images: req.images ?? [],
    thumbnails: req.thumbnails ?? [],
    video: req.video ?? [],
    at: now(),
  }) satisfies Content & Pick<Review, 'at'>;

/** An edit leaves out, or leaves empty, what it doesn't change. */
const changesOf = (req: NewReviewReq): Partial<Review> =>
  Object.fromEntries(Object.entries(contentOf(req)).filter(([field]) => !!Reflect.get(req, field)));

/** One review an option; each purchase and each campaign may have its own beside it. */
const isRepeat = (old: Review, { chasu, orderId, trialId }: NewReviewReq) =>
  old.useYn === 'Y' &&
  (orderId ? old.orderId === orderId : old.chasu === chasu && (!trialId || old.trialId === trialId));

/** The id of the new review, or 0 when the person has written it before. */
function add(req: NewReviewReq, me: Person, useYn: Review['useYn']) {
  const cosmetic = cosmeticOf(req);
  if (!cosmetic || req.point < 1 || req.point > 5) return REFUSED;
  const own = world.reviews.where('userId', me.id).filter(({ cosmeticId }) => cosmeticId === cosmetic.id);
  if (own.some((old) => isRepeat(old, req))) return 0;
  return world.reviews.add({
    ...contentOf(req),
    id: world.reviews.nextId(),
    userId: me.id,
    cosmeticId: cosmetic.id,
    useYn,
  }).id;
}

/** Once for each source, also when the review is deleted and written again. */
function earn(userId: number, source: string, earned: { amount: number; reason: string }) {
  if (world.pointEntries.where('source', source).length) return;
  world.pointEntries.add({ ...earned, id: world.pointEntries.nextId(), userId, source, at: now() });
}

const isConfirmedPurchase = ({ userId, orderId }: Review) =>
  ordersOf(userId).some((order) =>
    order.lines.some(
      (line) => line.confirmedAt && orderId === `${order.id}_${line.productId}_${line.optionId}`,
    ),
  );

function pointsFor({ images, video }: Review) {
  if (video.length) return { amount: MEDIA_REVIEW_POINT, reason: 'video' };
  if (images.length) return { amount: PHOTO_REVIEW_POINT, reason: 'image' };
  return { amount: TEXT_REVIEW_POINT, reason: 'text' };
}

/** A review earns points, unless a campaign gave the cosmetic or the purchase is not confirmed. */
function reward(id: number) {
  const review = world.reviews.get(id);
  if (!review || review.trialId) return;
  const { userId, orderId, cosmeticId, chasu } = review;
  if (orderId === '0') earn(userId, `review/${userId}_${cosmeticId}_${chasu}`, pointsFor(review));
  else if (isConfirmedPurchase(review)) earn(userId, `${orderId}/${cosmeticId}`, pointsFor(review));
}

function ownReview(id: number, me: Person) {
  const review = world.reviews.get(id);
  return review?.userId === me.id ? review : undefined;
}

export const reviewWritingResolvers = {
  /** The request still names the photos as the phone knows them. */
  preReview: ({ req }, me) => add({ ...req, images: [] }, me, 'R'),

  /** May come twice, when the first answer was lost. */
  endReview({ req, ...reserved }, me) {
    const id = reserved.id ?? add({ ...req, images: [] }, me, 'Y');
    if (id <= 0) return id;
    const review = ownReview(id, me);
    if (!review || review.useYn === 'X') return REFUSED;
    world.reviews.update(id, { ...contentOf(req), useYn: 'Y' });
    reward(id);
    return SAVED;
  },

  finishReviewVideo: ({ id }, me) => (ownReview(id, me) ? null : false),

  updateReview({ req, id }, me) {
    if (!ownReview(id, me)) return REFUSED;
    world.reviews.update(id, changesOf(req));
    return 0;
  },

  removeReview: ({ id }, me) => (ownReview(id, me) && world.reviews.remove(id) ? null : false),

  reviewQuestions: ({ category }) => (world.categories.get(category) ? questionsOf(category) : []),

  /** Answering again replaces the answers, so that a save whose answer was lost can be repeated. */
  saveReviewAnswers({ req }, me) {
    const cosmetic = cosmeticOf(req);
    if (!cosmetic) return REFUSED;
    const { chasu, answers } = req;
    const id = `${me.id}_${cosmetic.id}_${chasu}`;
    earn(me.id, `question/${id}`, { amount: QUESTION_REVIEW_POINT, reason: 'question' });
    world.questionReviews.add({
      id,
      userId: me.id,
      cosmeticId: cosmetic.id,
      chasu,
      answers,
      at: now(),
    });
    return world.questionReviews.size;
  },
} satisfies Partial<Resolvers>;
