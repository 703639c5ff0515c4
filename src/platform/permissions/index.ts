import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { PermissionsAndroid, type Permission as AndroidPermission } from 'react-native';
import type { Permission, Permissions, PermissionStatus } from './contract';

export type { Permission, PermissionStatus } from './contract';

const fullName = (permission: Permission) => `android.permission.${permission}` as AndroidPermission;

// Android doesn't tell before the next request that it would refuse one without asking.
const blocked = new Set<Permission>();

/** Milliseconds. What Android no longer asks about it refuses sooner than anybody could read the question. */
const SOONEST_ANSWER = 1000;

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
    const askedAt = Date.now();
    const answer = await PermissionsAndroid.request(fullName(permission));
    if (answer === PermissionsAndroid.RESULTS.GRANTED) return 'granted';
    // Whoever closes a first question without an answer counts as refused for good, yet Android would ask again.
    const wasAsked = Date.now() - askedAt > SOONEST_ANSWER;
    if (answer === PermissionsAndroid.RESULTS.DENIED || wasAsked) return 'denied';
    blocked.add(permission);
    return 'blocked';
  },
};
