import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { useIsShown } from '@/store/hooks/useIsShown';

interface LoopingProps {
  /** Without end, unless it names a number of rounds. */
  animation: CSSAnimationProperties | undefined;
  isPlaying?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Moves round after round, and stands still while its screen is hidden. */
export function Looping({ animation, isPlaying = true, style, children }: LoopingProps) {
  const animationPlayState = useIsShown() && isPlaying ? 'running' : 'paused';
  return (
    <Animated.View
      style={[style, animation && { animationIterationCount: 'infinite', ...animation, animationPlayState }]}
    >
      {children}
    </Animated.View>
  );
}
