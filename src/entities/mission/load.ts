/*
 * Fetches missions on two store actions and puts them into the store. The full load also records
 * the meta document and throws on a refusal, so `keepTrying` repeats it; the light one ignores a
 * refusal and leaves the store as it was.
 */
import type { MissionDocument } from '@/api/endpoints/missions';
import { isDone } from '@/api/rest/isDone';
import { loadMissions, loadMissionsLight } from '@/api/rest/missions';
import { isJudge } from '@/config/environment';
import { startOn } from '@/shared/sagas/startOn';
import { dispatchStore } from '@/store/rootStore';
import { getUserId } from '@/store/session';
import { keepTrying, renewHome } from './keepTrying';
import { setMetaDocument } from './meta';

export const missionAPI = () => loadMissions(getUserId());
export const missionLightAPI = () => loadMissionsLight(getUserId());

/** The action that puts the loaded missions into the store; while a store reviews the app there are none. */
export function makeMissionStoreDate(missions: MissionDocument) {
  const open = missions.open ?? {};
  const history = missions.history ?? {};
  // Integer-like keys are listed in ascending order, so the version comes from the lowest mission
  // id; with none open, `loaded` is false.
  const [first] = Object.values(open);
  const data = isJudge()
    ? { loaded: false, open: {}, history: {} }
    : { ver: first?.ver, loaded: Boolean(first), open, history };
  return { type: 'STORE_ALL_MISSIONS', data } as const;
}

export async function loadAllMissions() {
  const missions = await missionAPI();
  // A refusal says nothing about missions: those that are known stay.
  if (!isDone(missions)) throw new Error('The missions were refused');
  // Set before the dispatches, so that whatever reacts to them finds the action ids of this
  // answer.
  setMetaDocument(missions.meta);
  dispatchStore(makeMissionStoreDate(missions));
  dispatchStore({ type: 'SET_POST_MISSION', data: 'loaded' });
}

async function loadOpen() {
  const missions = await missionLightAPI();
  if (isDone(missions)) dispatchStore(makeMissionStoreDate(missions));
}

export function* watchAllMissionsAsync() {
  // `keepTrying` tells runs apart by function, so passing `loadAllMissions` itself lets a repeated
  // action replace the run before it.
  yield startOn('FETCH_ALL_MISSIONS', () => keepTrying(loadAllMissions, renewHome));
  yield startOn('FETCH_LOAD_MISSIONS', loadOpen);
}
