import { useCallback, useEffect, useRef } from 'react';
import { debounceShortTime } from '../utils/debounce';

/** A press handler that ignores further presses for a moment, so that fast fingers act once. */
export function useDebouncedPress<Args extends unknown[]>(
  onPress: ((...args: Args) => void) | undefined,
  wait = debounceShortTime(),
) {
  const latest = useRef(onPress);
  useEffect(() => {
    latest.current = onPress;
  });
  const openAgain = useRef(0);
  return useCallback(
    (...args: Args) => {
      // A clock that is set back would keep the button shut.
      const now = performance.now();
      if (now < openAgain.current) return;
      openAgain.current = now + wait;
      latest.current?.(...args);
    },
    [wait],
  );
}
