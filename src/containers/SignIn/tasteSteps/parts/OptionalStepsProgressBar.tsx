/*
 * Shows how far the flow has come by sliding a short indicator along a track.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';

/**
 * One place for each of the five steps. The last is 35 because the track is 50 wide and the
 * indicator 15, so it ends flush with the track.
 */
const positions = [0, 10, 18, 25, 35];
const LAST = 35;

/** `step` counts from 0. */
export function OptionalStepsProgressBar({ step }: { step: number }) {
  const position = positions[step];
  // Starts at the place of the first step shown, so nothing slides on mount. A step without a
  // place starts at the end.
  const x = useSharedValue(unit2x(position ?? LAST));
  useEffect(() => {
    // For a step outside the table the indicator stays where it is.
    if (position !== undefined) x.set(withTiming(unit2x(position)));
  }, [position, x]);
  const move = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  return (
    <View
      role="progressbar"
      aria-label={t('tasteSteps/progress')}
      aria-valuemin={1}
      aria-valuemax={positions.length}
      aria-valuenow={step + 1}
      style={styles.track}
    >
      <Animated.View style={[styles.indicator, move]} />
    </View>
  );
}

const bar = { height: unit2x(4), borderRadius: unit2x(2) };

const styles = StyleSheet.create({
  track: { ...bar, width: unit2x(50), alignSelf: 'center', backgroundColor: color.gray_10 },
  indicator: { ...bar, width: unit2x(15), backgroundColor: color.gray_700 },
});
