/*
 * Fades its children in while they move up to their place, by two animated values that run in
 * parallel after a shared delay.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { unit2x } from '@/theme';

/** Lets a writer's first page rise into view, once the screen has slid in. */
export function Entrance({ children }: { children: ReactNode }) {
  // The lazy initial state creates the values once, so a new render does not restart them.
  const [[opacity, move]] = useState(() => [new Animated.Value(0), new Animated.Value(0)] as const);
  useEffect(() => {
    // With the 820 ms delay the fade ends at 1620 ms and the movement at 1820 ms. The native
    // driver is left out on the web.
    const rise = (value: Animated.Value, duration: number) =>
      Animated.timing(value, {
        toValue: 1,
        delay: 820,
        duration,
        easing: Easing.inOut(Easing.cubic),
        useNativeDriver: Platform.OS !== 'web',
      });
    const startIntroduction = Animated.parallel([rise(opacity, 800), rise(move, 1000)]);
    startIntroduction.start();
    // Stops both animations if the page goes away early.
    return () => startIntroduction.stop();
  }, [opacity, move]);
  const translateY = move.interpolate({ inputRange: [0, 1], outputRange: [unit2x(20), 0] });
  return (
    <Animated.View style={[styles.entrance, { opacity, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  entrance: { gap: unit2x(20) },
});
