import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type DerivedValue } from 'react-native-reanimated';

/** Where a page stands: 0 while it waits at the right, 1 while it shows, 2 once it has left. */
export type NormalizedScroll = Pick<DerivedValue<number>, 'get'>;

interface FollowAnimatorProps {
  normalizedAnimation?: NormalizedScroll;
  /** How far to the right the content starts. */
  max: number;
  children: ReactNode;
}

/** Lets a caption run after its page, and shows it for the last part of the way. */
export function FollowAnimator({ normalizedAnimation, max, children }: FollowAnimatorProps) {
  const following = useAnimatedStyle(() => {
    const place = normalizedAnimation?.get() ?? 1;
    return {
      opacity: interpolate(place, [0, 0.7, 1], [0, 0, 1], 'clamp'),
      transform: [{ translateX: interpolate(place, [0, 1], [max, 0], 'clamp') }],
    };
  });
  return normalizedAnimation ? <Animated.View style={following}>{children}</Animated.View> : children;
}

/** Keeps a white caption readable. */
export const Cover = () => (
  <LinearGradient colors={['#00000000', '#00000026']} style={StyleSheet.absoluteFill} />
);
