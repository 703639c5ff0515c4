import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs when the screen first shows and each time it comes back; what it returns, when it is covered. */
export function useOnFocus(effect: () => (() => void) | void) {
  const isFocused = useIsFocused();
  const run = useEffectEvent(effect);
  useEffect(() => (isFocused ? run() : undefined), [isFocused]);
}
