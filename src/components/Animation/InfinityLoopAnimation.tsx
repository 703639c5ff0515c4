import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Looping } from './Looping';

interface InfinityLoopAnimationProps {
  children: ReactNode;
  /** Milliseconds of one round. */
  duration: number;
  /** How far one round goes; the content has to look the same there. */
  loopLength: number;
  isPlay?: boolean;
  horizontal?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Moves its content without end. */
export function InfinityLoopAnimation({
  children,
  duration,
  loopLength,
  isPlay = true,
  horizontal = false,
  style,
}: InfinityLoopAnimationProps) {
  const moved = (distance: number) => ({
    transform: horizontal ? [{ translateX: distance }] : [{ translateY: distance }],
  });
  const moving = {
    animationName: { from: moved(0), to: moved(loopLength) },
    animationDuration: duration,
    animationTimingFunction: 'linear',
  } as const;
  return (
    <Looping animation={moving} isPlaying={isPlay} style={style}>
      {children}
    </Looping>
  );
}
