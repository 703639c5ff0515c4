import type { VerifyTokenResult } from '@/api/gateway';
import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { facebookLogEventName } from '@/api/logging/facebook';
import { initRemoteConfig } from '@/api/remoteConfig';
import { saveSignCode } from '@/api/rest/account';
import { facebookEvents, firebaseAnalytics } from '@/platform/analytics';
import { ActionTypes } from '@/store/actionTypes';
import { APPLE_SIGN } from '@/store/constants/app';
import { clearUserId, getAppleSignCode } from '@/store/session';
import type { AuthState } from '@/store/slices/user';
import type { Dispatch } from '@/store/state';
import { manageStorageRankInfo } from '@/store/storage/rankConditions';
import { initialize as initAttribution } from '../links/attribution';
import { setUserLoginContext } from './loginContext';

/** The error goes too, or a screen that signs out because of it would do so again and again. */
export const nobody: AuthState = {
  userId: '',
  email: '',
  nickname: '',
  profileNm: '',
  intro: '',
  error: undefined,
};

function reportNewAccount(signType = '') {
  logEvent('sign_up');
  facebookEvents.logEvent(facebookLogEventName.completedRegistration, {
    fb_registration_method: signType,
    fb_currency: 'KRW',
  });
}

const authData = (reply: VerifyTokenResult): AuthState => ({
  userId: reply.userId,
  email: reply.email,
  nickname: reply.nickname,
  profileNm: reply.profileNm,
  intro: reply.intro,
  phoneNumber: reply.phoneNumber,
  useYn: reply.useYn,
  authYn: reply.authYn,
  postNo: reply.postNo,
  address1: reply.address1,
  address2: reply.address2,
  token: reply.token,
  candidateNick: reply.candidateNick,
  personalColor: reply.personalColor,
  skinMatch: reply.skinMatch,
  userType: reply.userType,
  savedProfile: reply.savedProfile,
  days: reply.days,
  // What an earlier attempt left must not make this one look failed.
  error: undefined,
});

/** The back end can end an Apple account only with the code of its sign-in. */
function postVerifyTokenSignIn(signType?: string) {
  const signCode = getAppleSignCode();
  if (signType === APPLE_SIGN && signCode) void saveSignCode(signType, signCode);
}

function letIn(dispatch: Dispatch, reply: VerifyTokenResult) {
  const { userId = 0, token = '', signType, created = false } = reply;
  firebaseAnalytics.setUserId(String(userId));
  initAttribution(userId, dispatch);
  if (created) reportNewAccount(signType);
  void manageStorageRankInfo({ isNewUser: created });

  setUserLoginContext(userId, token, reply);
  postVerifyTokenSignIn(signType);
  void initRemoteConfig().catch(() => undefined);

  dispatch({ type: ActionTypes.LOAD_AUTH, data: authData(reply) });
  dispatch({ type: 'FETCH_ALL_MISSIONS' });
  dispatch({ type: 'FETCH_ACTION_ACHIEVEMENTS' });
  dispatch({ type: 'FETCH_POST_LOGIN' });
}

/** Nobody is in. The sign-in screens tell why, and sign out. */
export function keepOut(dispatch: Dispatch, reason?: string) {
  clearUserId();
  dispatch({ type: ActionTypes.LOAD_AUTH, data: { ...nobody, error: reason || 'unknown' } });
}

/** Turns the back end's answer into the app's state; true when the person is in. */
export function postFirebaseLogin(dispatch: Dispatch, reply: VerifyTokenResult): boolean {
  if (reply.succ) {
    letIn(dispatch, reply);
    return true;
  }
  logError('firebase_id_fail');
  keepOut(dispatch, reply.reason);
  return false;
}
