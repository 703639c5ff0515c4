/*
 * Builds the two dialogs of the review writers, the one before sending and the one before leaving.
 * Sending runs its callback from the second button alone. Leaving is wrapped in a promise that
 * answers true for go and false for stay, and useReviewGuard gives it to the leave guard as its
 * question.
 */
import { showAlert } from '@/platform/alert';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';

export const onSubmitAlert = (title: string, description: string, onConfirm: () => void) =>
  showAlert(title, description, [
    { text: t('rozozaReview/cancelDelete'), style: 'cancel' },
    { text: t('rozozaReview/registReview'), onPress: onConfirm },
  ]);

const askToLeave = (isLeaveFirst: boolean) =>
  new Promise<boolean>((answer) => {
    const stay = { text: t('rozozaReview/continueAlertTitle'), onPress: () => answer(false) };
    const go = { text: t('rozozaReview/cancelAlertTitle'), onPress: () => answer(true) };
    // The cancel style goes to whichever button comes first, so with isLeaveFirst it is the
    // leaving button that carries it.
    const [first, second] = isLeaveFirst ? [go, stay] : [stay, go];
    showAlert(
      t('rozozaReview/cancelAlertHead'),
      t('rozozaReview/cancelAlertDesc', { nickname: getNickname() }),
      [{ ...first, style: 'cancel' }, second],
    );
  });

/** A writer asks before it closes, and is shut while it sends. */
export const useReviewGuard = (isSending: boolean, hasEntries = true, isLeaveFirst = false) =>
  useLeaveGuard(hasEntries, { isSending, ask: () => askToLeave(isLeaveFirst) });
