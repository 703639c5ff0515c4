import { verifyIdToken } from '@/api/gateway';
import { setRenewal } from '@/api/signed';
import { showAlert } from '@/platform/alert';
import { auth, type AuthUser } from '@/platform/auth';
import { ActionTypes } from '@/store/actionTypes';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { getUserId, session } from '@/store/session';
import { setUserAuthData } from '@/store/session/authData';
import { updateSession } from '@/store/session/context';
import { t } from '@/store/texts';
import { AuthContext } from './context';
import { signOut } from './signOut';

/** The service says that the account is gone or closed: trying again would only fail again. */
export const isGone = ({ code }: { code?: unknown }) =>
  ['auth/user-token-expired', 'auth/user-disabled', 'auth/user-not-found'].includes(String(code));

/** Whether whoever is signed in has no account any more. Without an answer it counts as there. */
export const isAccountGone = async () =>
  (await auth
    .currentUser()
    ?.getIdToken(true)
    .then(() => false, isGone)) ?? false;

/** Signing in starts the app anew: whoever is writing may look after their text first. */
const askToSignIn = () =>
  new Promise<void>((later) => {
    showAlert(t('session/ended'), t('session/endedText'), [
      { text: t('later'), onPress: later },
      { text: t('session/signIn'), onPress: () => void signOut() },
    ]);
  });

async function askForToken(user: AuthUser) {
  try {
    const reply = await verifyIdToken(await user.getIdToken(true), AuthContext.lastSignInProvider());
    if (!reply) throw new Error('No answer about the session');
    return reply;
  } catch (error) {
    if (isGone(error as { code?: unknown })) return {};
    throw error;
  }
}

setRenewal(async () => {
  const user = auth.currentUser();
  const userId = getUserId();
  if (!user) return undefined;
  const { succ, token, userId: owner } = await askForToken(user);
  // Meanwhile the person may have left, and somebody else have come.
  if (auth.currentUser()?.uid !== user.uid || getUserId() !== userId) return undefined;
  if (succ && token && owner === userId) {
    updateSession({ accessToken: token });
    setUserAuthData(token, session().signType);
    return token;
  }
  await askToSignIn();
  return undefined;
});

/**
 * Reads anew what another phone may have changed of the person since they signed in here. What changes here meanwhile
 * wins: the answer may be older, so it is asked for once more. Rejects without one, and what is known stays.
 */
export async function renewPerson(): Promise<void> {
  const user = auth.currentUser();
  const userId = getUserId();
  const state = getRootStoreState();
  // The sign-in screens take whatever changes of a person for the answer to their sign-in.
  if (!user || state?.navigation.authState !== 'Authorized') return;
  const reply = await verifyIdToken(await user.getIdToken(), AuthContext.lastSignInProvider());
  if (getUserId() !== userId) return;
  if (!reply?.succ || reply.userId !== userId) throw new Error('No answer about the person');
  if (getRootStoreState()?.auth !== state.auth) {
    await renewPerson();
    return;
  }
  const { phoneNumber, authYn, skinMatch, personalColor, savedProfile } = reply;
  dispatchStore({
    type: ActionTypes.LOAD_AUTH,
    data: { phoneNumber, authYn, skinMatch, personalColor, savedProfile },
  });
}
