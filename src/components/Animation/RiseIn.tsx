import { useEffect, useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { unit2x } from '@/theme';

const RISE = unit2x(25);
/** Rows further down wait no longer, or a fast scroll would find them blank. */
const LONGEST_DELAY = 900;

interface RiseInProps {
  /** Milliseconds, both. */
  duration: number;
  delay: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades in while it rises, once: a recycled row that gets another place doesn't enter again. */
export function RiseIn({ duration, delay, style, children }: RiseInProps) {
  const [entrance] = useState({ duration, delay: Math.min(delay, LONGEST_DELAY) });
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(entrance.delay, withTiming(1, { duration: entrance.duration })));
  }, [entrance, progress]);
  const rising = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * RISE }],
  }));
  return <Animated.View style={[style, rising]}>{children}</Animated.View>;
}
