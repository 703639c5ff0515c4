/*
 * Joins two sources of notifications behind one `Push` object: Firebase for messages from outside,
 * and expo-notifications for those that the app shows itself. Loading the module already registers
 * the background handler; `configure` then connects the app's handlers to both sources. Messages
 * and taps are brought into the same `PushNotification` form, and taps pass through `openOnce`, so
 * one that is reported twice opens once. A background message without a notification part is shown
 * through `showLocal`, and a tap on it returns by the local route.
 */
import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import * as Local from 'expo-notifications';
import { settings } from '@/config/settings';
import type { Push, PushData, PushHandlers, PushNotification } from './contract';
import { openOnce } from './openOnce';
import { pushPermission } from './permission';

export * from './contract';

type Moment = Pick<PushNotification, 'foreground' | 'userInteraction'>;

/**
 * Makes every value a string, as `PushData` demands: a number 3 becomes "3", and an object becomes
 * its JSON. Missing data gives an empty record.
 */
const textsOf = (data: object = {}): PushData =>
  Object.fromEntries(
    Object.entries(data).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );

/** A message has its words to itself, or among its data. */
function received({ data, notification }: RemoteMessage, moment: Moment): PushNotification {
  const texts = textsOf(data);
  // A notification part is used alone, even if its title is missing; the words among the data
  // count only when there is no such part.
  const { title, body: message } = notification ?? { title: texts.title, body: texts.message };
  return { data: texts, title, message, ...moment };
}

/**
 * Shared with the background handler, which is registered before `configure` has run. Until
 * `listen` replaces it, background messages are handed to nobody, though they can still be shown.
 */
let hear: PushHandlers['onNotification'] = () => {};

async function receiveInBackground(remote: RemoteMessage) {
  const notification = received(remote, { foreground: false, userInteraction: false });
  hear(notification);
  // The system shows the others.
  if (remote.notification) return;
  const { data: userInfo, title, message } = notification;
  await push.showLocal({ channelId: settings.PUSH_CHANNEL_ID, title, message, userInfo });
}

// A message to a closed app starts its code without any screen, and is lost unless somebody takes it at once.
try {
  setBackgroundMessageHandler(getMessaging(), receiveInBackground);
} catch {
  // `configure` tells that Firebase's settings are missing.
}

function listen({ onNotification, onRegister, onRegistrationError }: PushHandlers) {
  const messaging = getMessaging();
  // Serves both the tap that brings the app back and the one that launched it; the message id lets
  // `openOnce` recognise a repeat.
  const opened = (message: RemoteMessage) =>
    void openOnce(message.messageId, () =>
      onNotification(received(message, { foreground: false, userInteraction: true })),
    );

  onMessage(messaging, (message) =>
    onNotification(received(message, { foreground: true, userInteraction: false })),
  );
  hear = onNotification;
  onNotificationOpenedApp(messaging, opened);
  getInitialNotification(messaging).then((message) => message && opened(message), onRegistrationError);

  // Listens before asking, so a token that changes in the meantime isn't missed. `onRegister` can
  // therefore be called more than once.
  onTokenRefresh(messaging, onRegister);
  getToken(messaging).then(onRegister, onRegistrationError);
}

function listenToLocal({ onNotification }: PushHandlers) {
  // Without this the system keeps notifications to itself while the app is in front.
  Local.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });
  const opened = ({ notification }: Local.NotificationResponse) => {
    const { identifier, trigger, content } = notification.request;
    const { title, body, data } = content;
    // Cleared before the check below, so that taps on Firebase's messages don't stay behind as the
    // last response either.
    Local.clearLastNotificationResponse();
    // Firebase reports the taps on messages from outside.
    if (trigger && 'type' in trigger && trigger.type === 'push') return;
    void openOnce(identifier, () =>
      onNotification({
        data: textsOf(data),
        title: title ?? undefined,
        message: body ?? undefined,
        foreground: false,
        userInteraction: true,
      }),
    );
  };
  // A tap that launched the app came before there was a listener, so it is fetched here. If the
  // listener reports it too, `openOnce` holds it back.
  const launchedBy = Local.getLastNotificationResponse();
  if (launchedBy) opened(launchedBy);
  Local.addNotificationResponseReceivedListener(opened);
}

export const push: Push = {
  ...pushPermission,
  configure(handlers) {
    // Goes first because `getMessaging` can throw in `listen`: taps on the app's own notifications
    // then still arrive.
    listenToLocal(handlers);
    try {
      listen(handlers);
    } catch (error) {
      // Builds without Firebase's settings get no messages from outside.
      handlers.onRegistrationError(error);
    }
  },
  async createChannel({ channelId, channelName, channelDescription, soundName, importance, vibrate }) {
    await Local.setNotificationChannelAsync(channelId, {
      name: channelName,
      description: channelDescription,
      sound: soundName,
      importance: importance < 4 ? Local.AndroidImportance.DEFAULT : Local.AndroidImportance.HIGH,
      enableVibrate: vibrate,
    });
  },
  cancelScheduled: () => Local.cancelAllScheduledNotificationsAsync(),
  async showLocal({ channelId, title, message, userInfo, action }) {
    // A message of data alone has nothing to show; in the background it has reached `hear` by
    // then.
    if (!title && !message) return;
    if (action) {
      // The category must exist before a notification names it. The button's text serves as the id
      // of both category and button.
      await Local.setNotificationCategoryAsync(action, [{ identifier: action, buttonTitle: action }]);
    }
    // A trigger with only a channel means at once, on that channel.
    await Local.scheduleNotificationAsync({
      content: { title, body: message, data: userInfo, categoryIdentifier: action },
      trigger: { channelId },
    });
  },
  token: async () => {
    try {
      return await getToken(getMessaging());
    } catch {
      return '';
    }
  },
  forgetToken: async () => {
    try {
      await deleteToken(getMessaging());
    } catch {
      // Out of reach, or none was ever given.
    }
  },
  removeDelivered: () => Local.dismissAllNotificationsAsync(),
  badge: () => Local.getBadgeCountAsync(),
  async setBadge(count) {
    await Local.setBadgeCountAsync(count);
  },
};
