import { useCallback } from 'react';
import { interpolate } from 'react-native-reanimated';
import { unit2x } from '@/theme';

const PLACES = [-1, 0, 1];

/** Pages that turn like the sides of a cube, each about its own centre. A page in place has the value 0. */
export function useCube3dAnimation() {
  const width = unit2x(360);
  return useCallback(
    (value: number) => {
      'worklet';
      const between = (left: number, middle: number, right: number) =>
        interpolate(value, PLACES, [left, middle, right], 'clamp');
      return {
        zIndex: Math.round(-1000 * Math.abs(value)),
        transform: [
          { scale: between(0.49, 1, 0.49) },
          { translateX: between(-width, 0, width) },
          { perspective: between(0.89 * width, 1.5 * width, 0.89 * width) },
          { rotateY: `${between(-90, 0, 90)}deg` },
        ],
      };
    },
    [width],
  );
}
