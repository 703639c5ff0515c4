import { useCallback } from 'react';
import { interpolate } from 'react-native-reanimated';
import { unit2x } from '@/theme';

const PLACES = [-1, 0, 1];

const CENTRE = { x: 0.5, y: 0.5 };

/** Makes a transform pivot about a point, given in fractions of the size. By itself it pivots about the centre. */
function withAnchorPoint<Step>(
  { transform }: { transform: readonly Step[] },
  anchor: { x: number; y: number },
  size: { width: number; height: number },
) {
  'worklet';
  const x = (anchor.x - 0.5) * size.width;
  const y = (anchor.y - 0.5) * size.height;
  return {
    transform: [{ translateX: x }, { translateY: y }, ...transform, { translateX: -x }, { translateY: -y }],
  };
}

/** Pages that turn like the sides of a cube, each about its own centre. A page in place has the value 0. */
export function useCube3dAnimation() {
  const width = unit2x(360);
  return useCallback(
    (value: number) => {
      'worklet';
      const between = (left: number, middle: number, right: number) =>
        interpolate(value, PLACES, [left, middle, right], 'clamp');
      const transform = [
        { scale: between(0.49, 1, 0.49) },
        { translateX: between(-width, 0, width) },
        { perspective: between(0.89 * width, 1.5 * width, 0.89 * width) },
        { rotateY: `${between(-90, 0, 90)}deg` },
      ] as const;
      return {
        zIndex: Math.round(-1000 * Math.abs(value)),
        ...withAnchorPoint({ transform }, CENTRE, { width, height: width }),
      };
    },
    [width],
  );
}
