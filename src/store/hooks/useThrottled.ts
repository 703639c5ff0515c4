import { useEffect, useRef, useState } from 'react';
import { throttle } from '../utils/throttle';

/** One throttle for the life of a component. A call that still waits goes with it. */
export function useThrottled<Args extends unknown[]>(action: (...args: Args) => void, wait: number) {
  const latest = useRef(action);
  useEffect(() => {
    latest.current = action;
  });
  // oxlint-disable-next-line react/refs -- read when it is called, not while drawing
  const [throttled] = useState(() => throttle((...args: Args) => latest.current(...args), wait));
  useEffect(() => throttled.cancel, [throttled]);
  return throttled;
}
