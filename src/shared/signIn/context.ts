import { logError } from '@/api/logging/errors';
import type { ProviderRecord } from '@/platform/auth';
import { APPLE_SIGN } from '@/store/constants/app';

const providers = {
  GOOGLE: 'google.com',
  APPLE: APPLE_SIGN,
  FACEBOOK: 'facebook.com',
  EMAIL: 'password',
  /** Kakao accounts: they come with a token of our own back end. */
  CUSTOM: 'custom',
} as const;

/** The provider of the last sign-in that was tried in this run, whether or not it worked. */
let signProvider: string | undefined;
const remember = (provider: string) => () => {
  signProvider = provider;
};

export const AuthContext = {
  newGoogleSignContext: remember(providers.GOOGLE),
  newAppleSignContext: remember(providers.APPLE),
  newFacebookSignContext: remember(providers.FACEBOOK),
  newKakaoSignContext: remember(providers.CUSTOM),
  newEmailSignContext: remember(providers.EMAIL),
  lastSignInProvider: () => signProvider,
  isEmailSignContext: () => signProvider === providers.EMAIL,

  /** Reports accounts with a password and accounts with several ways to sign in. */
  checkProviderData(data: ProviderRecord[]) {
    try {
      if (signProvider === providers.EMAIL) logError('auth/password', { reason: 'password', data });
      else if (data.length > 1) logError('auth/password', { reason: 'multi provider', data });
    } catch {
      logError('auth/password', { reason: 'checkProviderData exception' });
    }
  },
};
