import { own } from './endpoint';
import type { Gaps } from './shapes';

/** How far one action of a mission is: action id, count, goal. */
export type ActionProgress = [action: number, count: number, goal: number];

/** Where a person stands in a mission. */
export interface MissionProgress {
  id: string;
  day: number;
  /** The key of the current stage in `open`. */
  stage: string;
  /** "YYMMDD", from which day on the current stage counts. */
  date: string;
  open: Record<string, ActionProgress[]>;
}

export interface MissionRecord {
  done?: boolean;
  expire?: unknown;
  ver: string;
  /** Without one the mission offers nothing. */
  record?: MissionProgress | null;
}

export type MissionDocument = Gaps<{
  result: boolean;
  open: Record<string, MissionRecord>;
  history: Record<string, { ver: string }>;
  /** In the full form only. */
  meta: {
    version: string;
    actions: Record<string, { action: string[] }>;
    defines: Record<string, { tags: string[] }>;
  };
}>;

export interface MissionResult {
  isStatus?: boolean;
  result?: { missionId: string; status: unknown; record?: MissionProgress; achievements?: unknown }[];
}

export const missions = {
  loadMissions: own.post<{ userId: number }, MissionDocument>('/api/v2.5/mission/load'),
  loadMissionsLight: own.post<{ userId: number }, MissionDocument>('/api/v2.5/mission/light'),
  applyMissionAll: own.post<{ userId: number; actionIds: number[] }, MissionResult>(
    '/api/v2.5/mission/apply',
  ),
};
