/*
 * Checks that a fortune cookie survives being written and read back, and which scheduled event
 * counts as running.
 */
import { readHistory, writeHistory } from './fortuneCookieHistory';
import { findRunningEvent } from './useScheduledEventIdx';

const drawn = {
  fortuneCookieIdx: 12,
  messageIdx: 345,
  createDate: new Date('2024-03-05T01:02:03Z'),
  like: false,
};

test('a cookie keeps its stored form, and at-signs in its message', () => {
  expect(writeHistory({ ...drawn, message: '행운' })).toBe('12@345@행운@2024-03-05T01:02:03.000Z@false');
  for (const message of ['행운', '@친구', 'a@@b@', '']) {
    expect(readHistory(writeHistory({ ...drawn, message }))).toEqual({ ...drawn, message });
  }
  // An unreadable date must be caught before `toISOString`, which would throw.
  expect(writeHistory({ ...drawn, message: '', createDate: new Date('?') })).toBe('');
  expect(readHistory(3)).toBeUndefined();
});

const now = '2024-03-05T00:00:00.000Z';
const [before, after] = ['2024-03-01T00:00:00Z', '2024-03-09T00:00:00Z'];

// In the last case the first row is over; the second runs, yet isn't considered.
test.each([
  ['runs up to its very end', [[before, now]], 0],
  ['has not begun a moment before', [['2024-03-05T00:00:00.001Z', after]], undefined],
  ['needs readable times', [['soon', after]], undefined],
  [
    'is the first of its category',
    [
      [before, before],
      [before, after],
    ],
    undefined,
  ],
])('a scheduled event %s', (_, periods, found) => {
  // The index serves as the event number, so a find is 0, which must not pass for none.
  const rows = periods.map(([begin = '', end = ''], event) => ({ category: 'cookie', event, begin, end }));
  expect(findRunningEvent(rows, 'cookie', new Date(now))).toBe(found);
});
