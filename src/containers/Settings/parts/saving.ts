import { showShortToast, tellRefusal } from '@/shared/toasts';
import { useBusy } from '@/store/hooks/useBusy';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';

export const toastNotSaved = () => showShortToast(t('settings/notSaved'));

/** One save at a time. What its answer leads to waits until the screen shows. With entries, closing it asks first. */
export function useSaving(hasEntries = false) {
  const screen = useScreen();
  const [isSaving, whileSaving] = useBusy();
  useLeaveGuard(hasEntries, { isSending: isSaving });

  return {
    isSaving,
    whenBack: screen.whenBack,
    refuse: (tell = toastNotSaved) => tellRefusal(screen, t('settings/notSaved'), tell),
    leave: () => screen.whenBack(() => screen.goBack()),
    /** Makes a press handler of the work. */
    saving: (work: () => Promise<void>) => () => whileSaving(work),
  };
}
