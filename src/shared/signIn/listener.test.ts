/*
 * Plays the sign-in service by hand and reads what the listener makes of its reports. The service
 * is a bare object that gets its methods before each test, and `tell` keeps the callback that the
 * listener handed over. Dispatched actions run through the real auth reducer into `state`, so the
 * tests see the same slice as the app, while the back end's reply is mocked.
 */
import { verifyIdToken } from '@/api/gateway';
import { logError } from '@/api/logging/errors';
import { handleRestart } from '@/api/retry';
import { auth as service, type AuthUser } from '@/platform/auth';
import { ActionTypes } from '@/store/actionTypes';
import { auth as reduce, type AuthState } from '@/store/slices/user';
import type { Dispatch } from '@/store/state';
import { listenOnAuthStateChange } from './listener';

jest.mock('@/api/gateway', () => ({ verifyIdToken: jest.fn() }));
jest.mock('@/api/logging/errors', () => ({ logError: jest.fn() }));
jest.mock('@/api/retry', () => ({ handleRestart: jest.fn() }));
jest.mock('@/api/remoteConfig', () => ({ initRemoteConfig: async () => undefined }));
jest.mock('@/platform/auth', () => ({ auth: {} }));

let tell: (user: AuthUser | null) => unknown;
let listening: boolean;
let state: AuthState;
let started: string[];

const person = (getIdToken = async () => 'id-token'): AuthUser => ({
  uid: 'u1',
  email: 'member@example.com',
  providerData: [{ providerId: 'google.com' }],
  getIdToken,
});

/** The sign-in service reports somebody, and the back end answers about them. */
async function signIn(reply: Awaited<ReturnType<typeof verifyIdToken>>, user = person()) {
  jest.mocked(verifyIdToken).mockResolvedValueOnce(reply);
  // Has to be the person who is reported, since the listener drops a reply when the current uid
  // has changed during the check.
  service.currentUser = () => user;
  await tell(user);
}

const dispatch = ((action: { type: unknown; data?: AuthState }) => {
  state = reduce(state, action);
  // LOAD_AUTH shows in `state` already, so `started` holds just the fetches that follow a sign-in,
  // in their order.
  if (action.type !== ActionTypes.LOAD_AUTH) started.push(String(action.type));
}) as unknown as Dispatch;

beforeEach(async () => {
  jest.clearAllMocks();
  state = {};
  started = [];
  listening = true;
  // Signing out makes the service report nobody, and that report is what empties the store after a
  // refusal.
  service.signOut = async () => void tell(null);
  service.onAuthStateChanged = (listener) => {
    tell = listener;
    return () => (listening = false);
  };
  listenOnAuthStateChange()(dispatch, () => ({}) as never);
  // The first report finds nobody signed in and fills the store with empty strings, so later
  // checks for '' compare with a known start.
  await tell(null);
});

test('whoever is let in fills the store, and nobody is followed any more', async () => {
  expect(state).toMatchObject({ userId: '', nickname: '' });
  await signIn({ succ: true, userId: 7, nickname: '복숭아결', useYn: 'Y' });
  expect(state).toMatchObject({ userId: 7, nickname: '복숭아결', useYn: 'Y' });
  expect(started).toEqual(['FETCH_ALL_MISSIONS', 'FETCH_ACTION_ACHIEVEMENTS', 'FETCH_POST_LOGIN']);
  expect(listening).toBe(false);
});

test('a failed check says why, and the next good one is not taken for failed', async () => {
  await signIn({ reason: 'verify-id-token-failed' });
  expect(state).toMatchObject({ userId: '', error: 'verify-id-token-failed' });
  expect(listening).toBe(true);
  await signIn({ succ: true, userId: 7, nickname: '복숭아결' });
  expect(state.error).toBeUndefined();
});

test('somebody who is refused is signed out, and the log holds no token', async () => {
  await signIn({ succ: false, reason: 'refused', token: 'secret' });
  expect(state.userId).toBe('');
  expect(handleRestart).toHaveBeenCalledTimes(1);
  // The reply carries a token, but just the uid, the provider ids and the reason may reach the
  // log.
  expect(logError).toHaveBeenCalledWith('verify_id_token_password', {
    uid: 'u1',
    providers: ['google.com'],
    reason: 'refused',
  });
});

// The reply {} has no `succ`, which is not the same as false: it passes the refusal branch and
// ends in keepOut with the error 'unknown'. A null reply throws and ends in handleRestart. With a
// code, getIdToken rejects before the back end is asked, and the code decides between the two.
test.each([
  ['an answer without a reason', 'sign-in screen', {}, undefined],
  ['no answer', 'alert', null, undefined],
  ['no fresh token', 'alert', null, 'auth/network-request-failed'],
  ['an account that is gone', 'sign-in screen', null, 'auth/user-token-expired'],
])('%s is told by the %s', async (_, teller, reply, code) => {
  const failing = code && (() => Promise.reject(Object.assign(new Error(code), { code })));
  await signIn(reply, person(failing || undefined));
  expect(handleRestart).toHaveBeenCalledTimes(teller === 'alert' ? 1 : 0);
  expect(Boolean(state.error)).toBe(teller !== 'alert');
  expect(listening).toBe(true);
});
