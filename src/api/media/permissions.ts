import type { AlertButton } from '@/platform/alert';
import { deviceInfo } from '@/platform/deviceInfo';
import { opener } from '@/platform/opener';
import { permissions, type Permission } from '@/platform/permissions';
import { t } from '@/store/texts';
import { checkAndRequestPermission } from '@/store/utils/platform';

const hasMediaPermissions = deviceInfo.apiLevel() >= 33;

export const ANDROID_IMAGE_PERMISSIONS: Permission = hasMediaPermissions
  ? 'READ_MEDIA_IMAGES'
  : 'READ_EXTERNAL_STORAGE';
/** For requests that a screen makes by itself. */
export const RN_ANDROID_IMAGE_PERMISSIONS = ANDROID_IMAGE_PERMISSIONS;
export const ANDROID_MEDIA_PERMISSIONS: Permission[] = hasMediaPermissions
  ? ['READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO']
  : ['READ_EXTERNAL_STORAGE'];

/** True when it may be used. Somebody who hasn't decided yet is asked. */
export const handlePermission = (permission: Permission) => checkAndRequestPermission(permission);

/** Whether photos may be read. */
export const checkAlbumPermission = () => handlePermission(ANDROID_IMAGE_PERMISSIONS);

/** Whether photos and videos may be read. Nothing is asked for once one of the two is blocked. */
export async function checkMediaPermission() {
  const states = await Promise.all(
    ANDROID_MEDIA_PERMISSIONS.map((permission) => permissions.check(permission)),
  );
  if (states.includes('blocked')) return false;
  for (const permission of ANDROID_MEDIA_PERMISSIONS) if (!(await handlePermission(permission))) return false;
  return true;
}

/** An alert's button that leads to the app's page in the system settings. */
export const getAlertButtonForOpeningSetting = (afterOpen?: () => void): AlertButton => ({
  text: t('permission/gotoSetting'),
  async onPress() {
    await opener.openSettings();
    afterOpen?.();
  },
});
