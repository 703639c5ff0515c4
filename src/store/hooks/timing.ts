import { useEffect, useEffectEvent, useState } from 'react';

/** Runs once the condition has held for so many milliseconds. The wait starts anew each time it turns true. */
export function useAfter(milliseconds: number, action: () => void, isWaiting = true) {
  const run = useEffectEvent(action);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => run(), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, isWaiting]);
}

/** Runs once, with what the first drawing knew. */
export function useOnMount(action: () => void) {
  const run = useEffectEvent(action);
  useEffect(() => {
    run();
  }, []);
}

/** False for a screen's first frame: a page that is known already comes after it, and doesn't hold up the press. */
export function useIsDrawn() {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setDrawn(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDrawn;
}
