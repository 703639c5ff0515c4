import { useState } from 'react';
import { PanResponder } from 'react-native';
import { makeMutable, withTiming } from 'react-native-reanimated';
import { unit2x } from '@/theme';
import { ITEM_WIDTH } from './geometry';

const SLOP = 10;
/** Milliseconds that a fling counts on after the finger has left. */
const FLING = 150;

function createRing(start: number, count: number, onChange: (index: number) => void) {
  const place = makeMutable(start);
  let resting = start;
  const step = unit2x(ITEM_WIDTH);

  function turn(by: number) {
    resting += by;
    place.set(withTiming(resting, { duration: 350 }));
    onChange(((resting % count) + count) % count);
  }

  return {
    place,
    turn,
    /** Within the present round, so that tiles come to stand in their order. */
    turnTo: (index: number) => turn(index - (((resting % count) + count) % count)),
    swipes: PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dx) > SLOP && Math.abs(dx) > Math.abs(dy),
      onPanResponderMove: (_, { dx }) => place.set(resting - dx / step),
      onPanResponderRelease: (_, { dx, vx }) => turn(Math.sign(Math.round(-(dx + vx * FLING) / step))),
      onPanResponderTerminate: () => turn(0),
    }).panHandlers,
  };
}

/** The place in a ring of shortcuts. The first screen does without the general carousel, which is large. */
export function useRing(start: number, count: number) {
  const [current, setCurrent] = useState(start);
  const [ring] = useState(() => createRing(start, count, setCurrent));
  return [ring, current] as const;
}
