import type { MissionDocument, MissionRecord } from '@/api/endpoints/missions';
import { logError } from '@/api/logging/errors';
import { isDone } from '@/api/rest/isDone';
import { applyMissionAll } from '@/api/rest/missions';
import { fetchAllMissions, saveMissionHomeResult, saveMissionResult } from '@/store/actions';
import { contentDate } from '@/store/dates';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { getActionIds, getNewUserMissions } from './meta';

type OpenMissions = NonNullable<MissionDocument['open']>;

/** For how long after their registration people are offered the matching mission. */
export const matchOnboardingShowHours = 48;

/** The names under which screens report what a person did. */
export const actionTypes = {
  SKIN_MATCH: 'skin_match',
  GOODS_MATCH: 'goods_match',
  PERSONAL_COLOR_MATCH: 'personal_color_match',
  FACE_MATCH: 'face_match',
  FACE_VIDEO: 'face_video',
  FACE_LIKE: 'face_like',
  VIDEO_TIMEJUMP: 'video_timejump',
  PROFILE_IMAGE: 'profile_image',
  BEGINNER_CLASS_CHAPTER: 'beginner_class_chapter',
} as const;
export type MissionAction = (typeof actionTypes)[keyof typeof actionTypes];

const openMissions = (): OpenMissions => getRootStoreState()?.mission.open ?? {};

/** The ids of the actions that count for a mission today and have not reached their goal. */
function availableIn({ done, record }: MissionRecord): number[] {
  if (done) return [];
  const stage = record?.open[record.stage];
  if (!stage) throw new Error(`Mission ${record?.id} has no stage ${record?.stage}`);
  if (record.date > contentDate()) return [];
  return stage.filter(([, count, goal]) => count < goal).map(([id]) => id);
}

function availableOrLog(title: string, open: OpenMissions): number[] {
  try {
    return Object.values(open).flatMap(availableIn);
  } catch (error) {
    logError(title, error);
    return [];
  }
}

function availableOrNothing(mission: MissionRecord): number[] {
  try {
    return availableIn(mission);
  } catch {
    return [];
  }
}

export const hasMission = () => Object.keys(openMissions()).length > 0;

export const currentAvailableMissions = () => availableOrLog('currentAvailableMissions fail', openMissions());

export const queryAvailableMissions = (open: OpenMissions) => availableOrLog('queryAvailableMissions', open);

export const availableActionWithMission = (name: string, open: OpenMissions) => {
  const ids = getActionIds(name);
  return queryAvailableMissions(open).some((id) => ids.includes(id));
};

/** The first open mission in short. */
export function firstMissionInfo() {
  const [first] = Object.values(openMissions());
  const { day = -1, stage = -1, date, id = null } = first?.record ?? {};
  return {
    exists: first !== undefined,
    done: Boolean(first?.done),
    day,
    stage,
    date,
    id,
    expire: first?.expire,
    ver: first?.ver,
  };
}

/** The day on which something was last reported: a finished mission leaves the store before it is celebrated. */
let reportedDay = -1;

export function getMissionDay(): number {
  const { exists, day } = firstMissionInfo();
  return exists ? day : reportedDay;
}

/** Where the person stands in the first open mission. */
export function currentMissionContext() {
  const [first] = Object.values(openMissions());
  const record = first?.record;
  const openActions = record?.open[record.stage];
  const firstMission = openActions?.[0];
  if (!record || !firstMission) return undefined;
  const { day, stage, date } = record;
  return {
    done: Boolean(first?.done),
    day,
    stage,
    date,
    openMissions: openActions,
    firstMission,
    action: firstMission[0],
  };
}

const history = () => getRootStoreState()?.mission.history ?? {};

export const lastHistoryInfo = () => Object.values(history()).at(-1);

/** The id of the matching mission, open or finished. */
export function myMissionId(): string | undefined {
  const ids = [...Object.keys(openMissions()), ...Object.keys(history())];
  return ids.find((id) => getNewUserMissions().includes(id)) ?? ids[0];
}

/** Tells the server of a person's actions, if a mission waits for one of them. Rejects when it did not take them. */
export async function report(actionIds: number[]): Promise<void> {
  const available = Object.values(openMissions()).flatMap(availableOrNothing);
  if (!actionIds.some((id) => available.includes(id))) return;

  const { day } = firstMissionInfo();
  reportedDay = day;
  const answer = await applyMissionAll(getUserId(), actionIds);
  if (!isDone(answer)) throw new Error('The actions were refused');
  for (const { missionId, status, record } of answer.result ?? []) {
    if (status === 'done') {
      dispatchStore(saveMissionResult('done'));
      dispatchStore(saveMissionHomeResult('done'));
      dispatchStore(fetchAllMissions());
    }
    if (record) {
      dispatchStore({ type: 'STORE_MISSION', data: { missionId, record } });
      if (record.day !== day) {
        dispatchStore(saveMissionResult('day'));
        dispatchStore(saveMissionHomeResult('day'));
      }
    }
  }
}

/** Reports actions that nobody waits for. */
export function clientActionWithId(actionIds: number[]): void {
  // What came of a lost report the missions know. If nothing did, the next action of the kind makes up for it.
  report(actionIds).catch(() => dispatchStore(fetchAllMissions()));
}

/** Counts what a person did towards their missions. */
export const clientAction = (name: MissionAction, _content?: string) =>
  clientActionWithId(getActionIds(name));
