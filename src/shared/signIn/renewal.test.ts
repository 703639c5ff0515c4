/*
 * Checks how the API clients get over an access token that has ended. A fake fetch answers 401 to
 * whatever token is not `valid`, and hands the token check to `check`, which a test can swap. Each
 * request is noted in `sent`, so the tests can count checks and compare the tokens and keys that
 * went out. The last test covers renewPerson, which reads the person anew into the store.
 */
import { httpGet } from '@/api/gateway/client';
import { succeeded } from '@/api/graphql';
import { mutateWrapper } from '@/api/graphql/client';
import { graphqlDocuments } from '@/api/graphql/documents';
import { addUserCollect } from '@/api/rest';
import { exchangeToken } from '@/api/shop/token';
import { apiV4Client } from '@/api/v4';
import { showAlert } from '@/platform/alert';
import { auth, type AuthUser } from '@/platform/auth';
import { createSingleRun } from '@/store/hooks/useSingleRun';
import { setRootStore } from '@/store/rootStore';
import { getAccessToken } from '@/store/session';
import { updateSession } from '@/store/session/context';
import { auth as reduce, type AuthState } from '@/store/slices/user';
import { renewPerson } from './renewal';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/auth', () => ({ auth: {} }));
jest.mock('@/api/logging/sink', () => ({ logSink: { error: jest.fn() } }));

const CHECK = '/api/v3/auth/verifytoken';
const person = (uid: string): AuthUser => ({
  uid,
  email: null,
  providerData: [],
  getIdToken: async () => 'id-token',
});

let valid: string;
/**
 * Runs while the check is under way, so a test can change the person or the store between question
 * and answer.
 */
let check: () => object | Promise<object>;
let sent: { path: string; token: string | null; press: string | null }[];
const checks = () => sent.filter(({ path }) => path === CHECK).length;

jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
  const headers = new Headers(init?.headers);
  const path = new URL(url as string).pathname;
  const token = headers.get('x-access-token');
  // Noted before the answer is made, so inside `check` the count of checks already includes the
  // running one.
  sent.push({ path, token, press: headers.get('Idempotency-Key') });
  // Answered before the token is compared, or an ended token could never be exchanged for a new
  // one.
  if (path === CHECK) return Response.json(await check());
  return token === valid
    ? Response.json({ result: true, data: {} })
    : Response.json({ result: false }, { status: 401 });
});

beforeEach(() => {
  sent = [];
  jest.mocked(showAlert).mockClear();
  auth.currentUser = () => person('u7');
  // Token names differ from test to test, so what is remembered about one token can't affect
  // another test.
  updateSession({ userId: 7, accessToken: `ended before ${expect.getState().currentTestName}` });
  valid = `new in ${expect.getState().currentTestName}`;
  check = () => ({ succ: true, userId: 7, token: valid });
});

test('all clients whose token has ended share a new one, and send the same press again', async () => {
  const answers = await Promise.all([
    addUserCollect('F'),
    mutateWrapper(graphqlDocuments.UN_AUTH_PHONE).then(succeeded),
    apiV4Client.get('/event/list').then(Boolean),
    httpGet('/search').then(Boolean),
  ]);
  expect(answers).toEqual([true, true, true, true]);
  expect(checks()).toBe(1);
  const presses = sent.filter(({ path, press }) => press && path !== CHECK).map(({ press }) => press);
  // Two of the four requests carry a key, and each goes out twice, with the ended token and with
  // the new one: four sends, two keys. A repeat with a fresh key would look like a second press.
  expect([presses.length, new Set(presses).size]).toEqual([4, 2]);
});

test('who is refused is told to sign in, and told again once they press something', async () => {
  check = () => ({ succ: false });
  // Presses the first button of the alert at once; the default covers an alert without buttons.
  jest.mocked(showAlert).mockImplementation((_title, _text, [later] = []) => later?.onPress?.());
  const read = () => httpGet('/search');
  expect([await read(), await read()]).toEqual([null, null]);
  // The second read fails without another check or alert, as the refusal is remembered.
  expect([checks(), jest.mocked(showAlert).mock.calls.length]).toEqual([1, 1]);
  // A single run stands for a press by the person, after which the session is asked about again
  // and a second alert may appear.
  expect(await createSingleRun().withSingleRun(read)()).toBeNull();
  expect([checks(), jest.mocked(showAlert).mock.calls.length]).toEqual([2, 2]);
});

test('without an answer about the session the next request asks again', async () => {
  const found = check;
  check = () => Promise.reject(new TypeError('offline'));
  // A check that got no answer, unlike a refusal, must not be remembered.
  expect(await httpGet('/search')).toBeNull();
  check = found;
  expect(await httpGet('/search')).not.toBeNull();
  expect(showAlert).not.toHaveBeenCalled();
});

test('who is still signing in has no session that could have ended', async () => {
  // With no person and no token, the 401 goes straight to the caller, without a check or an alert.
  updateSession({ userId: 0, accessToken: '' });
  await expect(exchangeToken('')).rejects.toThrow('401');
  expect([checks(), jest.mocked(showAlert).mock.calls.length]).toEqual([0, 0]);
});

test('who signs in meanwhile gets neither the token nor the requests of the one before', async () => {
  const found = check;
  // The next person arrives after the 401 but before the new token, the moment at which that token
  // could overwrite theirs.
  check = () => {
    auth.currentUser = () => person('u8');
    updateSession({ userId: 8, accessToken: 'of the next one' });
    return found();
  };
  expect(await addUserCollect('F')).toBe(false);
  expect(getAccessToken()).toBe('of the next one');
  expect(sent.map(({ token }) => token)).not.toContain('of the next one');
});

test('what is changed here while the person is read anew stays, and so does what can not be read', async () => {
  let state: AuthState = { phoneNumber: 'old', skinMatch: 3 };
  const dispatch = (action: { type: unknown }) => void (state = reduce(state, action));
  const navigation = { authState: 'Unauthorized' };
  // getState reads `state` and `navigation` at each call, so later reassignments and changes are
  // seen.
  setRootStore({ getState: () => ({ auth: state, navigation }), dispatch } as never);
  // A sleeping account would be asked twice whether it wakes up.
  await renewPerson();
  expect(checks()).toBe(0);
  navigation.authState = 'Authorized';
  const stored = { phoneNumber: 'of another phone', skinMatch: 5 };
  check = () => {
    const answer = { succ: true, userId: 7, ...stored };
    // The first answer was built a line earlier and still says 5, while the store and the back end
    // move on to 3. The stale 5 must not win. The store held 3 before as well, so here it is the
    // new state object that marks the change.
    if (checks() === 1) state = { ...state, skinMatch: (stored.skinMatch = 3) };
    return answer;
  };
  await renewPerson();
  expect(state).toMatchObject({ phoneNumber: 'of another phone', skinMatch: 3 });

  const known = state;
  check = () => Promise.reject(new TypeError('offline'));
  await expect(renewPerson()).rejects.toThrow();
  // Compares the object itself: after a failed check not even an equal copy may have replaced the
  // state.
  expect(state).toBe(known);
});
