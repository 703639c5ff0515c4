import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { unit2x } from '@/theme';
import { InViewPort } from './InViewPort';
import { CountViewForAd } from './marks';
import { AdTracking, type AdReport } from './tracker';

/** Gives what takes a watcher's reports: `onSeen` runs when something comes into view, also after a return to the screen. */
export function useSeen(onSeen: () => void) {
  const wasVisible = useRef(false);
  useFocusEffect(
    useCallback(
      () => () => {
        wasVisible.current = false;
      },
      [],
    ),
  );
  return (vertical: boolean, horizontal: boolean) => {
    const isVisible = vertical && horizontal;
    if (isVisible && !wasVisible.current) onSeen();
    wasVisible.current = isVisible;
  };
}

interface AdWatcherProps {
  adId: AdReport['adId'] | undefined;
  location: string;
  /** Takes the reports, where several advertisements count together. */
  onChange?: ReturnType<typeof useSeen>;
  style?: StyleProp<ViewStyle>;
  /** Without any, the watcher is a line of no height. */
  children?: ReactNode;
}

/** Counts a view of an advertisement each time it comes into the window. */
export function AdWatcher({ adId = 0, location, onChange, style, children }: AdWatcherProps) {
  const count = useSeen(() => AdTracking.startTracking([{ adId, location }]));
  return (
    <InViewPort navigation={useNavigation()} onChange={onChange ?? count} style={style}>
      {children}
      <CountViewForAd id={adId} location={location} topPosition={unit2x(-10)} />
    </InViewPort>
  );
}

export const countAdClick = (adId: AdReport['adId'] | undefined, location: string) =>
  AdTracking.startTracking([{ adId: adId ?? 0, location }], true);
