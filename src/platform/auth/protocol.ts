import { settings } from '@/config/settings';

/** An error of the sign-in service, under the code that its client libraries give it. */
export class AuthError extends Error {
  constructor(
    readonly code: string,
    message = code,
  ) {
    super(message);
    this.name = 'AuthError';
  }
}

/** The codes that are not simply the service's own word in small letters. */
const codes: Record<string, string> = {
  CREDENTIAL_MISMATCH: 'custom-token-mismatch',
  CREDENTIAL_TOO_OLD_LOGIN_AGAIN: 'requires-recent-login',
  EMAIL_EXISTS: 'email-already-in-use',
  EMAIL_NOT_FOUND: 'user-not-found',
  INVALID_ID_TOKEN: 'invalid-user-token',
  INVALID_IDP_RESPONSE: 'invalid-credential',
  INVALID_LOGIN_CREDENTIALS: 'invalid-credential',
  INVALID_PASSWORD: 'wrong-password',
  INVALID_REFRESH_TOKEN: 'user-token-expired',
  RESET_PASSWORD_EXCEED_LIMIT: 'too-many-requests',
  TOKEN_EXPIRED: 'user-token-expired',
  TOO_MANY_ATTEMPTS_TRY_LATER: 'too-many-requests',
  USER_NOT_FOUND: 'user-token-expired',
};

/** "WEAK_PASSWORD : Password should be …" is "auth/weak-password". */
function toError(message = 'INTERNAL_ERROR') {
  const word = message.split(' ')[0]!;
  return new AuthError(`auth/${codes[word] ?? word.toLowerCase().replaceAll('_', '-')}`, message);
}

/** A service that keeps silent counts as out of reach after this time, in milliseconds. */
const TIME_LIMIT = 10_000;

type Form = 'json' | 'x-www-form-urlencoded';

async function post(url: string, form: Form, body: string) {
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), TIME_LIMIT);
  try {
    const response = await fetch(`${url}?key=${encodeURIComponent(settings.AUTH_KEY)}`, {
      method: 'POST',
      headers: { 'Content-Type': `application/${form}` },
      body,
      signal: giveUp.signal,
    });
    return { ok: response.ok, answer: await response.json() };
  } catch {
    throw new AuthError('auth/network-request-failed');
  } finally {
    clearTimeout(timer);
  }
}

async function send<Answer>(url: string, form: Form, body: string): Promise<Answer> {
  const { ok, answer } = await post(url, form, body);
  if (!ok) throw toError(answer.error?.message);
  return answer;
}

export interface Welcome {
  idToken: string;
  refreshToken: string;
  /** Seconds, as text. */
  expiresIn: string;
  /** The address belongs to an account with another way to sign in. */
  needConfirmation?: boolean;
}

/** Runs an operation on accounts, by its name in the protocol. */
export const askAccounts = <Answer = Welcome>(operation: string, sent: object) =>
  send<Answer>(
    `${settings.AUTH_URL}/accounts:${operation}`,
    'json',
    JSON.stringify({ ...sent, returnSecureToken: true }),
  );

export const renewToken = (refreshToken: string) =>
  send<{ id_token: string; refresh_token: string; expires_in: string }>(
    settings.AUTH_TOKEN_URL,
    'x-www-form-urlencoded',
    `grant_type=refresh_token&refresh_token=${encodeURIComponent(refreshToken)}`,
  );
