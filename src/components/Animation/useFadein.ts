import { useEffect } from 'react';
import { useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

const STAGGER = 50;
/** Rows further down come with the last of these, or a fast scroll would find them blank. */
const STAGGERED_ROWS = 6;

/** The opacity of a row that fades in, a little after the one above it. */
export function useFadein(index: number) {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withDelay(Math.min(index, STAGGERED_ROWS) * STAGGER, withTiming(1, { duration: 300 })));
  }, [index, opacity]);
  return [opacity] as const;
}
