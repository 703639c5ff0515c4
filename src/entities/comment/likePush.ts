import type { PushLink } from '@/shared/links';
import type { CommentIndex } from './comment';

/** Travels with a like, so that the push to the comment's writer leads back to the thread. */
export type CommentLikePushParams = PushLink & { link: string; bIdx: CommentIndex; upIdx: CommentIndex };

/** Takes the liked comment and the root of its thread. */
export type LikePushParamsFactory = (bIdx: CommentIndex, upIdx: CommentIndex) => CommentLikePushParams;

type Id = number | string;

export const imageFeedSection = 0;
export const generalFeedSection = 5;

const leadingTo =
  (page: PushLink & { link: string }): LikePushParamsFactory =>
  (bIdx, upIdx) => ({ ...page, upIdx, bIdx });

export const getVideoCommentLikePushParamsFactory = (memId: Id, movId: Id) =>
  leadingTo({ link: 'video', memId, movId, push: 'Y' });

export const getFeedCommentLikePushParamsFactory = (feedId: Id, section: number) =>
  leadingTo({ link: section === imageFeedSection ? 'image_feeds' : 'feeds', feedId });

export const getTrendCommentLikePushParamsFactory = (trendId: Id) =>
  leadingTo({ link: 'trendDetail', trendId, push: 'Y' });

export const getEventCommentLikePushParamsFactory = (idx: Id, stsCd: Id) =>
  leadingTo({ link: 'eventdetail', idx, stsCd, push: 'Y' });
