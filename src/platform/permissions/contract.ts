/** Named as Android names them, without "android.permission." */
export type Permission =
  | 'CAMERA'
  | 'READ_MEDIA_IMAGES'
  | 'READ_MEDIA_VIDEO'
  | 'READ_EXTERNAL_STORAGE'
  | 'READ_CONTACTS'
  | 'POST_NOTIFICATIONS';

/** "denied" may still be asked for, "blocked" only changes in the system settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  check: (permission: Permission) => Promise<PermissionStatus>;
  /** Asks the person unless the answer is already settled. */
  request: (permission: Permission) => Promise<PermissionStatus>;
}
