import { useCountdownTimer } from './useCountdownTimer';

/** A countdown that shows its full count until it is started, and starts from the top each time. */
export function useTimer(startCount: number, intervalMs = 1000) {
  const { count, start } = useCountdownTimer(intervalMs, null);
  return [count ?? startCount, () => start(startCount)] as const;
}
