import { showShortToast, toastRefusal } from '@/shared/toasts';
import { markScreen } from '@/store/navigation/screen';
import { getRootStoreState } from '@/store/rootStore';
import { getNickname, getUserId } from '@/store/session';
import { t } from '@/store/texts';

/** Who writes to the operators. */
export const getSender = () => ({
  userId: getUserId(),
  nickname: getNickname() ?? '',
  email: getRootStoreState()?.auth.email ?? '',
});

/** Tells the person whether the server took their inquiry, and the caller too. */
export async function confirmInquiry(request: Promise<boolean>, thanks: string) {
  const screen = markScreen();
  const isSent = await request.catch(() => false);
  if (isSent) {
    await screen.finish();
    showShortToast(thanks);
  } else toastRefusal(t('search/sendFailed'));
  return isSent;
}
