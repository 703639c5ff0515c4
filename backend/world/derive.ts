import type { CosmeticOption } from './cosmetics';
import { world } from './index';
import type { Like, Review } from './reviews';

/** What the app shows beside a record is worked out from the records, so that all screens agree. */

export const optionsOf = (cosmeticId: string) => world.options.where('cosmeticId', cosmeticId);

/** The names of an option's own pictures. Every second shade is also shown open. */
export function picturesOf(option: Pick<CosmeticOption, 'chasu' | 'image'> | undefined) {
  if (option?.image !== 'Y') return '';
  const { chasu } = option;
  return chasu % 2 === 0 ? `${chasu}.jpg,${chasu}_open.jpg` : `${chasu}.jpg`;
}

/** The reviews that people see, of one option or (0) of the whole cosmetic. */
export const reviewsOf = (cosmeticId: string, chasu = 0): Review[] =>
  world.reviews
    .where('cosmeticId', cosmeticId)
    .filter((review) => review.useYn === 'Y' && (chasu <= 0 || review.chasu === chasu));

/** 0 without reviews, else 1 to 5 with one decimal place. */
export const averagePoint = (reviews: readonly Review[]) =>
  reviews.length === 0
    ? 0
    : Math.round((reviews.reduce((sum, { point }) => sum + point, 0) / reviews.length) * 10) / 10;

type Liked = Pick<Like, 'kind' | 'id1' | 'id2' | 'extra'>;

const likeKey = (userId: number, { kind, id1, id2, extra }: Liked) =>
  [userId, kind, id1, id2, extra].join('_');

export const isLiked = (userId: number | undefined, liked: Liked) =>
  userId !== undefined && world.likes.get(likeKey(userId, liked)) !== undefined;

export const countLikes = ({ kind, id1, id2, extra }: Liked) =>
  world.likes
    .where('id1', id1)
    .filter((like) => like.kind === kind && like.id2 === id2 && like.extra === extra).length;

export const newestFirst = <Row extends { at: number }>(rows: readonly Row[]) =>
  rows.toSorted((a, b) => b.at - a.at);

export const likesOf = (userId: number, kind: string) =>
  newestFirst(world.likes.where('userId', userId).filter((like) => like.kind === kind));

export const addLike = (userId: number, liked: Liked, at: number): Like =>
  world.likes.add({ id: likeKey(userId, liked), userId, at, ...liked });

export const removeLike = (userId: number, liked: Liked) => world.likes.remove(likeKey(userId, liked));

export const nicknameOf = (userId: number) => world.people.get(userId)?.nickname ?? '';
