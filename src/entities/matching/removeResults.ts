import { succeeded } from '@/api/graphql/answer';
import { removeMatching } from '@/api/graphql/matching';
import { toastForPress } from '@/shared/toasts';
import { t } from '@/store/texts';

/** Deletes entries of a history. A refusal is told to the person. */
export async function removeResults(...entries: Parameters<typeof removeMatching>) {
  const toast = toastForPress();
  if (!succeeded(await removeMatching(...entries))) toast(t('error/share'));
}
