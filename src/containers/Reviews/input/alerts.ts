import { useNavigation } from '@react-navigation/native';
import { useGuardedBack } from '@/components/Animation';
import { showAlert } from '@/platform/alert';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';

export const onSubmitAlert = (title: string, description: string, onConfirm: () => void) =>
  showAlert(title, description, [
    { text: t('rozozaReview/cancelDelete'), style: 'cancel' },
    { text: t('rozozaReview/registReview'), onPress: onConfirm },
  ]);

export function reviewCancelAlert(leave: () => void, isLeaveFirst = false) {
  const stay = { text: t('rozozaReview/continueAlertTitle') };
  const go = { text: t('rozozaReview/cancelAlertTitle'), onPress: leave };
  const [first, second] = isLeaveFirst ? [go, stay] : [stay, go];
  showAlert(
    t('rozozaReview/cancelAlertHead'),
    t('rozozaReview/cancelAlertDesc', { nickname: getNickname() }),
    [{ ...first, style: 'cancel' }, second],
  );
}

/** The way out of a writer, for its header and the back key: it asks first, and is shut while a review is sent. */
export function useConfirmClose(isSending: boolean) {
  const navigation = useNavigation();
  const confirmClose = () => {
    if (!isSending) reviewCancelAlert(() => navigation.goBack());
  };
  useGuardedBack(confirmClose);
  return confirmClose;
}
