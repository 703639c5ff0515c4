import { auth } from '@/platform/auth';
import { app } from '@/platform/restart';
import { listenOnAuthStateChange } from '@/shared/signIn';
import { commonToast, showToast } from '@/shared/toasts';
import { dispatchStore } from '@/store/rootStore';
import { clearUserId } from '@/store/session';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';

/** Long enough to read the message. */
const READING_TIME = 3000;

export async function onSignOutAndRestart() {
  await auth.signOut();
  app.restart();
}

/** Nobody is signed in afterwards, and the next person's sign-in is noticed again. */
export async function forgetSignIn() {
  clearUserId();
  await auth.signOut();
  dispatchStore(listenOnAuthStateChange());
}

/** A blocked account stays outside; somebody else may try. */
export function refuseBlocked() {
  alertWithOK(t('alert'), t('errorDisable'));
  return forgetSignIn();
}

/** The back end could not check who it is. */
export async function dropFailedSignIn(textKey = 'verify-id-token-failed') {
  showToast(commonToast({ title: t(textKey), visibilityTime: READING_TIME }));
  await auth.signOut();
}

export async function dropFailedSignInAndRestart(textKey?: string) {
  await dropFailedSignIn(textKey);
  setTimeout(app.restart, READING_TIME);
}
