import { clipboard } from '@/platform/clipboard';
import { t } from '@/store/texts';
import { showShortToast } from './toasts';

/** Says so only once the text lies on the clipboard. */
export async function copyText(text: string, confirmation = t('copyLink/completed')) {
  showShortToast((await clipboard.copy(text)) ? confirmation : t('error/share'));
}
