/*
 * Plays taps against fake timers, so the interval of 500 ms passes without waiting.
 */
import { DoubleClickHandler } from './doubleClick';

test('taps count in pairs, also when they meet different buttons', () => {
  jest.useFakeTimers();
  const log: string[] = [];
  const { onPress } = new DoubleClickHandler(500);
  const button = (name: string) =>
    onPress(
      () => log.push(`${name} once`),
      () => log.push(`${name} twice`),
    );
  // Both come from one handler, so they share its pending timer.
  const [left, right] = [button('left'), button('right')];

  left();
  jest.advanceTimersByTime(499);
  right();
  expect(log).toEqual(['right twice']);

  // The third tap begins anew.
  left();
  // The full interval lets the single tap act; 499 above was one short.
  jest.advanceTimersByTime(500);
  expect(log).toEqual(['right twice', 'left once']);
});
