/*
 * Follows, unfollows and blocks people, and keeps what the app shows in step with the server. The
 * `follows` switch calls `send` itself; `followUser` and `unfollowUser` reach it through `change`,
 * which then notes the outcome in the switch.
 */
import { graphqlApi } from '@/api/graphql';
import { toastRefusal } from '@/shared/toasts';
import { notifyEvent } from '@/store/buses/likes';
import { createSwitch } from '@/store/hooks/switch';
import { followsChanged, peopleChanged } from './changes';

export type FollowListRow = NonNullable<Awaited<ReturnType<typeof graphqlApi.listOtherFollower>>>[number];

export const followerTab = 'follower';
export const followingTab = 'following';
export type FollowTabKey = typeof followerTab | typeof followingTab;

async function send(userId: number, follow: boolean) {
  // Only a number above 0 counts as done; null and undefined become 0 and read as a refusal.
  const isDone = ((await (follow ? graphqlApi.followUser : graphqlApi.unfollowUser)(userId)) ?? 0) > 0;
  // Without an answer it may be done all the same.
  followsChanged(userId);
  if (isDone && follow) notifyEvent('following', String(userId));
  return isDone;
}

/** Whom the signed-in person follows, as every list, post and profile shows it. */
export const follows = createSwitch<{ userId: number; isFollowing: boolean }>({
  keyOf: ({ userId }) => userId,
  isOn: ({ isFollowing }) => isFollowing,
  send: ({ userId }, follow) => send(userId, follow),
  refusal: toastRefusal,
});

/**
 * Both callers wait for the server's yes, so a refusal leaves the switch as it was.
 */
const noteFollow = (userId: number, isFollowing: boolean) =>
  follows.set({ userId, isFollowing }, isFollowing);

async function change(userId: number, follow: boolean) {
  const isDone = await send(userId, follow);
  if (isDone) noteFollow(userId, follow);
  return isDone;
}

/** These three tell whether the server did it. */
export const followUser = (userId: number) => change(userId, true);
export const unfollowUser = (userId: number) => change(userId, false);
export async function blockUser(userId: number) {
  const isDone = await graphqlApi.blockUser(userId);
  // A block ends the follow too, so the switch goes off here without a call of `unfollowUser`.
  if (isDone) {
    noteFollow(userId, false);
    peopleChanged(userId);
  }
  return isDone;
}

/**
 * Pages count from 1: page 1 starts at 0, and page 3 of size 50 at 100.
 */
export const getOffset = (page: number, size: number) => (page - 1) * size;

/**
 * The result can be shorter than the page that was read, so judge the last page by the rows before
 * this filter.
 */
export const filterInvalidUser = <Row extends { user: { userId: number } }>(rows: readonly Row[]) =>
  rows.filter(({ user }) => user.userId !== 0);
