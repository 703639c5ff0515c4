/*
 * Fits Facebook's library to the sign-in and analytics contracts. Login, token and permissions
 * pass their results or failures on, while logging out and the event calls go through `quietly`
 * and never reject.
 */
import {
  AccessToken,
  AppEventsLogger,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Settings,
} from 'react-native-fbsdk-next';
import type { FacebookEvents } from '../analytics/contract';
import type { SignInProviders } from '../signIn/contract';
import { flatten, quietly } from './calls';

export const facebook: SignInProviders['facebook'] = {
  logIn: (permissions) => LoginManager.logInWithPermissions(permissions),
  async currentAccessToken() {
    const token = await AccessToken.getCurrentAccessToken();
    // Null, for nobody signed in, passes through as it is.
    return token && { accessToken: token.accessToken };
  },
  // Also ends after a refusal, so that the session is closed either way.
  withdrawPermissions: (accessToken) =>
    new Promise((resolve) => {
      new GraphRequestManager()
        .addRequest(new GraphRequest('/me/permissions', { accessToken, httpMethod: 'DELETE' }))
        .addBatchCallback(() => resolve())
        .start();
    }),
  logOut: () => quietly(() => LoginManager.logOut()),
};

export const facebookEvents: FacebookEvents = {
  initialize: () => quietly(() => Settings.initializeSDK()),
  // `flatten` runs inside the callback, so its errors are swallowed too. It turns { paid: true,
  // note: null } into { paid: 'true' }.
  logEvent: (name, properties) => void quietly(() => AppEventsLogger.logEvent(name, flatten(properties))),
  // The library's switch of that name does nothing on Android.
  setAdvertiserTracking: (allowed) => void quietly(() => Settings.setAdvertiserIDCollectionEnabled(allowed)),
};
