import { post } from './endpoint';

/** How far one action of a mission is: action id, count, goal. */
export type ActionProgress = [action: number, count: number, goal: number];

export interface MissionRecord {
  done?: boolean;
  expire?: unknown;
  ver: string;
  record: { id: string; day: number; stage: string; date: string; open: Record<string, ActionProgress[]> };
}

export interface MissionDocument {
  open?: Record<string, MissionRecord>;
  history?: Record<string, { ver: string }>;
  /** In the full form only. */
  meta?: {
    version: string;
    actions: Record<string, { action: string[] }>;
    defines: Record<string, { tags: string[] }>;
  };
}

export interface MissionResult {
  isStatus?: boolean;
  result?: { missionId: string; status: unknown; record?: MissionRecord; achievements?: unknown }[];
}

export const missions = {
  loadMissions: post<{ userId: number }, MissionDocument>('/api/v2.5/mission/load'),
  loadMissionsLight: post<{ userId: number }, MissionDocument>('/api/v2.5/mission/light'),
  applyMissionAll: post<{ userId: number; actionIds: number[] }, MissionResult>('/api/v2.5/mission/apply'),
};
