/*
 * Checks the calculations behind the seek bar and its clock.
 */
import { calculateProgressBarPosition, constrainToSeekerMinMax, formatTime } from './time';

// Part seconds are dropped, and minutes run past 60: 3725 is 62 times 60 plus 5.
test.each([
  [0, '00:00'],
  [59.9, '00:59'],
  [3725, '62:05'],
])('%d seconds show as %s', (seconds, text) => expect(formatTime(seconds)).toBe(text));

test.each([
  [-5, 0],
  [72, 72],
  [200, 130],
])('the handle stays on a bar of 130 points: %d becomes %d', (value, position) =>
  expect(constrainToSeekerMinMax(value, 130)).toBe(position),
);

test('the handle waits at the start while the length is unknown', () => {
  expect(calculateProgressBarPosition(130, 12, 0)).toBe(0);
  // A quarter of the time is a quarter of 130.
  expect(calculateProgressBarPosition(130, 15, 60)).toBe(32.5);
});
