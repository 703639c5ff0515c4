import AsyncStorage from '@react-native-async-storage/async-storage';
import { ActionTypes } from '../actionTypes';
import type { OptionsState } from '../slices/user';

/** Keeps a value on the device. Nobody waits for it to succeed: a full storage costs only the memory of it. */
export async function storeData(key: string, value: unknown): Promise<void> {
  await AsyncStorage.setItem(key, JSON.stringify(value ?? null)).catch(() => undefined);
}

export const storeObject = storeData;

export async function mergeData(key: string, value: object): Promise<void> {
  await AsyncStorage.mergeItem(key, JSON.stringify(value)).catch(() => undefined);
}

/** The value under a key: null when there is none, undefined when it can't be read. */
export async function retriveData<Value>(key: string): Promise<Value | null | undefined> {
  try {
    const text = await AsyncStorage.getItem(key);
    return text ? JSON.parse(text) : null;
  } catch {
    return undefined;
  }
}

export const removeData = (key: string): Promise<void> => AsyncStorage.removeItem(key);

/** True the first time it is asked about a key, on this device. */
export async function checkFirstFlag(key: string): Promise<boolean> {
  if ((await retriveData(key)) !== null) return false;
  await storeData(key, 'did');
  return true;
}

export type SignInType = 'kakao' | 'facebook' | 'google' | 'apple' | 'email';

export const SIGN_IN_KEY = 'AUTH_RESULT';
/** The code lists of the last visit. */
export const CODES_KEY = 'codeLists';

/** Remembers how the person signed in, for the next time. */
export const clearWithSignIn = (type: SignInType = 'email') => storeData(SIGN_IN_KEY, type);

interface OptionsStore {
  dispatch(action: { type: typeof ActionTypes.SAVE_OPTIONS; data: OptionsState }): unknown;
}

/** Hands the options of the last run to the store. */
export async function loadlocalData(store: OptionsStore): Promise<void> {
  const stored = await retriveData<OptionsState>('options');
  const data: OptionsState = {
    on_video_tooltip_new: 'ready1',
    on_product_tooltip_new: true,
    ...(stored ?? { likeCosmetics: 0, showReviewDate: '' }),
  };
  store.dispatch({ type: ActionTypes.SAVE_OPTIONS, data });
}

export function clearAllData(): void {
  void AsyncStorage.getAllKeys()
    .then((keys) => AsyncStorage.multiRemove(keys))
    .catch(() => undefined);
}

/** Reads everything once, so that a debugger can show it. */
export function logStoredData(): void {
  void AsyncStorage.getAllKeys()
    .then((keys) => AsyncStorage.multiGet(keys))
    .catch(() => undefined);
}
