import { missions } from '../endpoints/missions';
import { call, change } from './client';

// Whoever has no missions may be answered with nothing at all.
export const loadMissions = (userId: number) => change(missions.loadMissions, { userId });
export const loadMissionsLight = (userId: number) => change(missions.loadMissionsLight, { userId });

/** Reports what the user did; gives the missions that moved on. */
export const applyMissionAll = (userId: number, actionIds: number[]) =>
  call(missions.applyMissionAll, { userId, actionIds });
