/*
 * Adapts expo-screen-orientation to the two orientation names of the contract, for reads, locks
 * and change events alike.
 */
import * as Screen from 'expo-screen-orientation';
import type { Orientation, OrientationName } from './contract';

/**
 * Upside-down portrait and an unknown orientation also count as PORTRAIT.
 */
const named = (orientation: Screen.Orientation): OrientationName =>
  orientation === Screen.Orientation.LANDSCAPE_LEFT || orientation === Screen.Orientation.LANDSCAPE_RIGHT
    ? 'LANDSCAPE'
    : 'PORTRAIT';

/**
 * Swallows a rejected lock or unlock, which the contract promises never to pass on.
 */
const ignore = () => {};

export const orientation: Orientation = {
  current: async () => named(await Screen.getOrientationAsync()),
  lock: (to) =>
    Screen.lockAsync(
      to === 'PORTRAIT' ? Screen.OrientationLock.PORTRAIT_UP : Screen.OrientationLock.LANDSCAPE,
    ).catch(ignore),
  unlock: () => Screen.unlockAsync().catch(ignore),
  onChange(listener) {
    const subscription = Screen.addOrientationChangeListener(({ orientationInfo }) =>
      listener(named(orientationInfo.orientation)),
    );
    return () => subscription.remove();
  },
};
