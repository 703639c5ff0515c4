/*
 * Follows and blocks people, lists them page by page, and handles the inviter. Following and
 * blocking are one mutation each, whose `direction` is true to set and false to undo. The lists
 * take an offset in rows, not a page number: with a limit of 20 the third page starts at offset
 * 40.
 */
import { done, rowsOf, unwrap } from './answer';
import { mutateOnce, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

type UserId = number | string;

/**
 * Both directions are read from the field `followUser`, also when unfollowing.
 */
const follow = (target: UserId, direction: boolean) =>
  unwrap(mutateWrapper(documents.FOLLOW_USER, { target, direction }), 'followUser');

/**
 * Leaves the answer unread, because its two callers judge it differently: one with `done`, the
 * other by the number inside. Both directions carry the same third argument, `block of 7` for user
 * 7.
 */
const block = (blockId: UserId, direction: boolean) =>
  mutateWrapper(documents.BLOCK_USER, { blockId, direction }, `block of ${blockId}`);

/** Above 0 when done. */
export const followUser = (target: UserId) => follow(target, true);
export const unfollowUser = (target: UserId) => follow(target, false);

export const blockUser = (target: UserId) => done(block(target, true));

/** Unlike a block it counts only when the server says yes. */
export const unblockUser = async (target: UserId) =>
  Number(await unwrap(block(target, false), 'blockUser')) > 0;

export const listOtherFollower = (target: UserId, offset: number, limit: number) =>
  rowsOf(queryWrapper(documents.LIST_FOLLOWER, { target, offset, limit }), 'listFollower');

export const listOtherFollowing = (target: UserId, offset: number, limit: number) =>
  rowsOf(queryWrapper(documents.LIST_FOLLOWING, { target, offset, limit }), 'listFollowing');

export const suggestFollowings = (offset: number, limit: number) =>
  rowsOf(queryWrapper(documents.SUGGEST_FOLLOWINGS, { offset, limit }), 'suggestFollowing');

export const listBlockingUser = (offset: number, limit: number) =>
  rowsOf(queryWrapper(documents.LIST_BLOCKING, { offset, limit }), 'listBlocking');

/** The inviter's id, empty when there is none. */
export const getInviter = () => unwrap(queryWrapper(documents.GET_INVITER), 'getInviter');

/** `code` 0: the invite code was accepted. */
export const setInviter = (inviteCode: string) =>
  unwrap(mutateOnce(documents.SET_INVITER, { inviteCode }), 'setInviter');
