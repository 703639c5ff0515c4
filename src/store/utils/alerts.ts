import { showAlert, type AlertButton } from '@/platform/alert';
import type { Screen } from '../navigation/screen';
import { t } from '../texts';

export const alertWithOK = (title: string, message = '', buttons: AlertButton[] = []) =>
  showAlert(title, message, [...buttons, { text: t('ok') }]);

export const oneButtonAlert = (title: string, message: string, text: string, onPress?: () => void) =>
  showAlert(title, message, [{ text, onPress }]);

const closing = new WeakSet<Screen>();

/** For a screen that has nothing to show: it says so once the person is there, and closes. */
export function alertAndClose(screen: Screen, title: string) {
  // Who was away reads again, and finds the same.
  if (closing.has(screen)) return;
  closing.add(screen);
  screen.whenBack(() => oneButtonAlert(title, '', t('ok'), () => screen.goBack()));
}

/** The first button only closes the alert; the second one acts, and can't be taken back. */
export const selectionAlert = (
  title: string,
  message: string,
  cancelText: string,
  okText: string,
  onPress: () => void,
) => showAlert(title, message, [{ text: cancelText }, { text: okText, style: 'destructive', onPress }]);

/** The same question, which ends with its answer: true for the second button. */
export const askFor = (title: string, message: string, cancelText: string, okText: string) =>
  new Promise<boolean>((answer) => {
    showAlert(title, message, [
      { text: cancelText, style: 'cancel', onPress: () => answer(false) },
      { text: okText, style: 'destructive', onPress: () => answer(true) },
    ]);
  });

/** Something was not done, and there is no more to say than to try again. */
export const alertRetry = () => alertWithOK(t('alert/exceptionTitle'), t('feed/alert/retry'));
