import { restartUser } from '@/api/rest/account';
import { isDone } from '@/api/rest/isDone';
import { showAlert } from '@/platform/alert';
import { t } from '@/store/texts';
import { alertWithOK, oneButtonAlert } from '@/store/utils/alerts';
import { forgetSignIn, signOutAndRestart } from './leave';

/** The account is back in use, for which the person signs in anew. */
export const showRestartMsg = () =>
  oneButtonAlert(t('alert'), t('alertRestartUser'), t('confirmed'), () => void signOutAndRestart());

async function restart(userId: number) {
  if (isDone(await restartUser(userId).catch(() => undefined))) return showRestartMsg();
  alertWithOK(t('alert'), t('alertRestartUser/failed'));
  return forgetSignIn();
}

/** Asks the owner of a sleeping account whether to wake it up. */
export const showAlreadyUserAlert = (userId: number) =>
  showAlert(
    t('alert'),
    t('alertAlreadyUser'),
    [
      { text: t('cancel'), onPress: () => void signOutAndRestart() },
      { text: t('confirmed'), onPress: () => void restart(userId) },
    ],
    { cancelable: true, onDismiss: () => void forgetSignIn() },
  );
