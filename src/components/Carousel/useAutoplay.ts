import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';

/** Turns a slide after each rest of `interval`. The library's own timer starts over whenever it is drawn. */
export function useAutoplay(interval: number | undefined, turn: () => void) {
  const navigation = use(NavigationContext);
  const [isHeld, setHeld] = useState(false);
  const onTime = useEffectEvent(() => {
    if (navigation?.isFocused() ?? true) turn();
  });
  useEffect(() => {
    if (!interval || isHeld) return undefined;
    const timer = setInterval(() => onTime(), interval);
    return () => clearInterval(timer);
  }, [interval, isHeld]);

  return { hold: () => setHeld(Boolean(interval)), goOn: () => setHeld(false) };
}
