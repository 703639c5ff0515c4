import { logEvent } from '@/api/logging/analytics';
import { logError } from '@/api/logging/errors';
import { leaveOut, revokeSignCode } from '@/api/rest/account';
import { auth } from '@/platform/auth';
import { links } from '@/platform/links';
import { app } from '@/platform/restart';
import { markScreen } from '@/store/navigation/screen';
import { isAppleSingIn, tellUserChange } from '@/store/session';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { OWN_WORDS, type Reason } from '../rules';

async function leaveUserAccount(note: string, reason: Reason) {
  if (isAppleSingIn()) await revokeSignCode();
  return (await leaveOut(note, reason, 'force'))?.ret === true;
}

/** Closes the account; the app then starts anew without anybody signed in. */
export async function withdraw(note: string, reason: Reason) {
  const screen = markScreen();
  const showErrorAlert = () => screen.whenBack(() => oneButtonAlert(t('alert'), t('alertError'), 'OK'));

  try {
    if (!(await leaveUserAccount(note, reason))) {
      showErrorAlert();
      return;
    }
    logEvent('withdraw', { delete_reason: reason === OWN_WORDS ? note : `unsubscribe/list/${reason}` });
    await tellUserChange(0);
    void links.forgetLaunch();
    await auth.signOut().catch(logError);
    // The form stays busy until the app starts anew: there is no account left to close.
    await new Promise<never>(() => setTimeout(app.restart, 500));
  } catch (error) {
    logError(error);
    showErrorAlert();
  }
}
