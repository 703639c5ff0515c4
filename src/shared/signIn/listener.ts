import { verifyIdToken } from '@/api/gateway';
import { logError } from '@/api/logging/errors';
import { handleRestart } from '@/api/retry';
import { auth, type AuthUser } from '@/platform/auth';
import { ActionTypes } from '@/store/actionTypes';
import type { Dispatch, Thunk } from '@/store/state';
import { AuthContext } from './context';
import { keepOut, nobody, postFirebaseLogin } from './postLogin';
import { isGone } from './renewal';
import { noteAuthState } from './timer';

async function refuse(user: AuthUser, reason?: string) {
  logError('verify_id_token_password', {
    uid: user.uid,
    providers: user.providerData.map(({ providerId }) => providerId),
    reason,
  });
  await auth.signOut();
  handleRestart();
}

let early: { uid: string; renewal: Promise<unknown> } | undefined;

/** Renews the token of whoever stayed signed in while the app still asks whether it may start. */
export function renewTokenEarly() {
  const end = auth.onAuthStateChanged((user) => {
    end();
    if (user) early = { uid: user.uid, renewal: user.getIdToken(true).catch(() => undefined) };
  });
}

async function getFreshToken(user: AuthUser) {
  const renewed = early?.uid === user.uid;
  await early?.renewal;
  early = undefined;
  return user.getIdToken(!renewed);
}

/** Asks the back end about somebody whom the sign-in service knows. True when the person is in. */
async function verify(user: AuthUser, dispatch: Dispatch): Promise<boolean> {
  const idToken = await getFreshToken(user);
  AuthContext.checkProviderData(user.providerData);
  const reply = await verifyIdToken(idToken, AuthContext.lastSignInProvider());
  // Meanwhile somebody else may have signed in, or nobody be left.
  if (auth.currentUser()?.uid !== user.uid) return false;
  if (!reply) throw new Error('no reply');
  if (reply.succ !== false) return postFirebaseLogin(dispatch, reply);
  await refuse(user, reply.reason);
  return false;
}

async function verifyOrAlert(user: AuthUser, dispatch: Dispatch) {
  try {
    return await verify(user, dispatch);
  } catch (error) {
    logError('verify_id_token_error', String(error));
    const failure = error as { code?: unknown };
    if (isGone(failure)) keepOut(dispatch, String(failure.code));
    else handleRestart();
    return false;
  }
}

/** Follows who is signed in until the back end has let somebody in. */
export const listenOnAuthStateChange = (): Thunk => (dispatch) => {
  const end = auth.onAuthStateChanged(async (user) => {
    noteAuthState();
    if (!user) dispatch({ type: ActionTypes.LOAD_AUTH, data: nobody });
    else if (await verifyOrAlert(user, dispatch)) end();
  });
};
