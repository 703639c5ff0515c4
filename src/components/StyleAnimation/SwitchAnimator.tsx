/*
 * Fades and scales between an "on" and an "off" look by one shared value that runs from 0 to 1. A
 * change of `isOn` starts the run, and so do the ref's two methods, without a render. The whole
 * takes no touches, so presses are left to what lies around it.
 */
import { useImperativeHandle, useLayoutEffect, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

interface SwitchAnimatorProps {
  ref?: Ref<{ turnOn: () => void; turnOff: () => void }>;
  isOn: boolean;
  /** Draws both looks, in place of the two components. */
  render?: (isOn: boolean) => ReactNode;
  switchOnComponent?: ReactNode;
  switchOffComponent?: ReactNode;
}

const towards = (isOn: boolean) =>
  withTiming(Number(isOn), { duration: 400, easing: Easing.inOut(Easing.cubic) });

/** Two looks of one control: the one shrinks away while the other grows. */
export function SwitchAnimator({
  ref,
  isOn,
  render,
  switchOnComponent,
  switchOffComponent,
}: SwitchAnimatorProps) {
  const value = useSharedValue(0);
  // The value starts at 0, so a control that mounts with `isOn` true plays the change from off to
  // on once.
  useLayoutEffect(() => value.set(towards(isOn)), [isOn, value]);
  // These move the look alone. `isOn` stays as it is, and the effect above steps in only when that
  // prop changes.
  useImperativeHandle(ref, () => ({
    turnOn: () => value.set(towards(true)),
    turnOff: () => value.set(towards(false)),
  }));

  const on = useAnimatedStyle(() => ({ opacity: value.get(), transform: [{ scale: value.get() }] }));
  const off = useAnimatedStyle(() => {
    // The old look is gone early: at 0.15 it is at half its size, and from 0.3 on it is at 0,
    // while the other has grown only to 0.3.
    const left = interpolate(value.get(), [0, 0.3, 1], [1, 0, 0]);
    return { opacity: left, transform: [{ scale: left }] };
  });

  return (
    <View style={styles.untouchable}>
      <Animated.View aria-hidden style={on}>
        {render ? render(true) : switchOnComponent}
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, off]}>
        {render ? render(false) : switchOffComponent}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
