/*
 * Gathers the developer triggers and a strip of buttons that each fire one action. The strip is
 * drawn from a single map, so a new button needs only a new entry. On anything but staging nothing
 * is rendered, and the triggers, with whatever they do on mount, never start.
 */
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { fetchRemoteConfig, remoteConfigFetchAndActivate, remoteConfigGetAll } from '@/api/remoteConfig';
import { isStaging } from '@/config/environment';
import { saveMissionHomeResult, saveMissionResult } from '@/store/actions';
import navigation from '@/store/navigation';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { clearAllData, logStoredData } from '@/store/storage';
import { Strip, TextButtons, type Actions } from './parts';
import { MissionTrigger, RemoteConfigMonitor, SystemTrigger, UserDataTrigger } from './triggers';
import UploadTrigger from './UploadTrigger';

/**
 * The keys are the button labels. Entries are either functions given as they are or small wrappers
 * that fix the arguments, so nothing here runs until a press.
 */
const debugMenu: Actions = {
  // A place for a breakpoint, with the whole state at hand.
  Redux: () => Object.entries(getRootStoreState() ?? {}),
  Persist: () => dispatchStore({ type: 'STORE_STATUS', data: { from: 'dev' } }),
  AS: logStoredData,
  AsClear: clearAllData,
  RC: fetchRemoteConfig,
  Nav: () => navigation.push('Search'),
  Log: () => logEvent('TEST_Amplitude_log', { dev: 'staging' }),
  Comment: () => graphqlApi.homeComment(161, 'A'),
  Achievements: () => graphqlApi.userAchievements(),
  // Two separate dispatches, the day's result before the one for the home screen.
  MissionResult() {
    dispatchStore(saveMissionResult('day'));
    dispatchStore(saveMissionHomeResult('done'));
  },
  // The values are read only after the fetch and activation have resolved; read earlier, they
  // could still be the former ones.
  ABTest: () => remoteConfigFetchAndActivate().then(remoteConfigGetAll),
};

const renderDebugMenu = () => (
  <Strip>
    <TextButtons actions={debugMenu} tint="green" />
  </Strip>
);

export default function DevDebugTools() {
  // Can return this early because the component calls no hooks of its own.
  if (!isStaging()) return null;
  return (
    <>
      <RemoteConfigMonitor />
      <MissionTrigger />
      <SystemTrigger />
      <UploadTrigger />
      <UserDataTrigger />
      {renderDebugMenu()}
    </>
  );
}
