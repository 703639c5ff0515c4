import { showAlert } from '@/platform/alert';
import { app } from '@/platform/restart';
import { t } from '@/store/texts';
import { yieldFor } from '@/store/utils/wait';

const RETRY_DELAY = 1000;

let question: Promise<boolean> | undefined;

/** One question stands for all requests that wait for the connection, and its answer holds for all. */
function askToRetry(): Promise<boolean> {
  question ??= new Promise((resolve) => {
    const answer = (again: boolean) => () => {
      question = undefined;
      resolve(again);
    };
    showAlert(
      t('system/network_error_title'),
      t('system/network_error_body'),
      [
        { text: t('system/back'), onPress: answer(false) },
        { text: t('system/retry'), onPress: answer(true) },
      ],
      { onDismiss: answer(false) },
    );
  });
  return question;
}

/** Asks whether to try again; back gives the fallback. */
export async function handleNetworkRetry<Result, Fallback = object>(
  retryFn: () => Promise<Result>,
  fallback = {} as Fallback,
): Promise<Result | Fallback> {
  if (!(await askToRetry())) return fallback;
  await yieldFor(RETRY_DELAY);
  return retryFn();
}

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
