import { t } from '@/store/texts';

type Texts = Readonly<Record<string, string>>;

/** Without a connection every request ends the same way. */
const offline = { 'auth/network-request-failed': 'errorOffline', 'auth/too-many-requests': 'errorTooOften' };

const signInTexts: Texts = {
  ...offline,
  'auth/user-not-found': 'errorNotFound',
  'auth/wrong-password': 'errorWrongPw',
  // Services that keep to themselves which addresses they know give one code for both.
  'auth/invalid-credential': 'errorWrongPw',
  'auth/invalid-email': 'errorEmail',
  'auth/user-disabled': 'errorDisable',
};

const signUpTexts: Texts = {
  ...offline,
  'auth/email-already-in-use': 'errorEmailAlreadyUse',
  'auth/invalid-email': 'errorEmail',
  'auth/operation-not-allowed': 'errorNotAllowed',
  'auth/weak-password': 'errorWeakPassword',
};

const resetTexts: Texts = {
  ...offline,
  'auth/invalid-email': 'errorEmail',
  'auth/user-not-found': 'errorNotFound',
};

const codeOf = (error: unknown) => String((error as { code?: unknown } | undefined)?.code);

/** A service may refuse for reasons that the app has never heard of. */
const messageOf = (texts: Texts, code: string) => t(texts[code] ?? 'unknownFail');

/** What went wrong in a sign-in with an address. */
export const getErrMessage = (code: string) => messageOf(signInTexts, code);

/** Which of the two things that a sign-in asks for the message is about. */
export const isPwdError = (message: string) =>
  [t('errorWrongPw'), t('passwordInput/errorPasswordLength')].includes(message);

export const signInFailure = (error: unknown) => getErrMessage(codeOf(error));

export function signUpError(error: unknown): { about: 'email' | 'password'; message: string } {
  const code = codeOf(error);
  return {
    about: code === 'auth/weak-password' ? 'password' : 'email',
    message: messageOf(signUpTexts, code),
  };
}

export const resetFailure = (error: unknown) => messageOf(resetTexts, codeOf(error));
