import { useState } from 'react';
import { useEvery } from '@/store/hooks/useEvery';

/** Turns a slide after each rest of `interval`. The library's own timer starts over whenever it is drawn. */
export function useAutoplay(interval: number | undefined, turn: () => void) {
  const [isHeld, setHeld] = useState(false);
  useEvery(interval ?? 0, turn, Boolean(interval) && !isHeld);

  return { hold: () => setHeld(Boolean(interval)), goOn: () => setHeld(false) };
}
