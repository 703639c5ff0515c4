import { succeeded } from '@/api/graphql/answer';
import { removeMatching } from '@/api/graphql/matching';
import { showShortToast } from '@/shared/toasts';
import { t } from '@/store/texts';

/** Deletes entries of a history. A refusal is told to the person. */
export async function removeResults(...entries: Parameters<typeof removeMatching>) {
  if (!succeeded(await removeMatching(...entries))) showShortToast(t('error/share'));
}
