import { useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsShown } from '@/store/hooks/useIsShown';
import type { EndlessProps } from './movement';

const length = (value: string | number) => (typeof value === 'number' ? `${value}px` : value);

/** The browser moves it by itself, so it keeps turning while the script is busy. */
export function Endless({ property, from, to, duration, style, children }: EndlessProps) {
  const { moving } = useMemo(() => {
    const movement = {
      animationKeyframes: {
        from: { transform: `${property}(${length(from)})` },
        to: { transform: `${property}(${length(to)})` },
      },
      animationDuration: `${duration}ms`,
      animationTimingFunction: 'linear',
      animationIterationCount: 'infinite',
    };
    // Only style sheets may hold keyframes.
    return StyleSheet.create({ moving: movement as ViewStyle });
  }, [property, from, to, duration]);
  return <View style={[style, useIsShown() && moving]}>{children}</View>;
}
