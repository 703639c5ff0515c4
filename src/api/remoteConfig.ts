import { setJudgeVersions } from '@/config/environment';
import { remoteConfigSource } from '@/platform/remoteConfigSource';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';

let copied = false;

/** True when the last copy of the values completed; until then the background tick keeps asking. */
export const isSuccessRemoteConfig = () => copied;

async function copyValues() {
  try {
    const values = await remoteConfigSource.getAll();
    dispatchStore({ type: 'SAVE_REMOTE_CONFIG', data: values });
    // Fails when the value is missing or broken, after everything else has been copied.
    const { android, ios } = JSON.parse(values.judge ?? '');
    setJudgeVersions(android, ios);
    copied = true;
  } catch {
    copied = false;
  }
}

/** First load after sign-in. What it fetches is read from the next copy on. */
export async function initRemoteConfig(): Promise<void> {
  await remoteConfigSource.fetch();
  // Reads before the new values become active: they must not change what a running session sees.
  const copying = copyValues();
  const activating = remoteConfigSource.activate().catch(() => false);
  await copying;
  // A fresh install has had none until now, and what a store's reviewer may see depends on them.
  if (!copied && (await activating)) await copyValues();
}

/** Refresh, asked for by the background tick. */
export async function fetchRemoteConfig(): Promise<void> {
  await remoteConfigSource.fetch(0);
  await copyValues();
}

/** A value of the last copy; empty when there is none. */
export const getValueString = (key: string) => getRootStoreState()?.remoteConfig[key] ?? '';
export const getValueInt = (key: string) => Number.parseInt(getValueString(key), 10);

// For the staging developer panel, straight from the service.
export const remoteConfigFetch = (seconds: number) => remoteConfigSource.fetch(seconds);
export const remoteConfigActivate = () => remoteConfigSource.activate();
export const remoteConfigFetchAndActivate = async () => {
  await remoteConfigSource.fetch();
  return remoteConfigSource.activate();
};
export const remoteConfigGet = (key: string) => remoteConfigSource.get(key);
export const remoteConfigGetAll = () => remoteConfigSource.getAll();
