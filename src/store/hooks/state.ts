/*
 * Gives components typed access to parts of the store. The hooks read through `useAppSelector`, so
 * a component is drawn again when the part it selects changes.
 */
import { useSelector } from 'react-redux';
import { dispatchStore } from '../rootStore';
import type { RootState } from '../state';
import { safeJsonParse } from '../utils/parse';

export const useAppSelector: <Value>(
  select: (state: RootState) => Value,
  isEqual?: (a: Value, b: Value) => boolean,
) => Value = useSelector;

export const useAchievements = () => useAppSelector((state) => state.achievements);

/**
 * Made once outside the hook, so its identity stays the same from one render to the next.
 */
const clearStorageDone = () => void dispatchStore({ type: 'SYSTEM_SET_DONE_ACHIEVEMENTS', data: [] });

/** The achievements completed on this device, and what forgets them. */
export const useAchievementsDone = () =>
  [useAppSelector((state) => state.done.achievements), clearStorageDone] as const;

/**
 * Selects a boolean, so other achievements being completed don't redraw the component.
 */
export const useSpecialAchievementsDone = (id: number) =>
  useAppSelector((state) => state.done.achievements.includes(id));

export const useMissions = () => useAppSelector((state) => state.mission);

export const useUser = () => [useAppSelector((state) => state.user)] as const;

export const useRemoteConfig = () => useAppSelector((state) => state.remoteConfig);

/**
 * The text is parsed during each render, with an empty object as the fallback.
 */
export const useSuggestRemoteConfig = () =>
  safeJsonParse<Record<string, unknown>>(useRemoteConfig().suggest, {});
