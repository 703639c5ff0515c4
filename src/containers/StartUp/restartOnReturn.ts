import { appState } from '@/platform/appState';
import { app } from '@/platform/restart';

/** Who went to the store or to a notice finds the app freshly started: it may start by now. */
export function restartOnReturn() {
  appState.onChange((state) => {
    if (state === 'active') app.restart();
  });
}
