import type { World } from '../../backend/world';

const MEMBER = 1001;

const keyOf = (cosmeticId: string) => {
  const [shopId = 0, goodsNo = 0] = cosmeticId.split('_').map(Number);
  return { shopId, goodsNo };
};

/** The best-known cosmetic of a category that the long-time member has not reviewed. */
export function unreviewed(world: World, categoryId: number) {
  const reviewsOf = ({ id }: { id: string }) => world.reviews.where('cosmeticId', id);
  const [cosmetic] = world.cosmetics
    .where('categoryId', categoryId)
    .filter((one) => reviewsOf(one).every(({ userId }) => userId !== MEMBER))
    .sort((a, b) => reviewsOf(b).length - reviewsOf(a).length);
  return keyOf(cosmetic!.id);
}

/** Somebody else's, with a video and photos. */
export function richReview(world: World) {
  const review = world.reviews.find(
    ({ userId, video, images, comment }) =>
      userId !== MEMBER && video.length > 0 && images.length > 1 && !!comment,
  )!;
  return { ...review, ...keyOf(review.cosmeticId) };
}

/** The member's own that earned no points, so that it can be changed and deleted. */
export function ownOpenReview(world: World) {
  const review = world.reviews.where('userId', MEMBER).findLast(({ agree }) => agree === 'N')!;
  return { ...review, ...keyOf(review.cosmeticId) };
}

export const TINT = 2020;
export const TONER = 4010;
