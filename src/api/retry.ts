import { showAlert } from '@/platform/alert';
import { app } from '@/platform/restart';
import { t } from '@/store/texts';

const RETRY_DELAY = 1000;

/** Asks whether to try again; back gives the fallback. */
export const handleNetworkRetry = <Result, Fallback = object>(
  retryFn: () => Promise<Result>,
  fallback = {} as Fallback,
): Promise<Result | Fallback> =>
  new Promise((resolve, reject) => {
    const retry = () => setTimeout(() => void retryFn().then(resolve, reject), RETRY_DELAY);
    showAlert(t('system/network_error_title'), t('system/network_error_body'), [
      { text: t('system/back'), onPress: () => resolve(fallback) },
      { text: t('system/retry'), onPress: retry },
    ]);
  });

/** The retry wrapper without a dialog. */
export const handleSilentNetworkRetry = <Result>(fn: () => Promise<Result>) => fn();

let isRestartAlertOpen = false;

/** For failures that leave the app unusable. One alert, however many calls fail. */
export function handleRestart(): void {
  if (isRestartAlertOpen) return;
  isRestartAlertOpen = true;
  const restart = () => {
    isRestartAlertOpen = false;
    app.restart();
  };
  showAlert('Network', t('system/restart'), [{ text: t('system/ok'), onPress: restart }]);
}
