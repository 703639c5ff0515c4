import dayjs from 'dayjs';
import type { goodsDetail } from '@/api/graphql/goods';
import type { getReviewMeta, listUserReview } from '@/api/graphql/reviews';
import { REVIEW_EMPTY_ORDER_ID } from '@/api/shop/constants';

export { filterReviewUploadFiles } from '@/api/media/reviewFiles';

type Given<Request extends (...args: never[]) => unknown> = NonNullable<Awaited<ReturnType<Request>>>;

/** The `reviewDetails` record of every review list. */
export type Review = Given<typeof listUserReview>[number];
export type ReviewMeta = Given<typeof getReviewMeta>;
export type GoodsDetailResult = Given<typeof goodsDetail>;
export type ReviewOptionRow = NonNullable<GoodsDetailResult['detail']>['options'][number];

export type ReviewMediaEntry = { type: 'image'; image: string } | { type: 'video'; video: string };

type Text = string | null | undefined;

/** The `reviewer` of a review that was written for a trend campaign. */
export const TREND_REVIEW_TYPE = '1';

/** A detail vote as the end of its text key, "rozozaReview/…". */
export const CONVERT_REVIEW_TITLE: Readonly<Record<number, string>> = {
  1: 'notReally',
  2: 'normal',
  3: 'satisfaction',
};

/** Reviews without an approval flag have earned points only since then. */
const POINTS_SINCE = '2022-12-22';

export const mergeReviewUploadFiles = (
  images: readonly string[],
  videos: readonly string[],
): ReviewMediaEntry[] => [
  ...videos.map((video) => ({ type: 'video' as const, video })),
  ...images.map((image) => ({ type: 'image' as const, image })),
];

export const fileNameOf = (entry: ReviewMediaEntry) => (entry.type === 'image' ? entry.image : entry.video);

/** Null means "not judged"; a record that lacks the flag altogether is not approved. */
export function approvedReview(agree: Text, updateAt?: string) {
  if (agree === null) return { isApproved: true, getPoint: dayjs(updateAt).isAfter(POINTS_SINCE) };
  return { isApproved: agree === 'Y', getPoint: agree === 'Y' };
}

export const isGetReviewPoint = (isApproved: boolean, getPoint: boolean) => isApproved && getPoint;

export const isJudgeOrderProductReview = (orderId: Text, agree: Text) =>
  orderId !== REVIEW_EMPTY_ORDER_ID && agree !== 'N';

export const isOrderReview = (orderId: unknown) =>
  typeof orderId === 'string' && orderId !== '' && orderId !== REVIEW_EMPTY_ORDER_ID;

export const isPartner = (memImg: Text, memId: Text) => (memImg ?? null) !== null && (memId ?? null) !== null;

export const reviewUserNickName = (memNm: Text, nickname: string) => memNm ?? nickname;

type Standing = Pick<Review, 'agree' | 'updateAt' | 'orderId' | 'reviewer' | 'useYn'>;

/** What has earned points, or may still earn them as a purchase review, stays as it was written. */
function isOpenToChange({ agree, updateAt, orderId }: Standing) {
  const { isApproved, getPoint } = approvedReview(agree ?? null, updateAt);
  return !isGetReviewPoint(isApproved, getPoint) && !isJudgeOrderProductReview(orderId, agree);
}

export const canModifyReview = (review: Standing) =>
  isOpenToChange(review) || review.reviewer === TREND_REVIEW_TYPE;

export const canDeleteReview = ({ reviewer, orderId }: Standing) =>
  reviewer !== TREND_REVIEW_TYPE && !isOrderReview(orderId);

export const showReviewModifyButton = (review: Standing, isNotMyQiv: boolean) =>
  !isNotMyQiv && (canModifyReview(review) || review.useYn === 'X' || review.agree === 'X');

/** "2023.01.05" */
export const reviewDate = (updateAt: string) => updateAt.slice(0, 10).replaceAll('-', '.');
