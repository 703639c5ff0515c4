import type { ToastShowParams } from 'react-native-toast-message';
import { createEmitter } from '@/platform/emitter';

type Toast = ToastShowParams | null;

const toasts = createEmitter<Toast>();
let isHeard = false;
// The host's code comes after the first screen; a toast that is earlier waits for it.
let early: Toast = null;

/** A toast to show, or null to hide the one that shows. Who asks needs none of the code that draws it. */
export const toastBus = {
  emit(toast: Toast) {
    if (isHeard) toasts.emit(toast);
    else early = toast;
  },
  listen(show: (toast: Toast) => void) {
    if (!isHeard && early) show(early);
    isHeard = true;
    return toasts.listen(show);
  },
};
