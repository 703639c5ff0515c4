/*
 * Loads the matching mission's settings and works out why the page may have to stay closed. The
 * loader first makes sure the missions are in the store, since the settings' address is built from
 * them. The status is watched separately, so a mission can close while its settings are shown.
 */
import { downloadJson } from '@/api/files';
import { useEventState } from '@/entities/mission/changes';
import { lastHistoryInfo, myMissionId } from '@/entities/mission/context';
import { dailyCheckEvent } from '@/entities/mission/dailyEvents';
import { loadAllMissions } from '@/entities/mission/load';
import { emptyMissionNewUser, onTimeOverOnboardingMission } from '@/entities/mission/matchOnboarding';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { getRootStoreState } from '@/store/rootStore';
import { getMatchOnBoardingMetaUri } from '@/store/urls/content';
import { needsNewerApp } from '../VersionPopup';
import type { MatchOnboardingMeta } from './settings';

/** Why the page doesn't show; empty while the mission runs. */
function getOnboardingMissionStatus(hasAttendance: boolean) {
  // A user without a mission is told it has closed, with 'closeAllEvent' when there is no
  // attendance to offer either. The time limit is checked only after that.
  if (emptyMissionNewUser()) return hasAttendance ? 'closeOnboardingMission' : 'closeAllEvent';
  return onTimeOverOnboardingMission() ? 'timeOverMission' : '';
}

async function loadMeta() {
  // A link can open the page before the start has brought the missions.
  if (!getRootStoreState()?.mission.open) await loadAllMissions();
  // Read after the wait above, which may have just put the mission in place.
  const id = myMissionId();
  // Falls back to the version in the last history entry when the store has none.
  const version = getRootStoreState()?.mission.ver ?? lastHistoryInfo()?.ver;
  // Version and id together name the settings: version 3 and id 12 ask for '3_12'. If either is
  // missing, nothing is downloaded and the check below throws.
  const meta =
    id && version && (await downloadJson<MatchOnboardingMeta>(getMatchOnBoardingMetaUri(`${version}_${id}`)));
  // Throwing is what makes useLoad report a failure; a quiet return would leave the page on its
  // loading window.
  if (!meta || !meta.contents) throw new Error('The mission has no settings');
  return meta;
}

export function useMatchOnboarding() {
  const { data: onBoardingMeta, hasFailed: error } = useLoad(loadMeta);
  const hasAttendance = useEventState(() => Boolean(dailyCheckEvent.openedEvent()));
  // Until the missions are open the status stays empty, so the page shows loading and not a false
  // ending.
  const status = useAppSelector(({ mission }) =>
    mission.open ? getOnboardingMissionStatus(hasAttendance) : '',
  );
  const showUpdateVersionPopup = !!onBoardingMeta && needsNewerApp(onBoardingMeta);
  return { onBoardingMeta, showUpdateVersionPopup, error, status, hasAttendance };
}
