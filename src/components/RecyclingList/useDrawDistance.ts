import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useIsShown } from '@/store/hooks/useIsShown';
import { unit2x } from '@/theme';

const SCREEN = unit2x(780);
const STEP = SCREEN / 2;
/** Milliseconds between two steps, in which a press gets its turn. */
const PAUSE = 80;
/** The list keeps twice its distance alive, and on a phone each of those rows holds views and decoded pictures. */
const MOST_SCREENS = Platform.OS === 'web' ? Infinity : 2;

/**
 * How far from the visible rows a list draws. A hard push moves on by about a screen before the next rows are
 * drawn. A list that wants more gets there in steps, after its first rows show.
 */
export function useDrawDistance(screens: number | undefined, hasRows: boolean) {
  const [reached, setReached] = useState(screens ? STEP : SCREEN);
  const grows = useIsShown() && hasRows && reached < Math.min(screens ?? 1, MOST_SCREENS) * SCREEN;
  useEffect(() => {
    if (!grows) return undefined;
    const timer = setTimeout(() => setReached(reached + STEP), PAUSE);
    return () => clearTimeout(timer);
  }, [grows, reached]);
  return reached;
}
