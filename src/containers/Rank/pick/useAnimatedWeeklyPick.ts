/*
 * Moves an example strip sideways through one shared value that the effect writes and the animated
 * style reads. A swing that ends by itself is stored through the tutorial context, from where the
 * answer comes back as `isShowMotionExample`. Leaving early cancels the swing and puts the strip
 * back at 0.
 */
import { use, useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { unit2x } from '@/theme';
import { RankTutorialContext } from '../firstVisit/useRankStorage';

const timing = { duration: 350, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };
const LEGS = 4;

/** Swings a strip to its side and back, twice, to show that it can be pushed. Each phone sees it once. */
export function useAnimatedWeeklyPick(isExample: boolean) {
  const { isShowMotionExample, isShowTutorial, handleRankStorage } = use(RankTutorialContext);
  const isDue = isExample && Boolean(isShowTutorial) && !isShowMotionExample;
  const moved = useSharedValue(0);

  useEffect(() => {
    if (!isDue) return undefined;
    const remember = () => handleRankStorage({ isShowMotionExample: true });
    // Out and back are two legs, so an even `LEGS` ends at 0 again. A cancelled swing has
    // `isFinished` false and isn't remembered.
    const swing = withRepeat(withTiming(unit2x(-20), timing), LEGS, true, (isFinished) => {
      if (isFinished) scheduleOnRN(remember);
    });
    moved.set(withDelay(800, swing));
    return () => {
      cancelAnimation(moved);
      moved.set(0);
    };
  }, [isDue, handleRankStorage, moved]);

  return { animatedStyles: useAnimatedStyle(() => ({ transform: [{ translateX: moved.get() }] })) };
}
