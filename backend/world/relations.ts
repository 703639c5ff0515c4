import { folders } from '../../src/store/urls/folders';
import { contentAddress } from '../addresses';
import { now, world } from './index';
import type { News } from './notifications';

export const isFollowing = (followerId: number, followeeId: number) =>
  world.follows.get(`${followerId}_${followeeId}`) !== undefined;

export const hasBlocked = (userId: number, blockedId: number) =>
  world.blocks.get(`${userId}_${blockedId}`) !== undefined;

export const creatorPicture = (memId: number) => contentAddress(folders.profile, `${memId}.jpg`);

/** The creator under whose name and picture a member appears, if any. */
export function partnerOf(userId: number) {
  const creator = world.creators.get(world.people.get(userId)?.partnerId ?? 0);
  return creator && { memId: creator.id, memNm: creator.name, memImg: creatorPicture(creator.id) };
}

/** Tells somebody what another has done; nobody is told of their own doings, nor of those whom they blocked. */
export function tell(userId: number, actorId: number, news: News) {
  if (userId === actorId || hasBlocked(userId, actorId)) return;
  world.notifications.add({
    id: world.notifications.nextId(),
    userId,
    fromId: actorId,
    at: now(),
    isRead: false,
    ...news,
  });
}
