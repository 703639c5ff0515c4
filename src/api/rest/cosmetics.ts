import { getUserId } from '@/store/session';
import { cosmetics, type UserReviewRow } from '../endpoints/cosmetics';
import type { Id } from '../endpoints/shapes';
import { call } from './client';

export const loadRankItemWith = (
  rankType: string,
  cateId: Id | undefined,
  page: number,
  count: number,
  sortId = 'A',
) =>
  call(
    cosmetics.loadRankItemWith,
    { userId: getUserId(), page, rankType, count, cateId, sortId },
    { retry: true },
  );
export const getRank = (rankType: string, cateId: Id, page: number, count: number, sortId = 'A') =>
  call(cosmetics.getRank, { userId: getUserId(), page, rankType, count, cateId, sortId });

/** A review may have come without a rating, words or photos. */
export const toUserReview = (row: UserReviewRow) => ({
  ...row,
  point: row.point ?? 0,
  text: row.text ?? '',
  scores: row.scores ?? [],
  images: row.images ?? [],
  thumbnails: row.thumbnails ?? [],
  video: row.video ?? [],
  hashtags: row.hashtags ?? [],
});

export type UserReview = ReturnType<typeof toUserReview>;

/** One user's reviews; of one cosmetic, or with ids of 0 of all. */
export const getGoodsAnsPage = (
  shopId: number,
  goodsNo: number,
  userId: number,
  page: number,
  size: number,
  kind: string,
) => call(cosmetics.getGoodsAnsPage, { shopId, goodsNo, userId, page, size, kind });

/** Videos that show the cosmetic, besides the one that is being watched. */
export const loadRelativeVideo = (
  shopId: number,
  goodsNo: number,
  userId: number,
  page: number,
  size: number,
  memId: Id,
  movId: Id,
) => call(cosmetics.loadRelativeVideo, { shopId, goodsNo, userId, page, size, memId, movId });

export const loadRelativeGoods = (themeId: Id, page: number, size: number) =>
  call(cosmetics.loadRelativeGoods, { themeId, page, size });
