import { useIsFocused } from '@react-navigation/native';
import { showShortToast, tellDone, tellRefusal } from '@/shared/toasts';
import { useAfter } from '@/store/hooks/timing';
import { useBusy } from '@/store/hooks/useBusy';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';

export const toastNotSaved = () => showShortToast(t('settings/notSaved'));

/** How long a screen says that it is done before it closes. */
const LINGER = 1000;

/**
 * One save at a time. What its answer leads to waits until the screen shows. With entries, closing it asks first. Once
 * it `isDone` it closes by itself, and a link that came meanwhile opens then.
 */
export function useSaving(hasEntries: boolean, isDone = false) {
  const screen = useScreen();
  const [isSaving, whileSaving] = useBusy();
  const isClosing = useIsFocused() && isDone;
  useLeaveGuard(hasEntries && !isDone, { isSending: isSaving || isClosing });
  const finish = (tell: () => void) => void tellDone(screen.finish(), t('editProfile/success'), tell);
  const leave = () => finish(() => screen.goBack());
  useAfter(LINGER, leave, isDone);

  return {
    isSaving,
    whenBack: screen.whenBack,
    refuse: (tell = toastNotSaved) => tellRefusal(screen, t('settings/notSaved'), tell),
    /** For what the server has: tells it once the screen shows, and asks no more before that closes. */
    finish,
    leave,
    /** Makes a press handler of the work. */
    saving: (work: () => Promise<void>) => () => whileSaving(work),
  };
}
