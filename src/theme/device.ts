import { Platform, StatusBar, type StatusBarStyle } from 'react-native';
import { unit2x, windowH, windowW } from './scale';

const PLAIN_STATUS_BAR = 24;

/** Notched iPhones are the ones at least twice as tall as wide. */
export const isIPhoneX = () => Platform.OS === 'ios' && !Platform.isPad && longSide() / shortSide() > 2;
const longSide = () => Math.max(windowW(), windowH());
const shortSide = () => Math.min(windowW(), windowH());

export function getStatusBarHeight() {
  // Android says 0 as long as the app has no window.
  if (Platform.OS === 'android') return StatusBar.currentHeight || PLAIN_STATUS_BAR;
  if (Platform.OS === 'ios') return isIPhoneX() ? 47 : 20;
  return 0;
}

/** Android makes the status bar as tall as the cut-out, so a taller bar than usual tells of one. */
export const notch = () => (getStatusBarHeight() > PLAIN_STATUS_BAR + 4 ? getStatusBarHeight() : 0);

export const getPadding = getStatusBarHeight;

export const getBottomSpaceForIPhoneX = (fallback = 0) => (isIPhoneX() ? unit2x(34) : fallback);

export const getStatusBarProps = (barStyle: StatusBarStyle = 'dark-content', backgroundColor = '#FFF') => ({
  barStyle,
  backgroundColor,
  translucent: true,
});
