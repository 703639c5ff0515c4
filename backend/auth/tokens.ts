import { createHmac, timingSafeEqual } from 'node:crypto';

/** Whom the sign-in service vouches for. */
export type Identity = { email: string; provider: string };

const KEY = process.env.BACKEND_TOKEN_KEY ?? 'sample-world';
const HOUR = 3600;

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string) => createHmac('sha256', KEY).update(`identity ${text}`).digest();
const seal = (payload: object) => {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${content}.${sign(content).toString('base64url')}`;
};

/** What a token says, or nothing when it is forged or damaged. */
function open(token: string) {
  const [header = '', payload = '', signature = ''] = token.split('.');
  const given = Buffer.from(signature, 'base64url');
  const expected = sign(`${header}.${payload}`);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  return JSON.parse(Buffer.from(payload, 'base64url').toString());
}

/** A signed token in the form that the sign-in service's client library reads (JWT). */
export function createIdToken({ email, provider }: Identity, at = Date.now()): string {
  const seconds = Math.floor(at / 1000);
  return seal({
    iss: 'quorvel-local',
    aud: 'quorvel',
    sub: email,
    user_id: email,
    email,
    iat: seconds,
    auth_time: seconds,
    exp: seconds + HOUR,
    firebase: { sign_in_provider: provider, identities: { email: [email] } },
  });
}

/** Who the token is about, or nothing when it is forged, damaged or too old. */
export function readIdToken(token: string): Identity | undefined {
  const { email, exp, firebase } = open(token) ?? {};
  return exp * 1000 > Date.now() ? { email, provider: firebase.sign_in_provider } : undefined;
}

/** Keeps a person signed in: good for new identity tokens until the account is gone. */
export const createRefreshToken = (identity: Identity) => seal({ refreshes: identity });
export const readRefreshToken = (token: string): Identity | undefined => open(token)?.refreshes;
