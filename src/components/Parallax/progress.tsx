/*
 * Draws how far someone has come, as a bar or as a pill with two numbers. The bar's width lives in
 * a shared value that callers move through a handle, so an animation runs without rendering React
 * again. The paged bar wraps the plain one and only translates a page's index into a ratio.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { color, font, unit2x } from '@/theme';

interface ProgressHandle {
  /** 0 is an empty bar, 1 a full one. */
  setRatio: (toValue: number) => void;
}

interface BarProps {
  duration?: number;
  foregroundColor?: string;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  progressBarStyle?: StyleProp<ViewStyle>;
}

export function AnimatedProgress({
  ref,
  duration = 300,
  initialRatio = 0,
  foregroundColor = color.white,
  backgroundColor = color.gray_150,
  containerStyle,
  progressBarStyle,
}: BarProps & { ref?: Ref<ProgressHandle>; initialRatio?: number }) {
  // The initial ratio counts on the first render only; later moves go through `setRatio`.
  const ratio = useSharedValue(initialRatio);
  useImperativeHandle(ref, () => ({ setRatio: (toValue) => ratio.set(withTiming(toValue, { duration })) }));
  // The clamp keeps the width within the track: a ratio of 1.2 still gives 100%. This style comes
  // last in the list below, so `progressBarStyle` can't override the width.
  const filled = useAnimatedStyle(() => ({ width: `${clamp(ratio.get(), 0, 1) * 100}%` }));
  return (
    <View style={[styles.track, { backgroundColor }, containerStyle]}>
      <Animated.View style={[styles.bar, { backgroundColor: foregroundColor }, progressBarStyle, filled]} />
    </View>
  );
}

export interface SnapProgressHandle {
  /** Pages count from 0. */
  set: (index: number) => void;
}

/** A bar that the last of `max` pages fills. */
export function SnapProgress({
  ref,
  max,
  ...props
}: BarProps & { ref?: Ref<SnapProgressHandle>; max: number }) {
  const bar = useRef<ProgressHandle>(null);
  // With five pages, index 0 fills a fifth of the bar and index 4 all of it.
  useImperativeHandle(ref, () => ({ set: (index) => bar.current?.setRatio((index + 1) / max) }));
  // The same ratio that `set(0)` would give, so the first page counts before anyone calls the
  // handle.
  return <AnimatedProgress {...props} ref={bar} initialRatio={1 / max} />;
}

/** "2/5"; pages count from 1. */
export const Progress = ({ current, max }: { current: number; max: number }) => (
  <View style={styles.pill}>
    <Text style={styles.pages}>{`${current}/${max}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  track: { width: unit2x(50), height: unit2x(2), overflow: 'hidden' },
  bar: { height: '100%' },
  pill: {
    height: unit2x(18),
    paddingHorizontal: unit2x(7),
    borderRadius: unit2x(9),
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  pages: { ...font.baseM24, color: color.white },
});
