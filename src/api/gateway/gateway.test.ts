/*
 * Runs the gateway calls against a fake `fetch` and fake timers, and checks what callers get after
 * success, delay, refusal and a lost connection. The alert, the restart and the log are mocked, so
 * that the tests can count what a failure sets off. Every test starts with the same addresses and
 * session, on which the expected URLs depend.
 */
import { settings } from '@/config/settings';
import { showAlert } from '@/platform/alert';
import { app } from '@/platform/restart';
import { updateSession } from '@/store/session/context';
import { logSink } from '../logging/sink';
import { checkVersion, coreSearchBrandGoods, filterAd, verifyIdToken } from './index';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/restart', () => ({ app: { restart: jest.fn() } }));
jest.mock('../logging/sink', () => ({ logSink: { error: jest.fn() } }));

const network = jest.spyOn(globalThis, 'fetch');
const logged = jest.mocked(logSink.error);

/** Answers after some time, unless the request is given up before. */
const answerAfter = (ms: number, text: string) =>
  network.mockImplementationOnce(
    (_, init) =>
      new Promise((resolve, reject) => {
        const timer = setTimeout(() => resolve(new Response(text)), ms);
        // The fake request has to heed the abort signal itself; otherwise giving up would neither
        // reject it nor stop its timer.
        init?.signal?.addEventListener('abort', () => {
          clearTimeout(timer);
          reject(new DOMException('aborted', 'AbortError'));
        });
      }),
  );

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the recorded calls but keeps implementations: a `mockRejectedValue` lasts into later
  // tests, where a `Once` answer goes before it.
  jest.clearAllMocks();
  settings.API_GATEWAY = settings.API_V3_URL = 'https://api.example';
  updateSession({ userId: 7, accessToken: 'token' });
});

// The limit for such a read is 1500 ms: an answer after 1400 gets through, one after 1600 is given
// up and logged.
test.each([
  ['in time', () => answerAfter(1400, '[{"id":1}]'), [{ id: 1 }], []],
  ['too late', () => answerAfter(1600, '[{"id":1}]'), null, ['API_NETWORK_ERROR']],
  ['empty', () => answerAfter(0, ''), null, ['DATA_IS_NULL']],
  ['broken', () => answerAfter(0, '[{"id"'), null, ['API_NETWORK_ERROR']],
  [
    'refused',
    () => network.mockResolvedValueOnce(new Response('{}', { status: 403 })),
    null,
    ['API_NETWORK_ERROR'],
  ],
  ['cut', () => network.mockRejectedValueOnce(new TypeError('offline')), null, ['API_NETWORK_ERROR']],
])('advertisements that come %s', async (_, answer, expected, records) => {
  answer();
  const ads = filterAd('banner', 'ranking');
  // Goes past the limit and both delays. Awaiting `ads` before this would hang, as fake time
  // stands still.
  await jest.advanceTimersByTimeAsync(2000);
  expect(await ads).toEqual(expected);
  expect(logged.mock.calls.map(([type]) => type)).toEqual(records);
  expect(network.mock.lastCall![0]).toBe(
    'https://api.example/gateway/core/v1/ad/filter/banner/ranking?userId=7',
  );
});

test('a search that fails finds nothing', async () => {
  network.mockRejectedValueOnce(new TypeError('offline'));
  expect(await coreSearchBrandGoods('lip', { page: 1 })).toEqual([]);
  // 'lip' travels as the option; the word itself is a single blank.
  expect(new URL(network.mock.lastCall![0] as string).searchParams.get('word')).toBe(' ');
});

test('however many version checks fail, one alert offers the restart', async () => {
  network.mockRejectedValue(new TypeError('offline'));
  await checkVersion('android');
  expect(showAlert).not.toHaveBeenCalled();
  await Promise.all([checkVersion('android', true), checkVersion('android', true)]);
  expect(showAlert).toHaveBeenCalledTimes(1);

  // Pressing the alert's first button restarts the app; after that, a new failure may show an
  // alert again.
  jest.mocked(showAlert).mock.lastCall![2]![0]!.onPress!();
  expect(app.restart).toHaveBeenCalledTimes(1);
  await checkVersion('android', true);
  expect(showAlert).toHaveBeenCalledTimes(2);
});

test('a token check tells which phone and version asks', async () => {
  network.mockResolvedValueOnce(new Response('{"succ":true}'));
  expect(await verifyIdToken('id-token', 'password')).toEqual({ succ: true });
  const [url, init] = network.mock.lastCall!;
  expect(url).toBe('https://api.example/api/v3/auth/verifytoken');
  // A partial match: `osVersion` is sent too, but not compared here.
  expect(JSON.parse(init?.body as string)).toMatchObject({
    idToken: 'id-token',
    provider: 'password',
    appVersion: settings.ANDROID_VERSION,
    osType: 'android',
  });
});
