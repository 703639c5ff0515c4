import { isProduction } from '@/config/environment';
import { vendors } from '../vendors';
import type { SignInProviders } from './contract';
import { standIns } from './standIns';

export { GOOGLE_ERROR, googleStatus } from './contract';

export const signInProviders: SignInProviders = {
  kakao: vendors.kakao ?? standIns.kakao,
  google: vendors.google ?? standIns.google,
  apple: vendors.apple ?? standIns.apple,
  facebook: vendors.facebook ?? standIns.facebook,
};

/** A production build offers only the providers that it has keys for. */
export function isOffered(provider: keyof SignInProviders) {
  if (isProduction() && !vendors[provider]) return false;
  return provider !== 'apple' || signInProviders.apple.isSupported;
}
