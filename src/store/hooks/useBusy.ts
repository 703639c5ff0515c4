import { useState } from 'react';
import { useSingleRunCallback } from './useSingleRun';

/** Lets one run of an action through at a time, and tells whether one runs. */
export function useBusyCallback<Args extends unknown[], Result>(action: (...args: Args) => Promise<Result>) {
  const [isBusy, setBusy] = useState(false);
  const run = useSingleRunCallback((...args: Args) => {
    setBusy(true);
    return action(...args).finally(() => setBusy(false));
  });
  return [isBusy, run] as const;
}

/** The same for several changes, of which only one may run. */
export function useBusy() {
  const [isBusy, run] = useBusyCallback((change: () => Promise<void>) => change());
  return [isBusy, (change: () => Promise<void>) => void run(change)] as const;
}
