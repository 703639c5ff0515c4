import type { AppStateStatus } from 'react-native';
import { getUserId, setAppActive } from '@/store/session';
import { activateApp, deactivateApp } from './background';

/** Tells the app when it comes to the front and when it leaves it. */
export function createAppStateHandler(initial: AppStateStatus) {
  let appState = initial;
  setAppActive(initial === 'active');
  return function handleAppStateChange(nextState: AppStateStatus) {
    setAppActive(nextState === 'active');
    if (nextState === 'active' && (appState === 'inactive' || appState === 'background')) void activateApp();
    if (nextState === 'background' && getUserId() > 0) deactivateApp();
    appState = nextState;
  };
}
