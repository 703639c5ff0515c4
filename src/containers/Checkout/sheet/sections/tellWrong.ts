import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';

let isUp = false;
let next: (() => void) | undefined;

/**
 * Says what is wrong with a field. In a browser the press that pays leaves the field first, and both find it wrong:
 * the second then adds no alert, only what comes after it.
 */
export function tellWrong(title: string, then?: () => void) {
  next = then ?? next;
  if (isUp) return;
  isUp = true;
  oneButtonAlert(title, '', t('ok'), () => {
    const goOn = next;
    isUp = false;
    next = undefined;
    goOn?.();
  });
}
