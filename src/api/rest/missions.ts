import { missions } from '../endpoints/missions';
import { call } from './client';

export const loadMissions = (userId: number) => call(missions.loadMissions, { userId });
export const loadMissionsLight = (userId: number) => call(missions.loadMissionsLight, { userId });
/** Reports what the user did; gives the missions that moved on. */
export const applyMissionAll = (userId: number, actionIds: number[]) =>
  call(missions.applyMissionAll, { userId, actionIds });
