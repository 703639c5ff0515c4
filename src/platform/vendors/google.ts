/*
 * Translates between Google's library and the app's contract: failures get the codes of
 * `googleStatus`, and a cancelled window becomes an error.
 */
import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { cancelledAtGoogle, googleStatus, type SignInProviders } from '../signIn/contract';
import { codeOf, quietly } from './calls';

/** The library's codes come from its native half, and are not their names. */
function rename(error: unknown): never {
  // A code outside this map finds nothing, and the error is thrown on unchanged; a renamed one
  // keeps the original as its cause.
  const code = new Map<unknown, string>([
    [statusCodes.IN_PROGRESS, googleStatus.inProgress],
    [statusCodes.PLAY_SERVICES_NOT_AVAILABLE, googleStatus.noPlayServices],
  ]).get(codeOf(error));
  throw code ? Object.assign(new Error(code, { cause: error }), { code }) : error;
}

export const google: SignInProviders['google'] = {
  configure: (options) => GoogleSignin.configure(options),
  async hasPlayServices() {
    await GoogleSignin.hasPlayServices().catch(rename);
  },
  async signIn() {
    const answer = await GoogleSignin.signIn().catch(rename);
    // The library resolves on cancelling, whereas the contract wants a failure.
    if (answer.type === 'cancelled') throw cancelledAtGoogle();
    return { idToken: answer.data.idToken };
  },
  signOut: () => quietly(GoogleSignin.signOut),
};
