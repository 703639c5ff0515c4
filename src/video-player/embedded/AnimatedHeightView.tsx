/*
 * Follows a shared height by resizing a clipped box and scaling the content in it; without that
 * value both keep their own style.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface AnimatedHeightViewProps extends ViewProps {
  /** The full height in points. */
  height: number;
  heightAnimation?: SharedValue<number>;
  children: ReactNode;
}

/** Shrinks its content together with its height, down to nothing. */
export function AnimatedHeightView({
  height,
  heightAnimation,
  style,
  children,
  ...props
}: AnimatedHeightViewProps) {
  const box = useAnimatedStyle(() => (heightAnimation ? { height: heightAnimation.get() } : {}));
  const content = useAnimatedStyle(() => {
    if (!heightAnimation) return {};
    const shown = Math.min(Math.max(heightAnimation.get(), 0), height);
    // With a height of 200 and 100 shown, the scale of 0.5 about the centre alone would put the
    // content at 50 to 150. Moving it up by 50 puts it at 0 to 100, which fills the box.
    return { transform: [{ translateY: (shown - height) / 2 }, { scale: shown / height }] };
  });

  return (
    <Animated.View {...props} style={[style, heightAnimation && styles.clipped, box]}>
      <Animated.View style={content}>{children}</Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden', backgroundColor: '#000' } });
