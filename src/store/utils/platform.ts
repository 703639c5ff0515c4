import { IsIOS } from '@/config/environment';
import { playHaptic } from '@/platform/haptics';
import { permissions, type Permission } from '@/platform/permissions';
import { getStatusBarHeight, HEADER_BAR_HEIGHT, isIPhoneX, notch, vh } from '@/theme';
import { hapticImpact } from '../haptics';

/** True in the browser too: it plays an Android phone. */
export const isAndroid = () => !IsIOS;
export const isIOS = () => IsIOS;
export const isIphoneX = isIPhoneX;

/** The height of a navigation header in design points. */
export const platformOffset = HEADER_BAR_HEIGHT;

export function getHeaderHeight() {
  const cutOut = !IsIOS && notch() > 50 ? notch() - 48 : 0;
  return getStatusBarHeight() + platformOffset - cutOut;
}

export const getHeightExceptHeader = ({ offset = 0 }: { offset?: number } = {}) =>
  vh(100) - getHeaderHeight() - offset;

/** iPhones answer a tap with a tap; Android phones differ too much in how that feels. */
export const iosHaptic = () => {
  if (IsIOS) playHaptic(hapticImpact);
};

/** Whether the app may use it. A permission that can still be asked for is asked for, by the caller on Android. */
export async function checkAndRequestPermission(
  permission: Permission,
  onAndroidDenied?: () => boolean | Promise<boolean>,
) {
  const status = await permissions.check(permission);
  if (status === 'granted' || status === 'limited') return true;
  if (status !== 'denied') return false;
  if (isAndroid() && onAndroidDenied) return onAndroidDenied();
  return ['granted', 'limited'].includes(await permissions.request(permission));
}
