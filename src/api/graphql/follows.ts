import { soon } from './soon';

type UserId = number | string;

export const followUser = (target: UserId) => soon(target, true);
export const unfollowUser = (target: UserId) => soon(target, false);
export const listOtherFollower = (target: UserId, offset: number, limit: number) =>
  soon(target, offset, limit);
export const listOtherFollowing = (target: UserId, offset: number, limit: number) =>
  soon(target, offset, limit);
export const suggestFollowings = (offset: number, limit: number) => soon(offset, limit);
export const blockUser = (target: UserId) => soon(target, true);
export const unblockUser = (target: UserId) => soon(target, false);
export const listBlockingUser = (offset: number, limit: number) => soon(offset, limit);
export const getInviter = () => soon();
export const setInviter = (inviteCode: string) => soon(inviteCode);
