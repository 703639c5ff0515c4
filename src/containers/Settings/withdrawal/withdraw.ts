import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { leaveOut, revokeSignCode } from '@/api/rest/account';
import { isDone } from '@/api/rest/isDone';
import { forgetPerson, isAccountGone, signOut } from '@/shared/signIn';
import { tellRefusal } from '@/shared/toasts';
import { markScreen } from '@/store/navigation/screen';
import { isAppleSingIn } from '@/store/session';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { OWN_WORDS, type Reason } from '../rules';

async function leaveUserAccount(note: string, reason: Reason) {
  try {
    if (isAppleSingIn()) await revokeSignCode();
    const answer = await leaveOut(note, reason, 'force');
    if (answer?.ret && isDone(answer)) return true;
  } catch (error) {
    logError(error);
  }
  // The back end may have closed it, and only its answer be lost.
  return isAccountGone();
}

/** Closes the account; the app then starts anew without anybody signed in. */
export async function withdraw(note: string, reason: Reason) {
  const screen = markScreen();
  if (!(await leaveUserAccount(note, reason))) {
    tellRefusal(screen, t('alertError'), () => oneButtonAlert(t('alert'), t('alertError'), 'OK'));
    return;
  }
  logEvent('withdraw', { delete_reason: reason === OWN_WORDS ? note : `unsubscribe/list/${reason}` });
  await forgetPerson();
  await signOut();
  // The form stays busy until the app starts anew: there is no account left to close.
  await new Promise<never>(() => {});
}
