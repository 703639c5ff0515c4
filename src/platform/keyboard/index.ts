/*
 * Answers the `Keyboard` contract straight from React Native's keyboard module and keeps no state
 * of its own.
 */
import { Keyboard as System } from 'react-native';
import type { Keyboard } from './contract';

export type { KeyboardShown } from './contract';

export const keyboard: Keyboard = {
  isShown: () => System.isVisible(),
  // Without metrics no keyboard is up, so it covers 0 points.
  height: () => System.metrics()?.height ?? 0,
  onShown(listener) {
    const subscription = System.addListener('keyboardDidShow', listener);
    return () => subscription.remove();
  },
  onHidden(listener) {
    // The arrow function drops the system's event, as the contract promises a listener without
    // arguments.
    const subscription = System.addListener('keyboardDidHide', () => listener());
    return () => subscription.remove();
  },
  dismiss: () => System.dismiss(),
  // On a phone only scroll views put it away.
  keepUp: () => undefined,
};
