/*
 * Checks both limits of `rateMemory`: exactly 3000 and exactly 4000 megabytes stay unrated.
 */
import { rateMemory } from './initSystem';

test.each([
  [2_999_000_000, 'low'],
  [3_000_000_000, undefined],
  [3_221_225_472, undefined],
  [4_000_000_000, undefined],
  [4_001_000_000, 'high'],
])('%i bytes of memory make a phone %s', (bytes, level) => {
  expect(rateMemory(bytes)).toBe(level);
});
