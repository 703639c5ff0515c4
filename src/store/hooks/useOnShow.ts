import { useEffect, useEffectEvent } from 'react';
import { useIsReadable } from './useIsShown';

/**
 * For what is read in its own way: runs whenever the screen shows, and with each new `question`, but not while that is
 * false. What it returns runs when the screen is hidden.
 */
export function useOnShow(effect: () => (() => void) | void, question: unknown = true) {
  const isReadable = useIsReadable();
  const run = useEffectEvent(effect);
  useEffect(() => (isReadable && question !== false ? run() : undefined), [isReadable, question]);
}
