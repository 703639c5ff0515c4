import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { AdTracking } from '../AdTracking';
import type { Slide } from './slides';

/** Counts one view each time a strip comes on screen, for the slide that it shows then. */
export function useViewCount(location: string) {
  const onScreen = useRef<Slide['id']>(undefined);

  // Whoever comes back to the screen sees it anew.
  useFocusEffect(
    useCallback(
      () => () => {
        onScreen.current = undefined;
      },
      [],
    ),
  );

  return useCallback(
    ({ id }: Slide, isOnScreen: boolean) => {
      if (isOnScreen && onScreen.current === undefined) {
        onScreen.current = id;
        AdTracking.startTracking([{ adId: id, location }]);
      } else if (!isOnScreen && onScreen.current === id) onScreen.current = undefined;
    },
    [location],
  );
}
