import { useEffect, useState } from 'react';
import { followScreenReader } from '@/platform/focus';
import { useEvery } from '@/store/hooks/useEvery';

/**
 * Turns a slide after each rest of `interval`, but not under somebody who listens to it. The library's own timer starts
 * over whenever it is drawn.
 */
export function useAutoplay(interval: number | undefined, turn: () => void) {
  const turnsByItself = Boolean(interval);
  const [isHeld, setHeld] = useState(false);
  const [isReadOut, setReadOut] = useState(false);
  useEffect(() => (turnsByItself ? followScreenReader(setReadOut) : undefined), [turnsByItself]);
  useEvery(interval ?? 0, turn, turnsByItself && !isHeld && !isReadOut);

  return { hold: () => setHeld(turnsByItself), goOn: () => setHeld(false) };
}
