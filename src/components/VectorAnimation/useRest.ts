import { useEffect, useEffectEvent } from 'react';
import { useIsShown } from '@/store/hooks/useIsShown';

/** Holds a loop while its screen is hidden, and tells whether it does. A single run goes on to its end. */
export function useRest(isLoop: boolean, player: { pause: () => void; resume: () => void }) {
  const rests = !useIsShown() && isLoop;
  const pause = useEffectEvent(player.pause);
  const resume = useEffectEvent(player.resume);
  useEffect(() => {
    if (!rests) return undefined;
    pause();
    return () => resume();
  }, [rests]);
  return rests;
}
