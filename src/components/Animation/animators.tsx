import type { ReactNode } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { windowH } from '@/theme';
import { useAppearance, type AppearanceProps } from './useAppearance';

interface AnimatorProps extends AppearanceProps, ViewProps {
  children?: ReactNode;
}

// What nobody sees must not be pressed, reached with a keyboard or read out. Phones have no such style and
// need none: there the view lies outside of the window or takes no touches.
const gone = { visibility: 'hidden', pointerEvents: 'none' } as ViewStyle;

/** Slides its content in from below the window, or from above it, and out again. */
export function SlideAnimator({
  isVisible,
  initialPlay,
  duration,
  onCompleteAnimation,
  fromTop = false,
  style,
  ...props
}: AnimatorProps & { fromTop?: boolean }) {
  const { progress, isGone } = useAppearance({ isVisible, initialPlay, duration, onCompleteAnimation });
  const distance = fromTop ? -windowH() : windowH();
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - progress.get()) * distance }] }));
  return <Animated.View {...props} aria-hidden={isGone} style={[style, moved, isGone && gone]} />;
}

/** Fades its content in and out. */
export function OpacityAnimator({
  isVisible,
  initialPlay,
  duration,
  onCompleteAnimation,
  style,
  ...props
}: AnimatorProps) {
  const { progress, isGone } = useAppearance({ isVisible, initialPlay, duration, onCompleteAnimation });
  const faded = useAnimatedStyle(() => ({ opacity: progress.get() }));
  return <Animated.View {...props} aria-hidden={isGone} style={[style, faded, isGone && gone]} />;
}

/** Grows its content from nothing, and shrinks it away again. */
export function ScaleAnimator({
  isVisible,
  initialPlay,
  duration,
  onCompleteAnimation,
  style,
  ...props
}: AnimatorProps) {
  const { progress, isGone } = useAppearance({ isVisible, initialPlay, duration, onCompleteAnimation });
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: progress.get() }] }));
  return <Animated.View {...props} aria-hidden={isGone} style={[style, scaled, isGone && gone]} />;
}

/** Makes room for its content, and gives it back. */
export function SizeAnimator({
  isVisible,
  initialPlay,
  duration,
  onCompleteAnimation,
  size,
  horizontal = false,
  style,
  ...props
}: AnimatorProps & { size: number; horizontal?: boolean }) {
  const { progress } = useAppearance({ isVisible, initialPlay, duration, onCompleteAnimation });
  const sized = useAnimatedStyle(() => ({ [horizontal ? 'width' : 'height']: progress.get() * size }));
  return <Animated.View {...props} style={[style, sized]} />;
}
