/*
 * Keeps the toast on show in a module variable, so that components outside the host can follow it.
 */
import { useSyncExternalStore } from 'react';
import type { ToastShowParams } from 'react-native-toast-message';
import { createEmitter } from '@/platform/emitter';

let standing: ToastShowParams | undefined;
const changes = createEmitter();

/** The host says which toast it shows. */
export function setStanding(toast?: ToastShowParams) {
  // Must precede the emit, as listeners read this variable.
  standing = toast;
  changes.emit();
}

export const useStanding = () => useSyncExternalStore(changes.listen, () => standing);
