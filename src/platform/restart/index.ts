import { reloadAppAsync } from 'expo';
import { AppState, BackHandler } from 'react-native';
import { flushEvents } from '../analytics/collector';
import type { Restart } from './contract';

/** How long a restart waits for the last events to go out. */
const PATIENCE = 1000;

function reload() {
  const enough = new Promise((resolve) => setTimeout(resolve, PATIENCE));
  void Promise.race([flushEvents(), enough]).then(() => reloadAppAsync());
}

export const app: Restart = {
  restart: reload,
  exit() {
    // Android only puts the app away and keeps it running.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      reload();
    });
    BackHandler.exitApp();
  },
};
