import { useEffect, useEffectEvent, useState } from 'react';

/** Counts down by one each interval. `onEnd` hears only of a count that ran out by itself. */
export function useCountdownTimer<Initial extends number | null = number>(
  intervalMs = 1000,
  initialCount = 0 as Initial,
  onEnd?: (() => void) | null,
) {
  const [count, setCount] = useState<number | Initial>(initialCount);
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    if (count === null || count <= 0) return undefined;
    const timer = setTimeout(() => {
      if (count === 1) end();
      setCount(count - 1);
    }, intervalMs);
    return () => clearTimeout(timer);
  }, [count, intervalMs]);
  return { count, start: (from: number) => setCount(from), stop: () => setCount(0) };
}
