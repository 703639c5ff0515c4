/*
 * Drives `finishLater` and `leaveEarly` on a fake clock, with alerts, toasts and the session
 * mocked. `press` answers the latest alert by running one of its buttons, and moving the clock
 * lets the waits and promises in between complete. Recorded alerts and toasts are cleared before
 * each test, because the tests count them.
 */
import { showAlert } from '@/platform/alert';
import type { Screen } from '@/store/navigation/screen';
import { getUserId } from '@/store/session';
import { t } from '@/store/texts';
import { finishLater, leaveEarly } from './finishLater';
import { showShortToast } from './toasts';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('./toasts', () => ({ showShortToast: jest.fn() }));
jest.mock('@/store/session', () => ({ getUserId: jest.fn(() => 1) }));

const MINUTE = 60_000;
const question = { title: '', message: '', giveUp: '', later: 'later', again: '' };
/**
 * Does nothing when there is no alert or no such button. In the tests below, 0 gives up, 1 waits
 * and 2 tries again at once.
 */
const press = (place: number) => jest.mocked(showAlert).mock.lastCall?.[2]?.[place]?.onPress?.();

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showAlert).mockClear();
  jest.mocked(showShortToast).mockClear();
});

test('an author is asked after two tries, and again until the post is published', async () => {
  const finish = jest.fn(async () => false);
  const outcome = finishLater(finish, question);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(finish).toHaveBeenCalledTimes(2);

  // 'Later' brings the third try within five minutes; as that fails too, a second alert follows.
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
  const givenUp = finishLater(async () => false, question);
  await jest.advanceTimersByTimeAsync(10_000);
  press(0);
  expect(await givenUp).toBe(false);

  const left = finishLater(async () => false, question);
  // `finishLater` has already noted author 1, so after its wait of 10 000 ms it finds somebody
  // else and stops without an alert.
  jest.mocked(getUserId).mockReturnValue(2);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await left).toBe(false);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

// The photos take 2000 ms. Back after 1000, the author hears that they are being sent and then
// 'done'; back after 3000, only 'done'.
test.each([
  ['before', 1000, [t('feedWriter/late/sending'), 'done']],
  ['after', 3000, ['done']],
])('whoever comes back to the form %s its photos have arrived is told once', async (_, away, told) => {
  const after = (ms: number) => new Promise<true>((resolve) => void setTimeout(resolve, ms, true));
  const leave = jest.fn();
  const screen = { finish: () => after(away) } as Screen;
  void leaveEarly(screen, {
    finish: () => after(2000),
    question,
    leave,
    onDone: () => showShortToast('done'),
  });
  await jest.advanceTimersByTimeAsync(5000);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(jest.mocked(showShortToast).mock.calls.flat()).toEqual(told);
});
