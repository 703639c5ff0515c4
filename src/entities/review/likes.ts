import { useRef } from 'react';
import { reviewAddLike, reviewDelLike, userReviewDetail } from '@/api/graphql/reviews';
import { toastRefusal } from '@/shared/toasts';
import { countWith, createSwitch } from '@/store/hooks/switch';
import { isMe } from '@/store/session';
import type { ReviewWithLike } from './reviewWithLike';

interface Liked {
  content: string;
  /** The cosmetic's shop id and goods number, joined by "_". */
  parent: string;
  id: number;
  isLike: boolean;
}

async function sendLike({ content, parent, id }: Liked, isOn: boolean) {
  if (await (isOn ? reviewAddLike : reviewDelLike)(content, parent, id)) return true;
  // Perhaps only the answer is missing.
  const [shopId = 0, goodsNo = 0] = parent.split('_').map(Number);
  const [review] = (await userReviewDetail(shopId, goodsNo, id)) ?? [];
  return review !== undefined && Boolean(review.likeMe) === isOn;
}

const reviewLikes = createSwitch<Liked>({
  keyOf: ({ id }) => id,
  isOn: ({ isLike }) => isLike,
  send: sendLike,
  refusal: toastRefusal,
});

/** A like is for another person's review: on an own one there is only the count. */
const isOwn = (review: { userId?: unknown } = {}) => isMe(review.userId as string | undefined);

/**
 * A like that turns when the server has taken it, and takes no press until then. The count and the flag are
 * those of the record as it was last loaded.
 */
export function useReviewLike(
  count: number,
  isLike: boolean,
  content: string,
  parent: string,
  id: number,
  onLiked?: (count: number) => void,
  record?: object,
) {
  const liked = { content, parent, id, isLike, record };
  const likeSelect = reviewLikes.use(liked);
  const likeCount = countWith(count, isLike, likeSelect);
  const isBusy = useRef(false);

  async function toggle() {
    if (isBusy.current) return;
    isBusy.current = true;
    const isTaken = await sendLike(liked, !likeSelect);
    isBusy.current = false;
    if (!isTaken) {
      toastRefusal();
      return;
    }
    reviewLikes.set(liked, !likeSelect);
    if (!likeSelect) onLiked?.(likeCount + 1);
  }

  return { likeCount, likeSelect, likeToggle: isOwn(record) ? undefined : () => void toggle() };
}

/** The same like for the shop's lists: it turns at once, and back when the server refuses. */
export function useInstantReviewLike(review: ReviewWithLike) {
  const { reviewId, cosmeticsId, liked, likeCount, record } = review;
  const like = {
    content: 'review',
    parent: `${cosmeticsId.shopId}_${cosmeticsId.goodsNo}`,
    id: reviewId,
    isLike: liked,
    record,
  };
  const isOn = reviewLikes.use(like);
  return {
    liked: isOn,
    likeCount: countWith(likeCount, liked, isOn),
    toggleLike: isOwn(review) ? undefined : () => void reviewLikes.press(like),
  };
}
