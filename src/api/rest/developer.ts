/*
 * Sends requests that reset or alter a user's state, one function for each, through `done`. No
 * function puts a user number into its parameters, so none asks the caller for one.
 */
import { developer } from '../endpoints/developer';
import { done } from './client';

export const makeNewbie = () => done(developer.makeNewbie, {});
export const cheatClearUserData = () => done(developer.cheatClearUserData, {});
export const makeComback = () => done(developer.makeComback, {});
export const makeMissionToday = () => done(developer.makeMissionToday, {});
export const clearUserAchievements = () => done(developer.clearUserAchievements, {});
export const clearUserChallenges = () => done(developer.clearUserChallenges, {});
export const modifyDaily = (days = 1) => done(developer.modifyDaily, { days });
/**
 * Without an argument this sends a count of 0, whereas `modifyDaily` sends 1 day.
 */
export const modifyQuest = (count = 0) => done(developer.modifyQuest, { count });
export const modifyRegDate = (date: string) => done(developer.modifyRegDate, { date });
/** With "flush" all recommendations go. */
export const resetInviter = (mode?: string) => done(developer.resetInviter, { mode });
