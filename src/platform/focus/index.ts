import { AccessibilityInfo } from 'react-native';
import type { CameByKey, FollowScreenReader, HoldFocus, OutOfReach, StaysInside } from './contract';

// Screen readers find their way back by themselves when the layer has gone.
export const holdFocus: HoldFocus = (layer) => {
  AccessibilityInfo.sendAccessibilityEvent(layer, 'focus');
  return () => {};
};

// Hardly a phone has keys that move the focus.
export const cameByKey: CameByKey = () => false;
export const staysInside: StaysInside = () => false;
export const outOfReach: OutOfReach = (isOut) => ({ 'aria-hidden': isOut });

export const followScreenReader: FollowScreenReader = (tell) => {
  void AccessibilityInfo.isScreenReaderEnabled().then(tell);
  const listening = AccessibilityInfo.addEventListener('screenReaderChanged', tell);
  return () => listening.remove();
};
