/*
 * Runs the real event and error reporting against mocked services and looks at what reaches each
 * of them. The session, the settings and the masking are the real ones, so user id, stage and
 * hidden tokens are tested along the way. Mock calls, stage and user are reset before each test,
 * but the remembered push id lives in the analytics module and carries over. The last table covers
 * the notification permission.
 */
import { settings } from '@/config/settings';
import { amplitude, facebookEvents, firebaseAnalytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { recordError } from '@/platform/crash';
import { updateSession } from '@/store/session/context';
import { appLog } from '../rest/appLog';
import { amplitudeLogger, logEvent, processFirebaseNotification, setPushSts } from './analytics';
import { commerceCriticalError, logError, signInError } from './errors';

jest.mock('@/platform/analytics', () => ({
  amplitude: { logEvent: jest.fn() },
  firebaseAnalytics: { logEvent: jest.fn() },
  facebookEvents: { logEvent: jest.fn() },
}));
jest.mock('../rest/appLog', () => ({ appLog: jest.fn(async () => undefined) }));
jest.mock('@/platform/appState', () => ({ appState: { current: () => 'active' } }));
// `signIn`, `signUp` and `viewHome` are missing, so their entries in the event table are undefined
// and would be skipped without a call.
jest.mock('@/platform/attribution', () => ({ attribution: { purchase: jest.fn(), event: jest.fn() } }));
jest.mock('@/platform/crash', () => ({ recordError: jest.fn() }));
/**
 * The name has to begin with "mock": Jest lifts `jest.mock` above the imports and lets its factory
 * use only such outer variables.
 */
const mockPermission = { known: 0, answer: async () => 0 };
jest.mock('@/platform/push', () => ({
  push: {
    // Read at the time of the call, so each row of the last table can set its own state.
    hasPermission: async () => mockPermission.known,
    requestPermission: () => mockPermission.answer(),
  },
}));

const toAmplitude = jest.mocked(amplitude.logEvent);

beforeEach(() => {
  // Clears the calls but keeps the implementations: `logError` calls `.catch` on what `appLog`
  // returns and needs the promise.
  jest.clearAllMocks();
  settings.STAGE = 'development';
  updateSession({ userId: 7 });
});

describe('events', () => {
  test('carry who, the last push message and the state of the app, whatever the caller says', () => {
    // `user_id` stands before the caller's parameters in the payload and can be replaced; the
    // other two stand after them and win.
    logEvent('show_rank', { user_id: 8, push_id: 'mine', app_current_state: 'mine', place: 'Home' });
    // The empty `push_id` is the module's initial value, so no earlier test may call `setPushSts`.
    expect(toAmplitude).toHaveBeenLastCalledWith('show_rank', {
      user_id: 8,
      place: 'Home',
      push_id: '',
      app_current_state: 'active',
    });
    setPushSts('push-1');
    logEvent('show_rank');
    expect(firebaseAnalytics.logEvent).toHaveBeenLastCalledWith('show_rank', {
      user_id: 7,
      push_id: 'push-1',
      app_current_state: 'active',
    });
    setPushSts(undefined);
    logEvent('first_open');
    expect(toAmplitude.mock.lastCall?.[1]?.push_id).toBeUndefined();
    // Three events were logged, but Firebase got two: `first_open` is held back from it.
    expect(firebaseAnalytics.logEvent).toHaveBeenCalledTimes(2);
  });

  test('reach the attribution service from production builds alone', () => {
    const order = { order_id: 12, revenue: 15_000, items: 2 };
    logEvent('order_complete_payment', order);
    expect(attribution.purchase).not.toHaveBeenCalled();

    settings.STAGE = 'production';
    logEvent('order_complete_payment', order);
    logEvent('add_cart', { product_id: 3 });
    // In neither attribution list, so it must not add a call to the single `event` expected below.
    logEvent('first_open');
    // The id becomes text, the revenue becomes `totalValue`, and `items` is not passed on.
    expect(attribution.purchase).toHaveBeenCalledWith({
      transactionId: '12',
      inAppPurchased: true,
      currency: 'KRW',
      totalValue: 15_000,
    });
    expect(attribution.event).toHaveBeenCalledTimes(1);
    expect(attribution.event).toHaveBeenCalledWith('add_cart', expect.objectContaining({ product_id: 3 }));
  });

  test('of test builds are marked for Facebook, and a broken service disturbs nobody', () => {
    // The prefix is worked out once, when the analytics module loads; changing `STAGE` inside a
    // test would not alter it.
    amplitudeLogger.facebookEventLogger('fb_mobile_add_to_cart');
    expect(facebookEvents.logEvent).toHaveBeenCalledWith('staging_fb_mobile_add_to_cart', {});
    toAmplitude.mockImplementationOnce(() => {
      throw new Error('no service');
    });
    expect(() => logEvent('search')).not.toThrow();
  });
});

describe('errors', () => {
  test.each([
    [new TypeError('no image'), 'Exception: TypeError: no image'],
    ['as it is', 'as it is'],
    [undefined, 'none'],
    [{ a: [1] }, '{"a":[1]}'],
  ])('a detail is told as text', (detail, message) => {
    logError('title', detail);
    const report = { userId: '7', title: 'title', message, os: 'android', ver: settings.ANDROID_VERSION };
    expect(toAmplitude).toHaveBeenCalledWith('[ERROR]', report);
    // Compares JSON text, so the order of the fields in `report` has to match that in
    // `makeObjectFromAny`.
    expect(appLog).toHaveBeenCalledWith(1, 'title', JSON.stringify(report));
  });

  test('a refused token check tells neither token', () => {
    logError('verify_id_token_password', {
      user: { uid: 'u', stsTokenManager: { refreshToken: 'refresh-me', accessToken: 'let-me-in' } },
      reply: { succ: false, token: 'server-token', reason: 'expired' },
    });
    const told = JSON.stringify([toAmplitude.mock.calls, jest.mocked(appLog).mock.calls]);
    expect(told).not.toMatch(/refresh-me|let-me-in|server-token/);
    // The reason has to survive, or a report masked as a whole would pass too.
    expect(told).toContain('expired');
  });

  test('what refers to itself is still reported, and a refused report is not', async () => {
    const loop: Record<string, unknown> = {};
    loop.self = loop;
    jest.mocked(appLog).mockRejectedValueOnce(new Error('offline'));
    // `loop` can't be turned into JSON, so the report falls back to `String(loop)` and the crash
    // report to its first value, "cart".
    commerceCriticalError('cart', loop);
    await Promise.resolve();
    // Still one call after the rejection: a failed report must not cause another.
    expect(appLog).toHaveBeenCalledTimes(1);
    expect(jest.mocked(appLog).mock.lastCall).toEqual([
      888,
      'cart',
      expect.stringContaining('[object Object]'),
    ]);
    expect(recordError).toHaveBeenCalledTimes(1);
  });

  test('a failed sign-in is a crash report alone', () => {
    signInError('kakao', { reason: 'cancelled' });
    expect(recordError).toHaveBeenCalledWith(
      new Error('{"singCode":"kakao","detail":{"reason":"cancelled"}}'),
    );
    // `signInError` goes straight to the crash service, unlike the critical errors, which also
    // call `logError`.
    expect(toAmplitude).not.toHaveBeenCalled();
    expect(appLog).not.toHaveBeenCalled();
  });
});

// Columns: the known permission, what asking would answer, and the callbacks expected. 1 is
// granted, 0 denied, and -1 runs neither callback. The first row would answer 0, so it fails if
// the user is asked although the permission is there.
test.each([
  ['known', 1, async () => 0, ['granted']],
  ['asked and given', -1, async () => 1, ['granted']],
  ['asked and denied', -1, async () => 0, ['denied']],
  ['asked and left open', -1, async () => -1, []],
  ['not to be asked', -1, () => Promise.reject(new Error('no service')), ['denied']],
])('a notification permission that is %s', async (_name, known, answer, calls) => {
  mockPermission.known = known;
  mockPermission.answer = answer;
  const called: string[] = [];
  await processFirebaseNotification(
    () => called.push('granted'),
    () => called.push('denied'),
  );
  expect(called).toEqual(calls);
});
