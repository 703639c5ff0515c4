import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { EndlessProps } from './movement';

export function Endless({ property, from, to, duration, style, children }: EndlessProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useFocusEffect(
    useCallback(() => {
      const loop = Animated.loop(
        Animated.timing(progress, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
      );
      loop.start();
      return () => loop.stop();
    }, [progress, duration]),
  );

  const outputRange = [from, to] as string[] | number[];
  const moved = progress.interpolate({ inputRange: [0, 1], outputRange });
  const transform = property === 'rotate' ? [{ rotate: moved }] : [{ translateX: moved }];
  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
}
