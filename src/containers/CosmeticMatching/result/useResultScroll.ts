import { useRef, useState } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { windowH } from '@/theme';
import { getMaxViewHeight } from './analysis';

/** The bars rise when about all of the histogram has come into the window. */
const STANDARD_HEIGHT = windowH() / 2;

/** What scrolling does to a result: it hides the title bar, and once it raises the histogram. */
export function useResultScroll() {
  const [startAnimation, setStartAnimation] = useState(false);
  const heights = useRef<(number | undefined)[]>([undefined, undefined, undefined]);
  const maxHeight = useSharedValue(Infinity);
  const onlyOneCheck = useSharedValue(true);
  const currentHeight = useSharedValue(0);
  const isHeaderShown = useSharedValue(true);

  function resultHeaderAnimation(y: number) {
    'worklet';
    isHeaderShown.set(y <= 0 || y < currentHeight.get());
    currentHeight.set(y);
  }

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    if (onlyOneCheck.get() && y > maxHeight.get() - STANDARD_HEIGHT) {
      onlyOneCheck.set(false);
      scheduleOnRN(setStartAnimation, true);
    }
    resultHeaderAnimation(y);
  });

  /** The blocks are the score panel, what stands above the histogram, and the histogram. */
  function handleRegisterViewHeight(index: number, height: number) {
    heights.current[index] = height;
    maxHeight.set(getMaxViewHeight(heights.current));
  }

  return { onScroll, isHeaderShown, startAnimation, handleRegisterViewHeight };
}
