import { own } from './endpoint';
import type { Nothing } from './shapes';

/** What the developer panel of staging builds does to the signed-in account. */
export const developer = {
  makeNewbie: own.post<Nothing>('/api/v2.5/developer/newbie'),
  cheatClearUserData: own.post<Nothing>('/api/v2.5/developer/clear'),
  makeComback: own.post<Nothing>('/api/v2.5/developer/comeback'),
  makeMissionToday: own.post<Nothing>('/api/v2.5/developer/mission/today'),
  clearUserAchievements: own.post<Nothing>('/api/v2.5/developer/achievements/clear'),
  clearUserChallenges: own.post<Nothing>('/api/v2.5/developer/challenges/clear'),
  modifyDaily: own.post<{ days: number }>('/api/v2.5/developer/daily'),
  modifyQuest: own.post<{ count: number }>('/api/v2.5/developer/quest'),
  modifyRegDate: own.post<{ date: string }>('/api/v2.5/developer/regdate'),
  resetInviter: own.post<{ mode?: string }>('/api/v2.5/developer/inviter/reset'),
};
