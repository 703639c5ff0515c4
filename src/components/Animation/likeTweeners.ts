/*
 * Defines the fades and springs of the like marks and hands them to useTweener, which owns the
 * values and stops a running animation before the next. The hooks expose them as plain functions
 * to call.
 */
import { Animated, Easing } from 'react-native';
import { useTweener, type TweenValues } from './useTweener';

const easing = Easing.bezier(0.65, 0, 0.35, 1);
const useNativeDriver = false;

const fade = (opacity: Animated.Value, toValue: number) =>
  Animated.timing(opacity, { toValue, duration: 100, easing, useNativeDriver });
const pop = (scale: Animated.Value, speed: number) =>
  Animated.spring(scale, { toValue: 1, bounciness: 16, speed, useNativeDriver });

const likeAnimations = {
  show: {
    // After a hide the scale is 0, so the fade runs unseen and the picture appears with the
    // spring.
    create: ({ opacity, scale }: TweenValues) => Animated.sequence([fade(opacity, 1), pop(scale, 24)]),
  },
  hide: {
    // The scale drops to 0 only once the fade is over; without that step the next show would have
    // nothing to spring from.
    create: ({ opacity, scale }: TweenValues) =>
      Animated.sequence([
        fade(opacity, 0),
        Animated.timing(scale, { toValue: 0, duration: 0, useNativeDriver }),
      ]),
  },
};

/** One picture of a like button: it pops up, or fades away. */
export function useLikeTweener(visible: boolean, delay?: number) {
  const { getStyle, play } = useTweener(visible, likeAnimations, delay);
  return { getStyle, playShow: () => play('show'), playHide: () => play('hide') };
}

const fullScreenAnimations = {
  show: {
    initialValues: { scale: 0, opacity: 1 },
    // The spring and the wait start together: full opacity for 600 ms, then a 400 ms fade, gone
    // after 1000 ms.
    create: ({ opacity, scale }: TweenValues) =>
      Animated.parallel([
        pop(scale, 4),
        Animated.timing(opacity, { toValue: 0, duration: 400, delay: 600, easing, useNativeDriver }),
      ]),
  },
};

/** The large heart that pops over a picture when it is liked. */
export function useFullScreenLikeTween() {
  const { getStyle, play } = useTweener(false, fullScreenAnimations);
  return { getStyle, playShow: () => play('show') };
}
