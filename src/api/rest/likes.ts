/*
 * Adds and removes likes, and reads the lists of what a user liked, scrapped or watched. Both
 * directions of a like build their parameters in `liked`, so that a removal names its target just
 * as the like did. Only a like that the server took is passed on to `notifyEvent`; a removal tells
 * nobody.
 */
import type { CosmeticId } from '@/entities/cosmetic/identity';
import { notifyEvent, type LikeEvent } from '@/store/buses/likes';
import { getUserId } from '@/store/session';
import { likes, type LikedCosmeticRow } from '../endpoints/likes';
import type { ColumnResponse, Id, LikeKind } from '../endpoints/shapes';
import { call, done } from './client';
import { savedItems } from './profile';

/** Nobody counts the likes of brands and sellers. */
const eventNames: Record<LikeKind, LikeEvent | undefined> = {
  A: 'like_video',
  B: 'like_creator',
  C: 'like_goods',
  D: undefined,
};

/**
 * An id may be a number or text: 42 and "42" both become 42. Text that doesn't start with a number
 * gives NaN.
 */
const whole = (id: Id) => Number.parseInt(String(id), 10);

/**
 * The user is read from the session here, whoever the caller names.
 */
const liked = (id1: Id, id2: Id, kind: LikeKind, extra: Id) => ({
  p1: whole(id1),
  p2: whole(id2),
  p3: getUserId(),
  p4: kind,
  p5: extra,
});

/** Likes a video, a creator, a cosmetic option or a brand, and tells those who count likes. */
export async function addLike(id1: Id, id2: Id, _userId: number, kind: LikeKind, extra: Id = 0) {
  const sent = liked(id1, id2, kind, extra);
  const isLiked = await done(likes.addLike, sent);
  const event = eventNames[kind];
  if (event && isLiked) {
    // The ids are joined as they were sent, and only a cosmetic adds its option: 12, 34 and option
    // 5 give "12_34_5" for kind C, but "12_34" for kind A.
    notifyEvent(event, [sent.p1, sent.p2, ...(kind === 'C' ? [extra] : [])].join('_'));
  }
  return isLiked;
}

export const deleteLike = (id1: Id, id2: Id, _userId: number, kind: LikeKind, extra: Id = 0) =>
  done(likes.deleteLike, liked(id1, id2, kind, extra));

/**
 * `chasu` travels as `extra`, so it tells apart the options of one cosmetic in the request and in
 * the event.
 */
export const updateCosmeticLike = ({ shopId, goodsNo, chasu }: CosmeticId, isLiked: boolean) =>
  (isLiked ? addLike : deleteLike)(shopId, goodsNo, getUserId(), 'C', chasu);

const ALL_FOLDERS = 99_999;

/**
 * Fills the gaps in the rows of the answer itself, so the caller gets the same object back. An
 * answer without rows passes through unchanged.
 */
export async function loadLikeCosmetics(page: number, size: number, userId: number, folder = ALL_FOLDERS) {
  const answer = await savedItems('C', page, size, userId, folder);
  for (const row of answer.response ?? []) {
    // Only null or undefined is replaced; an option of 0 or an empty text stays as it came.
    row.C05 ??= '';
    row.chasu ??= 0;
  }
  return answer as ColumnResponse<LikedCosmeticRow>;
}
export const loadLikeBrands = (page: number, size: number, userId: number) =>
  savedItems('F', page, size, userId);
/** Creators whom the user likes. */
export const loadZZimYoutubers = (page: number, size: number, userId: number) =>
  savedItems('E', page, size, userId);
export const loadScrapVideos = (page: number, size: number, userId: number) =>
  call(likes.loadScrapVideos, { page, size, userId });

export const loadWatchedVideos = (page: number, size: number, userId: number) =>
  savedItems('D', page, size, userId);
export const deleteRecentVideo = (userId: number, memId: Id, movId: Id) =>
  done(likes.deleteRecentVideo, { userId, memId, movId });
