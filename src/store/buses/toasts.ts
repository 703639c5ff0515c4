import type { ToastShowParams } from 'react-native-toast-message';
import { createEmitter } from '@/platform/emitter';

/** A toast to show, or null to hide the one that shows. Who asks needs none of the code that draws it. */
export const toastBus = createEmitter<ToastShowParams | null>();
