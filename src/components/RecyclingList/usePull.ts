import { toastForPress } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { t } from '@/store/texts';

/** Runs while a list is pulled. Old rows stand as if they were news, so a refusal is told. */
export function usePull(onPull: (() => Promise<boolean | undefined>) | undefined) {
  const [refreshing, pull] = useBusyCallback(async () => {
    const toast = toastForPress();
    if (await onPull?.()) toast(t('list/notRenewed/toast'));
  });
  return onPull && { refreshing, onRefresh: () => void pull() };
}
