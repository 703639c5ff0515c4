import { useEffect, useEffectEvent, useState } from 'react';
import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface AppearanceProps {
  isVisible?: boolean;
  /** Plays the first display too, from the opposite state. */
  initialPlay?: boolean;
  /** Milliseconds. */
  duration?: number;
  onCompleteAnimation?: (isVisible: boolean) => void;
}

/** Runs from 0, hidden, to 1, shown, and back. `isGone` tells that a way out has ended. */
export function useAppearance({
  isVisible = true,
  initialPlay = false,
  duration = 300,
  onCompleteAnimation,
}: AppearanceProps) {
  const startsShown = isVisible !== initialPlay;
  const progress = useSharedValue(startsShown ? 1 : 0);
  const [isGone, setGone] = useState(!startsShown);
  if (isVisible && isGone) setGone(false);

  const complete = useEffectEvent((shown: boolean) => {
    setGone(!shown);
    onCompleteAnimation?.(shown);
  });
  const run = useEffectEvent((shown: boolean) => {
    const onEnd = () => complete(shown);
    progress.set(
      withTiming(shown ? 1 : 0, { duration }, (finished) => {
        if (finished) scheduleOnRN(onEnd);
      }),
    );
  });
  useEffect(() => {
    run(isVisible);
    return () => cancelAnimation(progress);
  }, [isVisible, progress]);

  return { progress, isGone };
}
