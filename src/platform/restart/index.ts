import { reloadAppAsync } from 'expo';
import { AppState, BackHandler } from 'react-native';
import type { Restart } from './contract';

const reload = () => void reloadAppAsync();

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
