import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useIsShown } from '@/store/hooks/useIsShown';
import type { EndlessProps } from './movement';

export function Endless({ property, from, to, duration, style, children }: EndlessProps) {
  const [progress] = useState(() => new Animated.Value(0));

  const isShown = useIsShown();
  useEffect(() => {
    if (!isShown) return undefined;
    // A native loop begins every round where the value stood at its start, such as half way after a rest.
    progress.setValue(0);
    const loop = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    );
    loop.start();
    return () => loop.stop();
  }, [isShown, progress, duration]);

  const outputRange = [from, to] as string[] | number[];
  const moved = progress.interpolate({ inputRange: [0, 1], outputRange });
  const transform = property === 'rotate' ? [{ rotate: moved }] : [{ translateX: moved }];
  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
}
