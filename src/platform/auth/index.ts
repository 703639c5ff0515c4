import { createEmitter } from '../emitter';
import { secrets } from '../secrets';
import type { Auth, AuthUser, Credential, ProviderRecord } from './contract';
import { askAccounts, AuthError, renewToken, type Welcome } from './protocol';

export type * from './contract';

// The service's own library would double what the app loads before its first screen, and its Android half
// doesn't start without an account at the service. The few requests that we need are the same everywhere.

interface Kept {
  uid: string;
  email: string | null;
  providerData: ProviderRecord[];
  refreshToken: string;
}

const KEY = 'auth.user';
/** A token that ends within this time, in milliseconds, is fetched anew. */
const MARGIN = 30_000;

const changes = createEmitter<AuthUser | null>();
let user: AuthUser | null = null;
let known = false;

function tell(next: AuthUser | null) {
  known = true;
  user = next;
  changes.emit(user);
}

/** A full storage costs no more than the next start without a sign-in. */
const keep = (kept: Kept) => secrets.setItem(KEY, JSON.stringify(kept)).catch(() => {});

async function signOut() {
  await secrets.removeItem(KEY);
  if (user) tell(null);
}

const endOf = (seconds: string) => Date.now() + Number(seconds) * 1000;

function createUser(kept: Kept, token = { text: '', end: 0 }): AuthUser {
  async function renew() {
    const answer = await renewToken(kept.refreshToken);
    token = { text: answer.id_token, end: endOf(answer.expires_in) };
    kept.refreshToken = answer.refresh_token;
    if (user === self) await keep(kept);
    return token.text;
  }
  const self: AuthUser = {
    uid: kept.uid,
    email: kept.email,
    providerData: kept.providerData,
    getIdToken: async (fresh) => (fresh || token.end < Date.now() + MARGIN ? renew() : token.text),
  };
  return self;
}

/** What the token says about its owner. The back end checks it; here it only names the person. */
const readToken = (token: string): { user_id: string; email?: string } =>
  JSON.parse(atob(token.split('.')[1]!.replaceAll('-', '+').replaceAll('_', '/')));

async function enter(answer: Welcome, providerId?: string) {
  if (answer.needConfirmation) throw new AuthError('auth/account-exists-with-different-credential');
  const { user_id: uid, email = null } = readToken(answer.idToken);
  const kept: Kept = {
    uid,
    email,
    // An account with a custom token has no provider of its own.
    providerData: providerId ? [{ providerId, uid, email }] : [],
    refreshToken: answer.refreshToken,
  };
  await keep(kept);
  tell(createUser(kept, { text: answer.idToken, end: endOf(answer.expiresIn) }));
}

let attempts = 0;
let lastEntered = 0;

/** A slow sign-in that was given up for another one doesn't take the place of whoever came in by that. */
async function signIn(question: Promise<Welcome>, providerId?: string) {
  attempts += 1;
  const attempt = attempts;
  const answer = await question;
  if (attempt < lastEntered) throw new AuthError('auth/user-cancelled');
  if (!answer.needConfirmation) lastEntered = attempt;
  await enter(answer, providerId);
}

/** A record that can't be read counts as nobody. */
async function readKept(): Promise<Kept | null> {
  try {
    return JSON.parse((await secrets.getItem(KEY)) ?? 'null');
  } catch {
    return null;
  }
}

void readKept().then((kept) => known || tell(kept && createUser(kept)));

function toForm(credential: Credential) {
  const form = new URLSearchParams({ providerId: credential.provider });
  if ('idToken' in credential) form.set('id_token', credential.idToken);
  else form.set('access_token', credential.accessToken);
  if ('nonce' in credential) form.set('nonce', credential.nonce);
  return form.toString();
}

const signInWithEmail = (email: string, password: string) =>
  signIn(askAccounts('signInWithPassword', { email, password }), 'password');

export const auth: Auth = {
  currentUser: () => user,
  onAuthStateChanged(listener) {
    const end = changes.listen(listener);
    let ended = false;
    // Whoever comes before the first state is known hears of it as of any change.
    if (known) queueMicrotask(() => ended || listener(user));
    return () => {
      ended = true;
      end();
    };
  },
  createAccount: (email, password) => signIn(askAccounts('signUp', { email, password }), 'password'),
  signInWithEmail,
  signInWithCustomToken: (token) => signIn(askAccounts('signInWithCustomToken', { token })),
  signInWithCredential: (credential) =>
    signIn(
      askAccounts('signInWithIdp', { postBody: toForm(credential), requestUri: 'http://localhost' }),
      credential.provider,
    ),
  reauthenticate: signInWithEmail,
  async updatePassword(password) {
    const idToken = await user?.getIdToken();
    await enter(await askAccounts('update', { idToken, password }), 'password');
  },
  sendPasswordResetEmail: async (email) => {
    await askAccounts('sendOobCode', { requestType: 'PASSWORD_RESET', email });
  },
  signOut,
};
