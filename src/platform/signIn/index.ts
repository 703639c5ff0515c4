import { newId } from '../deviceInfo/newId';
import { chooseAccount } from './chooseAccount';
import { googleStatus, type ChosenAccount, type SignInProviders } from './contract';

export { googleStatus } from './contract';

/** How Google's errors call themselves in their text. */
export const GOOGLE_ERROR = 'GoogleSignInError';

const cancelled = () => new Error('The sign-in was cancelled.');
const googleError = (code: string) => Object.assign(new Error(`${GOOGLE_ERROR}: ${code}`), { code });

// The providers' own libraries need an app that is registered with them; until then their part is played here.
let kakaoAccount: ChosenAccount | undefined;
let facebookAccount: ChosenAccount | undefined;

export const signInProviders: SignInProviders = {
  kakao: {
    async login() {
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
      if (!account) throw googleError(googleStatus.cancelled);
      return { idToken: account.token };
    },
    async signOut() {},
  },
  apple: {
    isSupported: true,
    async login() {
      const account = await chooseAccount('apple.com');
      if (!account) throw cancelled();
      return { identityToken: account.token, nonce: newId(), authorizationCode: newId() };
    },
    async logout() {},
  },
  facebook: {
    async logIn() {
      facebookAccount = await chooseAccount('facebook.com');
      return { isCancelled: !facebookAccount };
    },
    currentAccessToken: async () => (facebookAccount ? { accessToken: facebookAccount.token } : null),
    async withdrawPermissions() {},
    async logOut() {
      facebookAccount = undefined;
    },
  },
};
