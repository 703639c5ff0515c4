import { IsIOS } from '@/config/environment';
import { getStatusBarHeight, isIPhoneX, notch } from '@/theme/device';
import { vh } from '@/theme/scale';

/** True in the browser too: it plays an Android phone. */
export const isAndroid = () => !IsIOS;
export const isIOS = () => IsIOS;
export const isIphoneX = isIPhoneX;

/** The height of a navigation header in design points. */
export const platformOffset = IsIOS ? 44 : 56;

export function getHeaderHeight() {
  const cutOut = !IsIOS && notch() > 50 ? notch() - 48 : 0;
  return getStatusBarHeight() + platformOffset - cutOut;
}

export const getHeightExceptHeader = ({ offset = 0 }: { offset?: number } = {}) =>
  vh(100) - getHeaderHeight() - offset;
