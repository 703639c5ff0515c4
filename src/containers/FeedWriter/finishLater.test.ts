/*
 * Checks how `finishLater` retries and asks, with the alert and the session mocked and the clock
 * faked. Time moves just when a test advances it, so ten-second and five-minute waits pass at
 * once.
 */
import { showAlert } from '@/platform/alert';
import { getUserId } from '@/store/session';
import { finishLater } from './finishLater';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/store/session', () => ({ getUserId: jest.fn(() => 1) }));

const MINUTE = 60_000;
/**
 * Presses a button of the latest alert by its place in the third argument: 0 gives up, 1 waits, 2
 * tries again.
 */
const press = (place: number) => jest.mocked(showAlert).mock.lastCall?.[2]?.[place]?.onPress?.();

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showAlert).mockClear();
});

test('an author is asked after two tries, and again until the post is published', async () => {
  const finish = jest.fn(async () => false);
  const outcome = finishLater(finish);
  // The first try fails at once and the second follows after the ten-second wait, which makes two
  // calls.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(finish).toHaveBeenCalledTimes(2);

  press(1);
  await jest.advanceTimersByTimeAsync(5 * MINUTE);
  expect(finish).toHaveBeenCalledTimes(3);
  expect(showAlert).toHaveBeenCalledTimes(2);

  finish.mockResolvedValue(true);
  press(2);
  await jest.advanceTimersByTimeAsync(0);
  expect(await outcome).toBe(true);
});

test('a post is given up by its author alone, and nobody else is asked about it', async () => {
  const givenUp = finishLater(async () => false);
  await jest.advanceTimersByTimeAsync(10_000);
  press(0);
  expect(await givenUp).toBe(false);

  const left = finishLater(async () => false);
  // `finishLater` read the author, 1, before its first `await`, so this change looks like another
  // user signing in during the wait.
  jest.mocked(getUserId).mockReturnValue(2);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await left).toBe(false);
  // The one alert belongs to the first post; the second ends without a question.
  expect(showAlert).toHaveBeenCalledTimes(1);
});
