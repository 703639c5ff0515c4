/*
 * Answers in the shapes of the real providers, with `chooseAccount` in place of their windows.
 * Kakao and Facebook keep the chosen account in a module variable, since later calls ask for it
 * again until a logout clears it; Google and Apple hand over everything at once and keep nothing.
 */
import { newId } from '../deviceInfo/newId';
import { chooseAccount } from './chooseAccount';
import { cancelled, cancelledAtGoogle, type ChosenAccount, type SignInProviders } from './contract';

let kakaoAccount: ChosenAccount | undefined;
let facebookAccount: ChosenAccount | undefined;

/** Plays the providers, with the sample accounts of the local back end. */
export const standIns: SignInProviders = {
  kakao: {
    async login() {
      // Assigned before the check, so a cancelled login also forgets the account of an earlier
      // one.
      kakaoAccount = await chooseAccount('custom');
      if (!kakaoAccount) throw cancelled();
      return { accessToken: kakaoAccount.token };
    },
    async logout() {
      kakaoAccount = undefined;
    },
    async getProfile() {
      if (!kakaoAccount) throw new Error('Nobody is signed in with Kakao.');
      return { birthyear: kakaoAccount.birthyear };
    },
  },
  google: {
    configure() {},
    async hasPlayServices() {},
    async signIn() {
      const account = await chooseAccount('google.com');
      if (!account) throw cancelledAtGoogle();
      return { idToken: account.token };
    },
    async signOut() {},
  },
  apple: {
    isSupported: true,
    async login() {
      const account = await chooseAccount('apple.com');
      if (!account) throw cancelled();
      // The nonce and the code are made up here; only the token belongs to the account.
      return { identityToken: account.token, nonce: newId(), authorizationCode: newId() };
    },
    async logout() {},
  },
  facebook: {
    async logIn() {
      facebookAccount = await chooseAccount('facebook.com');
      // Facebook reports a closed window in its answer, where the other providers throw.
      return { isCancelled: !facebookAccount };
    },
    currentAccessToken: async () => (facebookAccount ? { accessToken: facebookAccount.token } : null),
    async withdrawPermissions() {},
    async logOut() {
      facebookAccount = undefined;
    },
  },
};
