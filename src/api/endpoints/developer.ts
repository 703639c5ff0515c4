import { post } from './endpoint';
import type { Nothing } from './shapes';

/** What the developer panel of staging builds does to the signed-in account. */
export const developer = {
  makeNewbie: post<Nothing>('/api/v2.5/developer/newbie'),
  cheatClearUserData: post<Nothing>('/api/v2.5/developer/clear'),
  makeComback: post<Nothing>('/api/v2.5/developer/comeback'),
  makeMissionToday: post<Nothing>('/api/v2.5/developer/mission/today'),
  clearUserAchievements: post<Nothing>('/api/v2.5/developer/achievements/clear'),
  clearUserChallenges: post<Nothing>('/api/v2.5/developer/challenges/clear'),
  modifyDaily: post<{ days: number }>('/api/v2.5/developer/daily'),
  modifyQuest: post<{ count: number }>('/api/v2.5/developer/quest'),
  modifyRegDate: post<{ date: string }>('/api/v2.5/developer/regdate'),
  resetInviter: post<{ mode?: string }>('/api/v2.5/developer/inviter/reset'),
};
