import { useCallback, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** A finger that moved further was turning the page, in points. */
const STILL = 10;

/** For what lies on a page that fingers turn: makes press handlers that hear only of fingers that stood still. */
export function useStillPress() {
  const startedAt = useRef(0);
  return useCallback(
    (onPress: () => void) => ({
      onPressIn: ({ nativeEvent }: GestureResponderEvent) => {
        startedAt.current = nativeEvent.pageX;
      },
      onPress: ({ nativeEvent }: GestureResponderEvent) => {
        if (Math.abs(nativeEvent.pageX - startedAt.current) <= STILL) onPress();
      },
    }),
    [],
  );
}
