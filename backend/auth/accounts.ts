/*
 * Answers the operations of the sign-in protocol from the accounts in `world.signIns`. An
 * operation checks what was sent, finds or changes an account, and in most cases returns fresh
 * tokens through `welcome`. A failed check leaves through `refuse`, which throws, so the lines
 * after it can rely on the check. Accounts have the lower-cased email as their id. `resetCodes` is
 * shared with the page that plays the reset mail.
 */
import { randomBytes } from 'node:crypto';
import { world } from '../world';
import { refuse } from './refusal';
import { createIdToken, createRefreshToken, readIdToken, type Identity } from './tokens';

type Sent = Record<string, string | undefined>;

const find = (email: string) => world.signIns.get(email.toLowerCase());

/** What the service answers to everyone whom it signs in. */
const welcome = (identity: Identity, more: object = {}) => ({
  localId: identity.email,
  email: identity.email,
  idToken: createIdToken(identity),
  refreshToken: createRefreshToken(identity),
  expiresIn: '3600',
  ...more,
});

function checkAddress(email = '') {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) refuse('INVALID_EMAIL');
  return email.toLowerCase();
}

/**
 * Emptiness is tested first, because empty text would otherwise be refused as weak. Five
 * characters are refused, six pass.
 */
function checkNewPassword(password = '') {
  if (!password) refuse('MISSING_PASSWORD');
  if (password.length < 6) refuse('WEAK_PASSWORD : Password should be at least 6 characters');
  return password;
}

/** Signs in with what another service vouches for; the first time, that makes the account. */
function enter({ email, provider }: Identity) {
  // Looked up before the account is added, since `isNewUser` tells how things stood before this
  // sign-in.
  const known = find(email);
  if (!known) world.signIns.add({ id: email.toLowerCase(), provider });
  return welcome({ email: email.toLowerCase(), provider }, { isNewUser: !known });
}

/**
 * Finds the account that an identity token speaks for. A valid token alone isn't enough: its
 * account may be gone by now, which has an error code of its own.
 */
const owner = (idToken = '') => {
  const identity = readIdToken(idToken) ?? refuse('INVALID_ID_TOKEN');
  return { identity, account: find(identity.email) ?? refuse('USER_NOT_FOUND') };
};

/** Codes of reset mails that nobody used yet, with the address that each belongs to. */
export const resetCodes = new Map<string, string>();

/** The service's operations under the names of its protocol. */
export const operations: Record<string, (sent: Sent) => object> = {
  'accounts:signUp'(sent) {
    const email = checkAddress(sent.email);
    const password = checkNewPassword(sent.password);
    if (find(email)) refuse('EMAIL_EXISTS');
    world.signIns.add({ id: email, provider: 'password', password });
    return welcome({ email, provider: 'password' });
  },

  'accounts:signInWithPassword'(sent) {
    const email = checkAddress(sent.email);
    if (!sent.password) refuse('MISSING_PASSWORD');
    const account = find(email) ?? refuse('EMAIL_NOT_FOUND');
    // An account that `enter` made has no password until one is set, so any password sent for it
    // is refused here.
    if (account.password !== sent.password) refuse('INVALID_PASSWORD');
    return welcome({ email, provider: 'password' }, { registered: true });
  },

  'accounts:signInWithCustomToken': ({ token = '' }) =>
    enter(readIdToken(token) ?? refuse('INVALID_CUSTOM_TOKEN')),

  'accounts:signInWithIdp'({ postBody }) {
    const body = new URLSearchParams(postBody);
    const provider = body.get('providerId') ?? '';
    const given = readIdToken(body.get('id_token') ?? body.get('access_token') ?? '');
    // The `return` also serves the types: TypeScript doesn't take a bare call of `refuse` as the
    // end of the path, and `given` would stay possibly undefined below.
    if (!given || given.provider !== provider) return refuse('INVALID_IDP_RESPONSE');
    const known = find(given.email);
    // An email belongs to the provider that it first came with. Another provider gets no tokens
    // and changes nothing; the answer names the one to sign in with.
    if (known && known.provider !== provider) {
      return { needConfirmation: true, email: given.email, verifiedProvider: [known.provider] };
    }
    return enter(given);
  },

  'accounts:lookup'({ idToken }) {
    const { id, provider } = owner(idToken).account;
    return { users: [{ localId: id, email: id, providerUserInfo: [{ providerId: provider, email: id }] }] };
  },

  'accounts:update'({ idToken, password }) {
    const { identity, account } = owner(idToken);
    // The check runs before the update, so a weak password leaves the old one in place.
    world.signIns.update(account.id, { password: checkNewPassword(password) });
    return welcome(identity);
  },

  'accounts:sendOobCode'(sent) {
    const email = checkAddress(sent.email);
    if (!find(email)) refuse('EMAIL_NOT_FOUND');
    // 18 random bytes make 24 characters that need no escaping in a link. Earlier codes for the
    // same address stay valid.
    resetCodes.set(randomBytes(18).toString('base64url'), email);
    return { email };
  },

  'accounts:resetPassword'({ oobCode = '', newPassword }) {
    const email = resetCodes.get(oobCode) ?? refuse('INVALID_OOB_CODE');
    world.signIns.update(email, { password: checkNewPassword(newPassword) });
    // Comes last on purpose of order: a weak password throws above, and the code can then be used
    // for another try.
    resetCodes.delete(oobCode);
    return { email, requestType: 'PASSWORD_RESET' };
  },
};

/** A new identity token for somebody who stayed signed in. */
export function renew(identity: Identity | undefined) {
  if (!identity) return refuse('INVALID_REFRESH_TOKEN');
  // The refresh token holds no expiry, so this lookup is what ends it once the account is gone.
  if (!find(identity.email)) return refuse('USER_NOT_FOUND');
  const idToken = createIdToken(identity);
  return {
    access_token: idToken,
    id_token: idToken,
    expires_in: '3600',
    token_type: 'Bearer',
    refresh_token: createRefreshToken(identity),
    user_id: identity.email,
  };
}
