import type { VariablesOf } from 'gql.tada';
import { getUserId } from '@/store/session';
import type { OneRecord } from '../oneRecord';
import { done, rowsOf, unwrap } from './answer';
import { customQuery, mutateOnce, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

/** Route parameters may carry numbers as text. */
type Whole = number | string;
const whole = (value: Whole) => Number.parseInt(String(value), 10);

const pageOf = (shopId: Whole, goodsNo: Whole, chasu: Whole, page: Whole, limit: Whole) => ({
  shopId: whole(shopId),
  goodsNo: whole(goodsNo),
  chasu: whole(chasu),
  page: whole(page),
  limit: whole(limit),
});

type ListVariables = VariablesOf<typeof documents.USER_REVIEW_LIST>;
export type ReviewFilter = NonNullable<VariablesOf<typeof documents.USER_REVIEW_FILTER_LIST>['filter']>;
export type NewReviewReq = VariablesOf<typeof documents.END_REVIEW>['req'];
export type ShopReviewContext = NonNullable<VariablesOf<typeof documents.END_REVIEW>['shop']>;
export type ReviewAnswersReq = VariablesOf<typeof documents.REVIEW_SAVE_ANSWERS>['req'];

type SentReview = { point: number | null; text: string | null };

/** A review may have come without a rating or words. */
const toReviews = async <Review extends SentReview>(request: Promise<Review[] | undefined>) =>
  (await request)?.map((review) => ({ ...review, point: review.point ?? 0, text: review.text ?? '' }));

export const listUserReview = (
  shopId: Whole,
  goodsNo: Whole,
  chasu: Whole,
  page: Whole,
  limit: Whole,
  sort = 'new',
  filter?: string,
  collection?: ListVariables['collection'],
  userId = getUserId(),
) =>
  toReviews(
    rowsOf(
      customQuery(documents.USER_REVIEW_LIST, {
        ...pageOf(shopId, goodsNo, chasu, page, limit),
        sort,
        filter,
        collection,
        userId,
      }),
      'review',
    ),
  );

/** The best photo reviews of a cosmetic. */
export const listUserReviewDigest = (shopId: Whole, goodsNo: Whole, chasu: Whole, limit = 5) =>
  listUserReview(shopId, goodsNo, chasu, 1, limit, 'pop', 'image');

export const listUserReviewFilter = (
  shopId: Whole,
  goodsNo: Whole,
  chasu: Whole,
  page: Whole,
  limit: Whole,
  sort = 'new',
  filter?: ReviewFilter,
  userId = getUserId(),
) =>
  toReviews(
    rowsOf(
      customQuery(documents.USER_REVIEW_FILTER_LIST, {
        ...pageOf(shopId, goodsNo, chasu, page, limit),
        sort,
        filter,
        userId,
      }),
      'reviewFilterList',
    ),
  );

export const listUserReviewMedia = (
  shopId: number,
  goodsNo: number,
  page: number,
  limit: number,
  sort = 'best',
) =>
  rowsOf(
    customQuery(documents.USER_REVIEW_LIST_MEDIA, { shopId, goodsNo, page, limit, sort }),
    'reviewMedia',
  );

/** Reviews of all cosmetics in the categories. */
export const listSharedReview = (cateIds: number[], page: Whole, limit: Whole, sort = 'new') =>
  toReviews(
    rowsOf(
      customQuery(documents.USER_REVIEW_SHARED_LIST, {
        req: { shopId: 0, goodsNo: 0, page: whole(page), limit: whole(limit), sort, userId: getUserId() },
        cateIds,
      }),
      'reviewShared',
    ),
  );

/** A list of the one review, empty when it was deleted. */
export const userReviewDetail = (shopId: number, goodsNo: number, id: number) =>
  toReviews(rowsOf(queryWrapper(documents.USER_REVIEW_DETAIL, { shopId, goodsNo, id }), 'review'));

/** Who has reviewed none of it may have no lists. */
export async function getReviewMeta(shopId: number, goodsNo: number) {
  const meta = await unwrap(customQuery(documents.REVIEW_META, { shopId, goodsNo }), 'reviewMeta');
  return meta && { ...meta, myOptions: meta.myOptions ?? [], myQuestions: meta.myQuestions ?? [] };
}

export const getReviewQuestions = (shopId: number, goodsNo: number, category: number) =>
  unwrap(queryWrapper(documents.REVIEW_GET_QUESTION, { shopId, goodsNo, category }), 'reviewQuestions');

export const countMyReview = (userId = getUserId()) =>
  unwrap(queryWrapper(documents.MY_REVIEW_COUNT, { userId }), 'myReviewCount');

/** The new review's id, under which its media are uploaded; 0 when the user has already reviewed the goods. */
export const preReview = (req: NewReviewReq, record?: OneRecord<unknown>) =>
  unwrap(mutateOnce(documents.PRE_REVIEW, { req }, record), 'preReview');

/** `done`: how many media files were uploaded. */
export const endReview = (req: NewReviewReq, id: number, done: number, shop?: ShopReviewContext) =>
  unwrap(mutateOnce(documents.END_REVIEW, { req, id, done, shop }), 'endReview');

/** A review without media, in one step. Above 0 when it is saved; its id isn't told. */
export const saveReview = (req: NewReviewReq, shop?: ShopReviewContext, record?: OneRecord<unknown>) =>
  unwrap(mutateOnce(documents.END_REVIEW, { req, shop }, record), 'endReview');

/** Unlike other changes it says in so many words that it was made: with a number that isn't below 0. */
export const updateReview = async (req: NewReviewReq, id: number) =>
  ((await unwrap(mutateWrapper(documents.UPDATE_REVIEW, { req, id }), 'updateReview')) ?? -1) >= 0;

export const removeReview = (id: number) => done(mutateOnce(documents.REMOVE_REVIEW, { id }));

export const finishReviewVideo = (id: number) => done(mutateWrapper(documents.FINISH_REVIEW_VIDEO, { id }));

export const reviewAddLike = (content: string, parent: string, id: number) =>
  done(mutateWrapper(documents.REVIEW_ADD_LIKE_MUTATION, { content, parent, id }));

export const reviewDelLike = (content: string, parent: string, id: number) =>
  done(mutateWrapper(documents.REVIEW_DEL_LIKE_MUTATION, { content, parent, id }));

/** Above 0 when saved. */
export const saveReviewAnswers = (req: ReviewAnswersReq) =>
  unwrap(mutateOnce(documents.REVIEW_SAVE_ANSWERS, { req }), 'saveReviewAnswers');
