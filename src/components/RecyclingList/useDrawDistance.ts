import { useEffect, useState } from 'react';
import { unit2x } from '@/theme';
import { useIsShown } from '../screens/shown';

/** A hard push moves on by about a screen before the next rows are drawn. */
const NEAR = unit2x(780);
/** More than a page of rows, so that a new page is drawn as the list grows by it. */
const FAR = 4 * NEAR;
const STEP = NEAR / 2;
/** Milliseconds between two steps, in which a press gets its turn. */
const PAUSE = 80;

/** How far from the visible rows a list draws. Where that is far, it gets there in steps, after its first rows show. */
export function useDrawDistance(isFar: boolean, hasRows: boolean) {
  const [reached, setReached] = useState(STEP);
  const grows = useIsShown() && isFar && hasRows;
  useEffect(() => {
    if (!grows || reached >= FAR) return undefined;
    const timer = setTimeout(() => setReached(reached + STEP), PAUSE);
    return () => clearTimeout(timer);
  }, [grows, reached]);
  return isFar ? reached : NEAR;
}
