import type { LikeKind } from '@/api/endpoints/shapes';
import { getUserId } from '@/store/session';

/** What a person has saved of one kind: its list, its count, its folders. */
export const likesKey = (kind: LikeKind | 'product', userId = getUserId(), ...part: (string | number)[]) => [
  'likes',
  kind,
  userId,
  ...part,
];
