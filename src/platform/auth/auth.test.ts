/*
 * Runs the sign-in client against the back end's code in the same process: `fetch` is replaced by
 * `app.request`, and storage by a map. Each test begins with a fresh world, an empty map and a
 * working network. Calling `start` again within a test plays a restart, in which only the map and
 * the back end keep what they know.
 */
import { app } from '../../../backend/app';
import { resetWorld } from '../../../backend/world';
import type { Auth, AuthUser } from './contract';

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use outer variables only
 * if their names begin with `mock`.
 */
const mockKept = new Map<string, string>();
jest.mock('../storage', () => ({
  storage: {
    getItem: async (key: string) => mockKept.get(key) ?? null,
    setItem: async (key: string, value: string) => mockKept.set(key, value),
    removeItem: async (key: string) => mockKept.delete(key),
  },
}));

const network = jest.spyOn(globalThis, 'fetch');
const PASSWORD = 'sample-1234';

/** The service's client as after a start of the app. */
function start(): Auth {
  let auth: Auth | undefined;
  jest.isolateModules(() => {
    ({ auth } = require('./index') as { auth: Auth });
  });
  return auth!;
}

/**
 * The listener may use `end` because the client never calls it during the subscription itself: a
 * known state is told in a microtask.
 */
const firstState = (auth: Auth) =>
  new Promise<AuthUser | null>((resolve) => {
    const end = auth.onAuthStateChanged((user) => {
      end();
      resolve(user);
    });
  });

beforeEach(() => {
  resetWorld(Date.now());
  // Set before each test, this also replaces the rejection that the test of a lost connection
  // leaves behind.
  network.mockImplementation(async (url, init) => app.request(url, init));
  mockKept.clear();
});

test.each<[string, (auth: Auth) => Promise<unknown>]>([
  ['auth/wrong-password', (auth) => auth.signInWithEmail('member@example.com', 'guess')],
  ['auth/user-not-found', (auth) => auth.signInWithEmail('nobody@example.com', PASSWORD)],
  ['auth/invalid-email', (auth) => auth.signInWithEmail('member', PASSWORD)],
  ['auth/email-already-in-use', (auth) => auth.createAccount('Member@example.com', PASSWORD)],
  ['auth/weak-password', (auth) => auth.createAccount('short@example.com', '12345')],
  ['auth/user-not-found', (auth) => auth.sendPasswordResetEmail('nobody@example.com')],
  ['auth/invalid-custom-token', (auth) => auth.signInWithCustomToken('forged.token.x')],
  [
    'auth/invalid-credential',
    (auth) => auth.signInWithCredential({ provider: 'google.com', idToken: 'forged' }),
  ],
])('%s', async (code, step) => {
  const auth = start();
  await expect(step(auth)).rejects.toMatchObject({ code });
  expect(auth.currentUser()).toBeNull();
});

test('a lost connection has a code of its own', async () => {
  network.mockRejectedValue(new TypeError('offline'));
  await expect(start().signInWithEmail('member@example.com', PASSWORD)).rejects.toMatchObject({
    code: 'auth/network-request-failed',
  });
});

test('who signed in stays so after a restart, until they leave', async () => {
  const auth = start();
  expect(await firstState(auth)).toBeNull();
  await auth.signInWithEmail('member@example.com', PASSWORD);

  const next = start();
  const user = await firstState(next);
  expect(user?.email).toBe('member@example.com');
  // A restored user starts without a token, so this has to be fetched with the refresh token from
  // the record.
  expect(await user?.getIdToken(true)).toMatch(/^eyJ/);

  await next.signOut();
  expect(await firstState(start())).toBeNull();
});

test('a sign-in that was given up for another one comes too late', async () => {
  const auth = start();
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  // Holds back one request only, the next. The first sign-in is attempt 1 and waits, the second is
  // attempt 2 and enters. When the answer to the first arrives, 1 is less than 2 and it is turned
  // away.
  network.mockImplementationOnce(async (url, init) => held.then(() => app.request(url, init)));
  const late = auth.signInWithEmail('member@example.com', PASSWORD);
  await auth.signInWithEmail('friend@example.com', PASSWORD);
  answer();
  await expect(late).rejects.toMatchObject({ code: 'auth/user-cancelled' });
  // Another start shows that the record, too, still belongs to the second person.
  expect((await firstState(start()))?.email).toBe('friend@example.com');
});

test('a damaged record of who was signed in counts as nobody', async () => {
  // The text breaks off in the middle, so parsing it throws.
  mockKept.set('auth.user', '{"uid"');
  expect(await firstState(start())).toBeNull();
});

test('an account that is gone gets no new token', async () => {
  const auth = start();
  await auth.createAccount('short-lived@example.com', PASSWORD);
  resetWorld(Date.now());
  // The token from the sign-up has not run out yet, so only `true` makes the client ask the
  // service, which no longer knows the account.
  await expect(auth.currentUser()!.getIdToken(true)).rejects.toMatchObject({
    code: 'auth/user-token-expired',
  });
});

test('a changed password opens the account, the old one no longer does', async () => {
  const auth = start();
  await auth.signInWithEmail('member@example.com', PASSWORD);
  await auth.updatePassword('another-one');
  await expect(auth.reauthenticate('member@example.com', PASSWORD)).rejects.toMatchObject({
    code: 'auth/wrong-password',
  });
  await auth.signInWithEmail('member@example.com', 'another-one');
});

test('a forgotten password is set anew by the link in the mail, once', async () => {
  const auth = start();
  await auth.sendPasswordResetEmail('friend@example.com');
  // No mail is read here: the back end lists the codes it has given out, and the address picks the
  // right one.
  const { oobCodes } = await (await app.request('/emulator/v1/projects/quorvel/oobCodes')).json();
  const { oobLink, oobCode } = oobCodes.find(
    ({ email }: { email: string }) => email === 'friend@example.com',
  );
  expect(await (await app.request(oobLink)).text()).toContain(oobCode);

  const set = () =>
    app.request('/emulator/action', {
      method: 'POST',
      body: new URLSearchParams({ oobCode, newPassword: 'remembered' }),
    });
  expect((await set()).status).toBe(200);
  // The first use spends the code, so the same request is refused the second time.
  expect((await set()).status).toBe(400);
  await auth.signInWithEmail('friend@example.com', 'remembered');
});
