/*
 * Leaves the key to React Native's own subscriptions, so this module keeps no state.
 */
import { BackHandler } from 'react-native';
import type { BackKey } from './contract';

export const backKey: BackKey = {
  addHandler(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  attachNavigator() {},
};
