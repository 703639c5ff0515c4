/*
 * Shows one page of a wide strip through a window that clips the rest. The index drives a shared
 * offset and the offset drives the strip's transform, while every page stays mounted and keeps its
 * state.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { outOfReach } from '@/platform/focus';
import { unit2x } from '@/theme';

const WIDTH = unit2x(360);

/** Pages side by side, all alive at once, of which the chosen one slides into sight. */
export function SlidingPages({ index, children }: { index: number; children: ReactNode[] }) {
  // Begins at the given page, so the first render doesn't slide there from page 0.
  const offset = useSharedValue(-index * WIDTH);
  // Index 2 moves the strip two page widths to the left.
  useEffect(() => offset.set(withTiming(-index * WIDTH, { duration: 200 })), [index, offset]);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.strip, { width: children.length * WIDTH }, moved]}>
        {children.map((page, place) => (
          <View key={place} {...outOfReach(place !== index)} style={styles.page}>
            {page}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  strip: { flex: 1, flexDirection: 'row' },
  page: { width: WIDTH },
});
