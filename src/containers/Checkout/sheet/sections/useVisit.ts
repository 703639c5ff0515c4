/*
 * A ref remembers that the screen was left: it swallows further calls until the return, and keeps
 * the effect from taking the first showing for one.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Leaves for another screen, once until this one shows again. */
export function useVisit(onReturn?: () => void) {
  const isAway = useRef(false);
  const isFocused = useIsFocused();
  const returned = useEffectEvent(() => onReturn?.());
  useEffect(() => {
    if (!isFocused || !isAway.current) return;
    isAway.current = false;
    returned();
  }, [isFocused]);

  return (open: () => void) => {
    if (isAway.current) return;
    isAway.current = true;
    open();
  };
}
