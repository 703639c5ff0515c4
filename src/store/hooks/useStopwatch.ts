import { useState } from 'react';

/** Measures by a clock that nobody can set back. */
export function createStopwatch(ms: number) {
  let deadline = -Infinity;
  return {
    startStopwatch: () => {
      deadline = performance.now() + ms;
    },
    /** True as well when it was never started. */
    isFinishStopwatch: () => performance.now() >= deadline,
  };
}

export function useStopwatch(ms: number) {
  const [stopwatch] = useState(() => createStopwatch(ms));
  return stopwatch;
}
