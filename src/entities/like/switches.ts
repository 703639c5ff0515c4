/*
 * Builds the like switches for videos, creators and brands from one recipe; they differ in their
 * kind and in the ids they send.
 */
import type { Id, LikeKind } from '@/api/endpoints/shapes';
import { addLike, deleteLike } from '@/api/rest';
import { toastRefusal } from '@/shared/toasts';
import { createSwitch } from '@/store/hooks/switch';
import { getUserId } from '@/store/session';
import { likesKey } from './keys';

const createLikes = <Thing extends object>(kind: LikeKind, idsOf: (thing: Thing) => [Id, Id]) =>
  createSwitch<Thing & { isLike: boolean }>({
    // A video with `memId` 3 and `movId` 8 gets the key `3_8`.
    keyOf: (thing) => idsOf(thing).join('_'),
    isOn: ({ isLike }) => isLike,
    send: (thing, isOn) => (isOn ? addLike : deleteLike)(...idsOf(thing), getUserId(), kind),
    refusal: toastRefusal,
    // A function, so the user id is read when it is called.
    outdates: () => [likesKey(kind)],
  });

export const videoLikes = createLikes<{ memId: Id; movId: Id }>('A', ({ memId, movId }) => [memId, movId]);
/**
 * There is no second id here, so 0 fills its place.
 */
export const creatorLikes = createLikes<{ memId: Id }>('B', ({ memId }) => [memId, 0]);
/** Also for the shop's sellers. */
export const brandLikes = createLikes<{ brandId: Id }>('D', ({ brandId }) => [brandId, 0]);
