import { appleAuthAndroid } from '@invertase/react-native-apple-authentication';
import { settings } from '@/config/settings';
import { cancelled, type SignInProviders } from '../signIn/contract';

/** On Android, Apple's page opens in a web view, which keeps no session. */
export const apple: SignInProviders['apple'] = {
  isSupported: appleAuthAndroid.isSupported,
  async login() {
    // Each call draws a new nonce. Apple gets its hash, and the answer holds it plain, as the sign-in service wants it.
    appleAuthAndroid.configure({
      clientId: settings.APPLE_CLIENT_ID,
      redirectUri: settings.APPLE_REDIRECT_URL,
    });
    try {
      const { id_token, nonce = '', code } = await appleAuthAndroid.signIn();
      return { identityToken: id_token ?? null, nonce, authorizationCode: code };
    } catch (error) {
      // The reason stands in the message, not in the code.
      throw (error as Error).message === appleAuthAndroid.Error.SIGNIN_CANCELLED ? cancelled() : error;
    }
  },
  async logout() {},
};
