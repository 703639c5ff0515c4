/*
 * Draws the circle that answers a press, unseen at both ends of its run.
 */
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { unit2x } from '@/theme/scale';

/** A circle that grows behind a pressed button while `feedback` runs from 0 to 1. */
export function Ripple({ feedback }: { feedback: SharedValue<number> }) {
  // The opacity climbs to 0.3 in the first tenth and then falls to 0, while the circle grows to
  // twice its size.
  const grown = useAnimatedStyle(() => ({
    opacity: interpolate(feedback.get(), [0, 0.1, 1], [0, 0.3, 0]),
    transform: [{ scale: 1 + feedback.get() }],
  }));
  return <Animated.View style={[styles.circle, grown]} />;
}

const SIZE = 60;

/**
 * A top of -10 units centres the 60 unit circle on a button 40 units high.
 */
const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    alignSelf: 'center',
    top: unit2x((40 - SIZE) / 2),
    width: unit2x(SIZE),
    height: unit2x(SIZE),
    borderRadius: unit2x(SIZE / 2),
    backgroundColor: '#fff',
    pointerEvents: 'none',
  },
});
