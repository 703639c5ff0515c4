import { useEffect, useState } from 'react';

function createTimer() {
  let running: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(running);
  return {
    stop,
    /** Takes the place of what it was waiting for. */
    start(delay: number, then: () => void) {
      stop();
      running = setTimeout(then, delay);
    },
  };
}

/** A timer that ends with its component. */
export function useTimer() {
  const [timer] = useState(createTimer);
  useEffect(() => timer.stop, [timer]);
  return timer;
}
