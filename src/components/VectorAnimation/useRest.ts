import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Holds a loop while its screen is hidden, and tells whether it does. A single run goes on to its end. */
export function useRest(isLoop: boolean, player: { pause: () => void; resume: () => void }) {
  const rests = !useIsFocused() && isLoop;
  const pause = useEffectEvent(player.pause);
  const resume = useEffectEvent(player.resume);
  useEffect(() => {
    if (!rests) return undefined;
    pause();
    return () => resume();
  }, [rests]);
  return rests;
}
