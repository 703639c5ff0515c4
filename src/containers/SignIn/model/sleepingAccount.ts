import { restartUser } from '@/api/rest';
import { showAlert } from '@/platform/alert';
import { t } from '@/store/texts';
import { alertWithOK, oneButtonAlert } from '@/store/utils/alerts';
import { forgetSignIn, onSignOutAndRestart } from './leave';

/** The account is back in use, for which the person signs in anew. */
export const showRestartMsg = (okText = t('confirmed')) =>
  oneButtonAlert(t('alert'), t('alertRestartUser'), okText, () => void onSignOutAndRestart());

async function restart(userId: number, okText?: string) {
  if (await restartUser(userId)) return showRestartMsg(okText);
  alertWithOK(t('alert'), t('alertRestartUser/failed'));
  return forgetSignIn();
}

/** Asks the owner of a sleeping account whether to wake it up. */
export const showAlreadyUserAlert = (userId: number, okText?: string) =>
  showAlert(
    t('alert'),
    t('alertAlreadyUser'),
    [
      { text: t('cancel'), onPress: () => void onSignOutAndRestart() },
      { text: t('confirmed'), onPress: () => void restart(userId, okText) },
    ],
    { cancelable: true, onDismiss: () => void forgetSignIn() },
  );
