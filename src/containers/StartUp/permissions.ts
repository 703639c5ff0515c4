import { NativeModules } from 'react-native';
import { logError } from '@/api/logging/errors';
import { IsIOS } from '@/config/environment';
import { facebookEvents } from '@/platform/analytics';
import { permissions } from '@/platform/permissions';
import { tracking } from '@/platform/tracking';
import { yieldFor } from '@/store/utils/wait';

let trackingAsked = false;
let trackingAnswered = false;

export const mustRequestTrackingPermission = async () =>
  IsIOS && (await tracking.status()) === 'not-determined';

/** Asks once in a run of the app, and a second time when the question was put away without an answer. */
export async function checkTrackingPermission() {
  if (trackingAsked) return;
  if (IsIOS && (await tracking.request()) === 'not-determined') {
    await yieldFor(1000);
    await tracking.request();
  }
  trackingAsked = true;
}

export const mustReRequestTrackingPermission = async () => IsIOS && (await tracking.status()) === 'denied';

/** Whether the person has answered the question, as far as is known right now. */
export function isPermittedTracking() {
  void tracking.status().then((status) => (trackingAnswered = status !== 'not-determined'));
  return trackingAnswered;
}

export async function initializeFBLogger() {
  const status = await tracking.status();
  await facebookEvents.initialize();
  facebookEvents.setAdvertiserTracking(status === 'authorized' || status === 'unavailable');
}

export function registerPushNotification() {
  if (IsIOS) setTimeout(() => NativeModules.AppBridge?.checkPushNotification(), 200);
}

export async function requestPushNotificationForAos() {
  if (IsIOS) return;
  try {
    const status = await permissions.check('POST_NOTIFICATIONS');
    if (status !== 'blocked' && status !== 'granted') await permissions.request('POST_NOTIFICATIONS');
  } catch (error) {
    logError(`requestPushNotificationForAos Error: ${String(error)}`);
  }
}

/** What has to be asked before the first screen. None of it may keep the app from starting. */
export async function askForPermissions() {
  try {
    if (await mustRequestTrackingPermission()) {
      await checkTrackingPermission();
      registerPushNotification();
    }
    await initializeFBLogger();
  } catch (error) {
    logError('intro_permission_error', error);
  }
  void requestPushNotificationForAos();
}
