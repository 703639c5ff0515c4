import { opener } from '@/platform/opener';
import { t } from '@/store/texts';
import { showShortToast } from './toasts';

/** Opens where a page or banner of our own leads: to a web page, to the store, or into another company's app. */
export async function openOutside(address: string | null | undefined) {
  if (!address || (await opener.open(address)) || (await opener.openApp(address))) return;
  showShortToast(t('toast/openFailed'));
}
