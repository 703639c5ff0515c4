import { useEffect } from 'react';
import {
  Easing,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

/** A spring by tension and friction, as the designers' tool names them. */
export const spring = (tension: number, friction: number) => ({
  stiffness: (tension - 30) * 3.62 + 194,
  damping: (friction - 8) * 3 + 25,
  mass: 1,
});

/** How far outside a step waits, in points. */
const AWAY = 400;

export interface StepPlace {
  isFocused: boolean;
  /** Earlier steps wait at the left, later ones at the right. */
  shouldHideToLeft: boolean;
}

/** Slides a step in when it is its turn, and out to the side where it waits. */
export function useSanpAnimation({ isFocused, shouldHideToLeft }: StepPlace, delay = 0) {
  const x = useSharedValue(AWAY);
  const opacity = useSharedValue(0);
  useEffect(() => {
    const away = shouldHideToLeft ? -AWAY : AWAY;
    x.set(withDelay(delay, withTiming(isFocused ? 0 : away)));
    opacity.set(withDelay(delay, withTiming(isFocused ? 1 : 0)));
  }, [isFocused, shouldHideToLeft, delay, x, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ translateX: x.get() }] }));
}

const SELECT_TIME = 400;

/** A pill turns from grey to white with a border and a tick. */
export function useSelectAnimation(isSelected: boolean) {
  const s = useSharedValue(0);
  useEffect(() => {
    s.set(withTiming(isSelected ? 1 : 0, { duration: SELECT_TIME, easing: Easing.inOut(Easing.cubic) }));
  }, [isSelected, s]);
  return {
    selectButtonAnimationValue: s,
    unselectButtonAnimationValue: useDerivedValue(() => interpolate(s.get(), [0, 0.3, 1], [1, 0, 0])),
    checkIconOpacity: useDerivedValue(() => interpolate(s.get(), [0, 0.9, 1], [0, 0, 1])),
  };
}

/** Points below its place, where the button is out of sight. */
export const BELOW = 100;

/** The button rises calmly when the questions begin; on the later steps it springs in and out. */
export function useAnimationButton() {
  const buttonTranslateYValue = useSharedValue(0);
  const initialButtonTranslateY = useSharedValue(BELOW);
  return {
    buttonTranslateYValue,
    initialButtonTranslateY,
    toggleShowAndHideButton: (offset: number) =>
      buttonTranslateYValue.set(withSpring(offset, spring(600, 30))),
    initialShowUpButton: () => initialButtonTranslateY.set(withTiming(0)),
  };
}
