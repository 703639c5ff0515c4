/*
 * Runs the four login functions against the app's own back end, which answers every fetch inside
 * the test process. Just the account window, the messages and the sign-in timer are mocked. A test
 * decides what the account window gives, then checks whether the person enters, which messages
 * appear and which provider AuthContext remembers.
 */
import { showAlert } from '@/platform/alert';
import { auth } from '@/platform/auth';
import { chooseAccount } from '@/platform/signIn/chooseAccount';
import { updateSession } from '@/store/session/context';
import { t } from '@/store/texts';
import { app } from '../../../backend/app';
import { createIdToken } from '../../../backend/auth/tokens';
import { showShortToast } from '../toasts';
import { AuthContext } from './context';
import { appleLogin, facebookLogin, googleLogin, kakaoLogin } from './providers';

jest.mock('@/shared/toasts', () => ({ showShortToast: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/signIn/chooseAccount', () => ({ chooseAccount: jest.fn() }));
jest.mock('./timer', () => ({ setupSignInTimer: jest.fn() }));

/**
 * Alerts come before toasts here, whatever their order in time.
 */
const shown = () => [
  ...jest.mocked(showAlert).mock.calls.map(([, message]) => `alert: ${message}`),
  ...jest.mocked(showShortToast).mock.calls.map(([title]) => `toast: ${title}`),
];

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => app.request(url, init));
});

/**
 * Kakao counts as 'custom' because its person enters with a custom token that the back end issues,
 * not with a credential of the provider.
 */
const ways = {
  kakao: { login: kakaoLogin, provider: 'custom' },
  google: { login: googleLogin, provider: 'google.com' },
  apple: { login: appleLogin, provider: 'apple.com' },
  facebook: { login: facebookLogin, provider: 'facebook.com' },
};

test.each([
  ['kakao', 'kakao-new@example.com', true, []],
  ['google', 'google-new@example.com', true, []],
  ['apple', 'apple-new@example.com', true, []],
  ['facebook', 'facebook-new@example.com', true, []],
  ['kakao', 'member@example.com', false, [`toast: ${t('SignUpAlreadyExist')}`]],
  ['google', 'member@example.com', false, [`alert: ${t('SignUpAlreadyExist')}`]],
  ['facebook', 'member@example.com', false, [`alert: ${t('SignUpAlreadyExist')}`]],
  ['kakao', undefined, false, []],
  ['google', undefined, false, []],
  ['apple', undefined, false, []],
  ['facebook', undefined, false, []],
] as const)('%s with the account %s', async (way, email, enters, messages) => {
  const { login, provider } = ways[way];
  // Without an email the window gives undefined, as if it had been closed without a choice, and
  // that must stay silent.
  jest.mocked(chooseAccount).mockResolvedValue(email && { token: createIdToken({ email, provider }) });
  expect(await login()).toBe(enters);
  expect(shown()).toEqual(messages);
  // Holds for failed sign-ins too, since the provider is noted before its window opens.
  expect(AuthContext.lastSignInProvider()).toBe(provider);
});

test('a provider out of reach is told', async () => {
  jest.mocked(chooseAccount).mockRejectedValue(new TypeError('offline'));
  for (const { login } of [ways.google, ways.apple]) expect(await login()).toBe(false);
  expect(shown()).toEqual([`alert: ${t('loginFail')}`, `toast: ${t('loginFail')}`]);
});

test.each(Object.entries(ways))(
  'who came in while a %s account was chosen stays',
  async (way, { login, provider }) => {
    const before = auth.currentUser();
    // The row before leaves 1001 in the session. Starting from that, the change to 1001 below
    // would go unnoticed, because openDoor compares the id before and after.
    updateSession({ userId: 0 });
    jest.mocked(chooseAccount).mockImplementation(async () => {
      updateSession({ userId: 1001 });
      // Each way brings an address of its own, so a refusal over an existing account can't be what
      // makes the login false.
      return { token: createIdToken({ email: `${way}-late@example.com`, provider }) };
    });
    expect(await login()).toBe(false);
    // The very same object shows that the late account never replaced whoever was signed in.
    expect(auth.currentUser()).toBe(before);
    expect(shown()).toEqual([]);
  },
);
