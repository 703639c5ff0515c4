/*
 * Checks that a wrong tap resets the count: the third tap breaks the first try, and taps five to
 * seven succeed.
 */
import { createTapSequence, type Quadrant } from './tapSequence';

test('only the whole sequence in one go opens', () => {
  const tap = createTapSequence(['NE', 'SW', 'SE']);
  const taps: Quadrant[] = ['NE', 'SW', 'NE', 'SE', 'NE', 'SW', 'SE', 'NE'];
  expect(taps.map(tap)).toEqual([false, false, false, false, false, false, true, false]);
});
