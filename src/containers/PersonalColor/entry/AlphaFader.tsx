/*
 * Shows its children at once and takes them away by a fade. isShown outlasts isVisible by the
 * fade's duration: the effect starts the animation, and the timer then removes the layer.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';
import { useAfter } from '@/store/hooks/timing';

interface AlphaFaderProps {
  isVisible: boolean;
  duration?: number;
  children: ReactNode;
}

/** A layer over its whole parent that comes at once and goes by fading, which uncovers the next one. */
export function AlphaFader({ isVisible, duration = 500, children }: AlphaFaderProps) {
  const opacity = useSharedValue(1);
  const [isShown, setShown] = useState(isVisible);
  // Set while rendering, so React renders again before anything is painted and no empty frame
  // appears. The condition turns false straight away, which ends the repetition.
  if (isVisible && !isShown) setShown(true);

  useEffect(() => {
    if (isShown) opacity.set(isVisible ? 1 : withTiming(0, { duration }));
  }, [isShown, isVisible, duration, opacity]);
  useAfter(duration, () => setShown(false), isShown && !isVisible);

  if (!isShown) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, !isVisible && styles.leaving, { opacity }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ leaving: { pointerEvents: 'none' } });
