import { signInError } from '@/api/logging/errors';
import { kakaoAuth } from '@/api/rest/account';
import { settings } from '@/config/settings';
import { auth } from '@/platform/auth';
import { signInProviders } from '@/platform/signIn';
import { getUserId, setAppleSignCode } from '@/store/session';
import { clearWithSignIn, type SignInType } from '@/store/storage';
import { AuthContext } from './context';
import { AuthErrorController } from './errors';
import { setupSignInTimer } from './timer';

// Each function is true as soon as the sign-in service has accepted the person. The back end's check
// follows in the listener, whose result stands in the `auth` slice.

const { kakao, google, apple, facebook } = signInProviders;

/** Called as a provider's window opens. What it gives runs the step that the sign-in service may refuse. */
function openDoor(errors: AuthErrorController) {
  const known = getUserId();
  // Another sign-in may let somebody in meanwhile. That person stays.
  const isFree = () => getUserId() === known;
  return async (step: () => Promise<void>) => {
    if (!isFree()) return false;
    try {
      await step();
      return true;
    } catch (error) {
      if (isFree()) errors.handleFirebaseError(error);
      return false;
    }
  };
}

async function finish(type: SignInType) {
  await clearWithSignIn(type);
  setupSignInTimer();
  return true;
}

export async function kakaoLogin(): Promise<boolean> {
  const errors = AuthErrorController.withKakao();
  const enter = openDoor(errors);
  AuthContext.newKakaoSignContext();
  try {
    const { accessToken } = await kakao.login();
    if (!accessToken) {
      signInError('KakaoLogin', 'empty access token');
      errors.showFailDialog('access_token_is_empty');
      return false;
    }
    const { result, firebaseToken } = await kakaoAuth(accessToken);
    if (!result) {
      // A server that failed has said nothing about the account.
      errors.showFailDialog('KakaoResultFalse', result === false ? 'SignUpAlreadyExist' : undefined);
      return false;
    }
    const entered = await enter(() => auth.signInWithCustomToken(String(firebaseToken)));
    return entered && (await finish('kakao'));
  } catch (error) {
    errors.handleException(error);
    await kakao.logout();
    return false;
  }
}

export async function googleLogin(): Promise<boolean> {
  const errors = AuthErrorController.withGoogle();
  const enter = openDoor(errors);
  AuthContext.newGoogleSignContext();
  try {
    google.configure({
      webClientId: settings.GOOGLE_CLIENT_ID,
      offlineAccess: true,
      hostedDomain: '',
      forceCodeForRefreshToken: true,
    });
    await google.hasPlayServices();
    const { idToken } = await google.signIn();
    const entered = await enter(() =>
      auth.signInWithCredential({ provider: 'google.com', idToken: idToken ?? '' }),
    );
    return entered && (await finish('google'));
  } catch (error) {
    await google.signOut();
    errors.handleException(error);
    return false;
  }
}

export async function appleLogin(): Promise<boolean> {
  const errors = AuthErrorController.withApple();
  const enter = openDoor(errors);
  AuthContext.newAppleSignContext();
  try {
    const { identityToken: idToken, nonce, authorizationCode } = await apple.login();
    if (!idToken) return false;
    if (!(await enter(() => auth.signInWithCredential({ provider: 'apple.com', idToken, nonce }))))
      return false;
    // The back end gets it once it knows the person.
    setAppleSignCode(authorizationCode ?? '');
    return await finish('apple');
  } catch (error) {
    await apple.logout();
    errors.handleException(error);
    return false;
  }
}

/** Somebody whom the sign-in service refused has not allowed this app anything. */
async function clearFacebookSession(accessToken: string) {
  await facebook.withdrawPermissions(accessToken);
  await facebook.logOut();
}

export async function facebookLogin(): Promise<boolean> {
  const errors = AuthErrorController.withFacebook();
  const enter = openDoor(errors);
  AuthContext.newFacebookSignContext();
  try {
    if ((await facebook.logIn(['public_profile', 'email'])).isCancelled) return false;
    const token = await facebook.currentAccessToken();
    if (!token) {
      errors.showFailDialog('access_token_is_empty');
      return false;
    }
    if (!(await enter(() => auth.signInWithCredential({ provider: 'facebook.com', ...token })))) {
      void clearFacebookSession(token.accessToken).catch(() => undefined);
      return false;
    }
    return await finish('facebook');
  } catch (error) {
    void facebook.logOut().catch(() => undefined);
    errors.handleException(error);
    return false;
  }
}

export const kakaoLogout = () => kakao.logout().catch(() => undefined);
export const getKakaoUserInfo = () => kakao.getProfile().catch(() => undefined);
