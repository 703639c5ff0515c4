import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { outOfReach } from '@/platform/focus';
import { useSanpAnimation, type StepPlace } from './motion';

/** All steps lie on top of each other; only the one in front can be touched and is read out. */
export function PageContainer({ children, ...place }: StepPlace & { children: ReactNode }) {
  const slide = useSanpAnimation(place, 100);
  return (
    <Animated.View
      {...outOfReach(!place.isFocused)}
      style={[styles.page, slide, { pointerEvents: place.isFocused ? 'auto' : 'none' }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ page: { ...StyleSheet.absoluteFill } });
