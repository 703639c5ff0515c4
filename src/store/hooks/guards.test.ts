/*
 * Checks two guards against repeated actions: one drops a call while an earlier one still runs,
 * the other tells whether a span of time has passed. The clock is replaced by fixed numbers, so no
 * test has to wait.
 */
import { createSingleRun } from './useSingleRun';
import { createStopwatch } from './useStopwatch';

test('two quick presses run an action once, and a failed run lets the next one through', async () => {
  const { withSingleRun, finishSingleRun } = createSingleRun();
  const action = jest.fn(async (word: string) => {
    if (word === 'fail') throw new Error(word);
    return word;
  });
  const run = withSingleRun(action);
  expect(await Promise.all([run('first'), run('second')])).toEqual(['first', undefined]);
  await expect(run('fail')).rejects.toThrow('fail');
  expect(await run('third')).toBe('third');

  // Let through by hand, the next run is not cut short by the end of the one before.
  const ends: (() => void)[] = [];
  const slow = withSingleRun(() => new Promise<void>((resolve) => ends.push(resolve)));
  const first = slow();
  finishSingleRun();
  // Starts only because the guard was freed by hand. Its promise is never resolved, so it still
  // holds the guard below, and since `run` shares that guard, 'fourth' is dropped.
  void slow();
  ends[0]?.();
  await first;
  expect(await run('fourth')).toBeUndefined();
});

test('a stopwatch is finished before its first start and again after its time', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(1000);
  const { startStopwatch, isFinishStopwatch } = createStopwatch(500);
  expect(isFinishStopwatch()).toBe(true);
  startStopwatch();
  // 499 of the 500 milliseconds have passed here, and 501 at the next reading.
  now.mockReturnValue(1499);
  expect(isFinishStopwatch()).toBe(false);
  now.mockReturnValue(1501);
  expect(isFinishStopwatch()).toBe(true);
  now.mockRestore();
});
