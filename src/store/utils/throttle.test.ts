/*
 * Fake timers step through one wait to its last millisecond, while `ran` records each run.
 */
import { throttle } from './throttle';

test('of three calls in a moment the first runs at once, the last at the end, the middle one never', () => {
  jest.useFakeTimers();
  const ran: string[] = [];
  const call = throttle((name: string) => ran.push(name), 500);

  for (const name of ['first', 'middle', 'last']) call(name);
  jest.advanceTimersByTime(499);
  expect(ran).toEqual(['first']);
  jest.advanceTimersByTime(1);
  expect(ran).toEqual(['first', 'last']);

  // The run of 'last' began a new wait, so this call is held until cancelled.
  call('cancelled');
  call.cancel();
  jest.runAllTimers();
  expect(ran).toEqual(['first', 'last']);
});
