import { developer } from '../endpoints/developer';
import type { Endpoint } from '../endpoints/endpoint';
import { call, orEmpty } from './client';

const cheat = <Sent extends object>(endpoint: Endpoint<Sent>, sent: Sent) => orEmpty(call(endpoint, sent));

export const makeNewbie = () => cheat(developer.makeNewbie, {});
export const cheatClearUserData = () => cheat(developer.cheatClearUserData, {});
export const makeComback = () => cheat(developer.makeComback, {});
export const makeMissionToday = () => cheat(developer.makeMissionToday, {});
export const clearUserAchievements = () => cheat(developer.clearUserAchievements, {});
export const clearUserChallenges = () => cheat(developer.clearUserChallenges, {});
export const modifyDaily = (days = 1) => cheat(developer.modifyDaily, { days });
export const modifyQuest = (count = 0) => cheat(developer.modifyQuest, { count });
export const modifyRegDate = (date: string) => cheat(developer.modifyRegDate, { date });
/** With "flush" all recommendations go. */
export const resetInviter = (mode?: string) => cheat(developer.resetInviter, { mode });
