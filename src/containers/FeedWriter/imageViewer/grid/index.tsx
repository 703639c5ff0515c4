/*
 * Draws two lines across and two down over the box that its style describes, and fades them in and
 * out on command. The parent calls `show` and `hide` through the ref, and the fade runs on a
 * shared value without a render.
 */
import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { ImperativeAnimator } from '@/components/Animation';
import { color, unit2x } from '@/theme';

/**
 * Serves as `top` for the lines across and as `left` for those down.
 */
const thirds = ['33.33%', '66.67%'] as const;

/** Guide lines that divide their box in thirds. Hidden at first. */
export function Grid({ ref, style, ...props }: ViewProps & { ref: Ref<ImperativeAnimator> }) {
  const opacity = useSharedValue(0);
  const faded = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useImperativeHandle(ref, () => {
    // A fade starts from the current opacity, so a `hide` that cuts a `show` short doesn't jump.
    const fadeTo = (value: number) =>
      opacity.set(withTiming(value, { duration: 250, easing: Easing.out(Easing.cubic) }));
    return { show: () => fadeTo(1), hide: () => fadeTo(0) };
  });
  return (
    <Animated.View {...props} style={[style, faded]}>
      {thirds.map((top) => (
        <View key={top} style={[styles.across, { top }]} />
      ))}
      {thirds.map((left) => (
        <View key={left} style={[styles.down, { left }]} />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  across: { position: 'absolute', left: 0, right: 0, height: unit2x(0.5), backgroundColor: color.white },
  down: { position: 'absolute', top: 0, bottom: 0, width: unit2x(0.5), backgroundColor: color.white },
});
