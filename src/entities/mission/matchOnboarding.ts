import { logEvent } from '@/api/logging/analytics';
import { getRootStoreState } from '@/store/rootStore';
import { isNewUserInOffsetHour } from '@/store/session/newUser';
import {
  clientActionWithId,
  currentMissionContext,
  hasMission,
  lastHistoryInfo,
  matchOnboardingShowHours,
  type MissionAction,
} from './context';
import { keepTrying } from './keepTrying';
import { loadAllMissions } from './load';
import { getActionIds } from './meta';

// A new member's first mission: to try each of the four matchings.

export const MIN_POINT = 0;
export const MAX_POINT = 2000;

/** By the id of their mission action. */
const points = { 1001: 100, 1002: 500, 1003: 1000, 1004: 400 };

export function matchOnboardingMissions() {
  const stage = currentMissionContext();
  const isDone = (actionId: number) =>
    stage
      ? stage.openMissions.some(([id, count]) => id === actionId && count === 1)
      : Boolean(lastHistoryInfo());
  const totalPoint = Object.entries(points).reduce(
    (sum, [id, worth]) => sum + (isDone(Number(id)) ? worth : 0),
    0,
  );
  return {
    faceMatch: isDone(1001),
    skinMatch: isDone(1002),
    goodsMatch: isDone(1003),
    personalColorMatch: isDone(1004),
    totalPoint,
    closeEvent: totalPoint === MAX_POINT,
    // With only the smallest matching missing, the bar would look full.
    pointRate: totalPoint === 1900 ? 0.88 : totalPoint / MAX_POINT,
  };
}

async function reportMatching(type: string, actionType: MissionAction) {
  // The start may not have brought the missions yet.
  if (!getRootStoreState()?.mission.open && !(await keepTrying(() => loadAllMissions()))) return;
  if (!hasMission()) return;
  clientActionWithId(getActionIds(actionType));
  logEvent('onboarding_complete', { type });
}

/** Reports a finished matching, if a mission is open. `type` names it for analytics. */
export const onMatchOnboardingCheckMission = (type: string, actionType: MissionAction) =>
  void reportMatching(type, actionType);

export const emptyMissionNewUser = () => !hasMission() && !lastHistoryInfo();

export const onTimeOverOnboardingMission = () => !isNewUserInOffsetHour(matchOnboardingShowHours);
