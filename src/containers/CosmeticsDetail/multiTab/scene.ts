/*
 * Defines what a tab's scene shares with its page: a handle for scrolling to the top, the scroll
 * callback, and a hook that reports the busy state upwards.
 */
import { useEffect, useEffectEvent, type Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type SceneHandle = { scrollToTop: () => void };

export interface SceneProps {
  ref?: Ref<SceneHandle>;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

export function useBusyReport(isBusy: boolean, onChangeBusy: (isBusy: boolean) => void) {
  // Calls the newest callback without making it a dependency, so a new function on each render of
  // the parent does not report again.
  const report = useEffectEvent(onChangeBusy);
  useEffect(() => report(isBusy), [isBusy]);
}
