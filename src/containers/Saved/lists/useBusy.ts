import { useState } from 'react';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';

/** Runs one change at a time, and tells whether one runs. */
export function useBusy() {
  const [isBusy, setBusy] = useState(false);
  const whileBusy = useSingleRunCallback((change: () => Promise<void>) => {
    setBusy(true);
    return change().finally(() => setBusy(false));
  });
  return [isBusy, (change: () => Promise<void>) => void whileBusy(change)] as const;
}
