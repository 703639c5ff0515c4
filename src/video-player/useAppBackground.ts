import { useEffect, useEffectEvent } from 'react';
import { appState } from '@/platform/appState';

/** Runs the callback when the app leaves the foreground. */
export function useAppBackground(callback: () => void) {
  const leave = useEffectEvent(callback);
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state === 'background') leave();
      }),
    [],
  );
}
