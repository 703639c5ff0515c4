import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from './state';

/** For what stays open for days, as the tabs do: runs when the app has found that another day began. */
export function useNewDay(begin: () => void) {
  const today = useAppSelector(({ status }) => status.dayCheck);
  const known = useRef(today);
  const run = useEffectEvent(begin);
  useEffect(() => {
    if (known.current === today) return;
    known.current = today;
    run();
  }, [today]);
}
