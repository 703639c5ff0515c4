/*
 * Turns a stream of picture quality readings into one analysis. A good reading passed to check
 * starts the countdown, and at its end the stored reading decides whether analyze is called or the
 * warning goes up. An upright screen and isHeld being false are needed at both moments.
 */
import { useEffect, useState } from 'react';
import { orientation } from '@/platform/orientation';
import { useAfter } from '@/store/hooks/timing';
import { useCountdownTimer } from '@/store/hooks/useCountdownTimer';
import type { Qualities } from './SkincareView';

const isAllGood = ({ light, area, angle }: Qualities) => light && area && angle;

function useIsUpright() {
  const [isUpright, setUpright] = useState(true);
  useEffect(() => {
    const follow = (name: string) => setUpright(name === 'PORTRAIT');
    // A failed read is swallowed, so the screen counts as upright until a change is reported.
    orientation.current().then(follow, () => {});
    return orientation.onChange(follow);
  }, []);
  return isUpright;
}

/** Counts down once the picture is good, and analyses if it still is at the end. */
export function useCapture(isHeld: boolean, analyze: () => void) {
  const isUpright = useIsUpright();
  const [state, setState] = useState<'idle' | 'countdown' | 'analyze'>('idle');
  const [qualities, setQualities] = useState<Qualities>({ light: false, area: false, angle: false });
  const [picture, setPicture] = useState<string>();
  const [isWarning, setWarning] = useState(false);
  useAfter(2000, () => setWarning(false), isWarning);
  const mayRun = isUpright && !isHeld;

  // Once an analysis has begun, only this brings the state back to idle, so the caller needs it to
  // allow another try.
  function fail() {
    setWarning(true);
    setPicture(undefined);
    setState('idle');
  }

  const { count, start } = useCountdownTimer(1000, 0, () => {
    if (!mayRun) setState('idle');
    else if (isAllGood(qualities)) {
      setState('analyze');
      analyze();
    } else fail();
  });

  function check(seen: Qualities) {
    setQualities(seen);
    // Readings are stored during a countdown too, but only an idle state may start one.
    if (state !== 'idle' || !mayRun || !isAllGood(seen)) return;
    setState('countdown');
    start(3);
  }

  return {
    state,
    count,
    isWarning,
    picture,
    setPicture,
    qualities: { ...qualities, area: qualities.area && isUpright },
    check,
    fail,
  };
}
