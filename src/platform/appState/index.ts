import { AppState as System } from 'react-native';
import type { AppState, AppStateName } from './contract';

// The system has further names for moments in which nothing can be seen.
const named = (state: string): AppStateName =>
  state === 'active' || state === 'inactive' ? state : 'background';

export const appState: AppState = {
  current: () => named(System.currentState),
  onChange(listener) {
    const subscription = System.addEventListener('change', (state) => listener(named(state)));
    return () => subscription.remove();
  },
};
