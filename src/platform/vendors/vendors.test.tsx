/*
 * Runs the vendor wrappers on their real JavaScript libraries, with only the native modules
 * replaced. The native halves go onto `NativeModules` and the keys into `settings` first; only
 * then are the wrappers required, once for all tests. The tests then call the wrappers and check
 * what comes back, what reaches the native mocks or, for Amplitude, what goes out through `fetch`.
 */
import { NativeModules } from 'react-native';
import { settings } from '@/config/settings';
import type * as Analytics from '../analytics';
import type * as RemoteConfig from '../remoteConfigSource';
import type * as SignIn from '../signIn';

// The libraries run. Their native halves answer as their Android sources do.

const refusal = (code: string, message = '') => Object.assign(new Error(message), { code });
/**
 * A known member wins; `getConstants` falls back to an empty object, and any other name to an
 * async function that resolves to null. So `half({}).anything()` gives null instead of throwing
 * for a missing method.
 */
const half = <Parts extends object>(parts: Parts) =>
  new Proxy(parts, {
    get: (known, name) =>
      Reflect.get(known, name) ?? (name === 'getConstants' ? () => ({}) : async () => null),
  });

const remoteValues = (judge: string) => ({
  constants: { values: { judge: { value: judge, source: 'remote' } } },
});
const native = {
  RNCKakaoCore: half({}),
  RNCKakaoUser: half({ login: jest.fn(), logout: () => Promise.reject(refusal('TokenNotFound')) }),
  RNGoogleSignin: half({
    signIn: jest.fn(),
    // Takes the place of the empty default; the Google rows below refuse with exactly these two
    // values.
    getConstants: () => ({ SIGN_IN_CANCELLED: '12501', IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS' }),
  }),
  RNAppleAuthModuleAndroid: half({ signIn: jest.fn(), E_SIGNIN_CANCELLED_ERROR: 'E_SIGNIN_CANCELLED_ERROR' }),
  FBAccessToken: half({}),
  FBAppEventsLogger: half({ logEvent: jest.fn() }),
  FBGraphRequest: half({ start: jest.fn((_requests, _timeout, done) => done({ code: 190 })) }),
  NativeRNFBTurboAnalytics: half({ logEvent: jest.fn() }),
  NativeRNFBTurboCrashlytics: half({}),
  NativeRNFBTurboConfig: half({
    setConfigSettings: jest.fn(async () => remoteValues('old')),
    fetch: async () => remoteValues('old'),
    // `fetch` above still answers 'old' and only `activate` answers 'new', so the last test can
    // tell which of the two changes the values.
    activate: async () => ({ ...remoteValues('new'), result: true }),
  }),
};
for (const [name, value] of Object.entries(native))
  Object.defineProperty(NativeModules, name, { value, configurable: true });

Object.assign(settings, {
  STAGE: 'production',
  KAKAO_APP_KEY: 'key',
  GOOGLE_CLIENT_ID: 'key',
  APPLE_CLIENT_ID: 'key',
  APPLE_REDIRECT_URL: 'https://quorvel.example',
  FACEBOOK_APP_ID: 'key',
  FACEBOOK_CLIENT_TOKEN: 'key',
  FIREBASE_FILE: 'google-services.json',
  AMPLITUDE_PRODUCTION_KEY: 'a'.repeat(32),
});
/**
 * Required here rather than imported: imports run before the rest of a module, so these would load
 * without the native halves and settings above.
 */
const { amplitude, facebookEvents, firebaseAnalytics } = require('../analytics') as typeof Analytics;
const { remoteConfigSource } = require('../remoteConfigSource') as typeof RemoteConfig;
const { isOffered, signInProviders } = require('../signIn') as typeof SignIn;
const { kakao, google, apple, facebook } = signInProviders;

test.each([
  ['Kakao', kakao.login, native.RNCKakaoUser.login, refusal('AccessDenied'), /cancelled/],
  ['Google', google.signIn, native.RNGoogleSignin.signIn, refusal('12501'), /GoogleSignInError/],
  [
    'Google, twice',
    google.signIn,
    native.RNGoogleSignin.signIn,
    refusal('ASYNC_OP_IN_PROGRESS'),
    /^IN_PROGRESS/,
  ],
  [
    'Apple',
    apple.login,
    native.RNAppleAuthModuleAndroid.signIn,
    refusal('EUNSPECIFIED', 'E_SIGNIN_CANCELLED_ERROR'),
    /cancelled/,
  ],
])(
  'a sign-in that ends early says why, in the words of the contract: %s',
  async (_, login, asked, error, said) => {
    // Queued for one call only, so the two Google rows, which share a mock, each meet their own
    // refusal.
    asked.mockRejectedValueOnce(error);
    await expect(login()).rejects.toThrow(said);
  },
);

test('the providers hand over their tokens, and leaving them never fails', async () => {
  native.RNCKakaoUser.login.mockResolvedValueOnce({ accessToken: 'k' });
  native.RNGoogleSignin.signIn.mockResolvedValueOnce({ idToken: 'g' });
  native.RNAppleAuthModuleAndroid.signIn.mockResolvedValueOnce({ id_token: 'a', nonce: 'n', code: 'c' });

  expect(isOffered('kakao')).toBe(true);
  expect(await kakao.login()).toEqual({ accessToken: 'k' });
  expect(await google.signIn()).toEqual({ idToken: 'g' });
  expect(await apple.login()).toEqual({ identityToken: 'a', nonce: 'n', authorizationCode: 'c' });
  // Native `logout` rejects with 'TokenNotFound' here, so this resolves only if the wrapper
  // swallows that refusal.
  await expect(kakao.logout()).resolves.toBeUndefined();
  await expect(facebook.withdrawPermissions('f')).resolves.toBeUndefined();
});

test('events arrive as texts and numbers, and one with a name that Firebase refuses is only lost', () => {
  const properties = { count: 2, liked: true, tags: ['a'], none: undefined };
  const flat = { count: 2, liked: 'true', tags: '["a"]' };
  firebaseAnalytics.logEvent('[ERROR]');
  firebaseAnalytics.logEvent('show_home', properties);
  facebookEvents.logEvent('show_home', properties);

  // Compares the whole list of calls, so '[ERROR]' must not have reached the native half. Of the
  // values, true becomes 'true' and the array its JSON text, while 2 stays a number.
  expect(native.NativeRNFBTurboAnalytics.logEvent.mock.calls).toEqual([['show_home', flat]]);
  expect(native.FBAppEventsLogger.logEvent).toHaveBeenCalledWith('show_home', 0, flat);
});

test('Amplitude sends what it was told before its start', async () => {
  const fetched = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response('{"code":200}'));
  // It misses the phone's network state.
  jest.spyOn(console, 'warn').mockImplementation();
  amplitude.setUserId('100001');
  amplitude.logEvent('show_home');
  // Started only after the user id and the event were given, so both have to be held until then.
  void amplitude.init(settings.AMPLITUDE_PRODUCTION_KEY);
  await jest.advanceTimersByTimeAsync(10_000);

  // A request without a body counts as '{}' and adds no events.
  const sent = fetched.mock.calls.flatMap(
    ([, request]) => JSON.parse((request?.body as string) ?? '{}').events ?? [],
  );
  expect(sent).toContainEqual(expect.objectContaining({ event_type: 'show_home', user_id: '100001' }));
});

test('remote values hold from their activation on', async () => {
  await remoteConfigSource.fetch(0);
  // Looks through all arguments of the last call, whatever their order.
  expect(native.NativeRNFBTurboConfig.setConfigSettings.mock.lastCall).toContainEqual(
    expect.objectContaining({ minimumFetchInterval: 0 }),
  );
  expect(await remoteConfigSource.getAll()).toEqual({ judge: 'old' });
  expect(await remoteConfigSource.activate()).toBe(true);
  expect(await remoteConfigSource.get('judge')).toBe('new');
});
