/*
 * Pins down the comparison: missing parts count as zero, text behind a part's digits is ignored,
 * and plain numbers are accepted.
 */
import { compareVersions, visibleVersion } from './version';

test.each([
  ['1.10.0', '1.9.9', 1],
  ['1.2', '1.2.0', 0],
  ['0.9', '1', -1],
  ['2.0.0-rc1', '2.0.0', 0],
  [3, '2.9.9', 1],
])('%s against %s is %i', (a, b, order) => {
  expect(compareVersions(a, b)).toBe(order);
});

test('content without a minimum is always visible', () => {
  expect(visibleVersion('0.0.0')).toBe(true);
});
