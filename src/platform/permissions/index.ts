import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { PermissionsAndroid, type Permission as AndroidPermission } from 'react-native';
import type { Permission, Permissions, PermissionStatus } from './contract';

export type { Permission, PermissionStatus } from './contract';

const fullName = (permission: Permission) => `android.permission.${permission}` as AndroidPermission;

// Android doesn't tell before the next request that it would refuse one without asking.
const blocked = new Set<Permission>();

// Only the notification settings know whether notifications were switched off as a whole.
const forNotifications = (answer: { granted: boolean; canAskAgain: boolean }): PermissionStatus => {
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
};

export const permissions: Permissions = {
  async check(permission) {
    if (permission === 'POST_NOTIFICATIONS') return forNotifications(await getPermissionsAsync());
    if (await PermissionsAndroid.check(fullName(permission))) return 'granted';
    return blocked.has(permission) ? 'blocked' : 'denied';
  },
  async request(permission) {
    if (permission === 'POST_NOTIFICATIONS') return forNotifications(await requestPermissionsAsync());
    const answer = await PermissionsAndroid.request(fullName(permission));
    if (answer === PermissionsAndroid.RESULTS.GRANTED) return 'granted';
    if (answer === PermissionsAndroid.RESULTS.DENIED) return 'denied';
    blocked.add(permission);
    return 'blocked';
  },
};
