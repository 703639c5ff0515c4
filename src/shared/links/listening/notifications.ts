import { setPushSts } from '@/api/logging/analytics';
import { IsIOS } from '@/config/environment';
import { settings } from '@/config/settings';
import { push, type PushChannel, type PushData, type PushNotification } from '@/platform/push';

const channel = (
  channelId: string,
  channelName: string,
  channelDescription: string,
  soundName = 'default',
): PushChannel => ({
  channelId,
  channelName,
  channelDescription,
  soundName,
  importance: 4,
  vibrate: true,
});

const commonChannels = [
  channel('default-channel-id', 'Default channel', 'A default channel'),
  channel('sound-channel-id', 'Sound channel', 'A sound channel', 'sample.mp3'),
];

const appChannel = channel(
  settings.PUSH_CHANNEL_ID,
  settings.PUSH_CHANNEL_NAME,
  settings.PUSH_CHANNEL_DESCRIPTION,
);

let register: () => void = () => {};
let open: (data: PushData) => void = () => {};

/** What the phone's push messages are answered with. */
export const NotificationHandler = {
  attachRegister(callback: typeof register) {
    register = callback;
  },
  attachNotification(callback: typeof open) {
    open = callback;
  },
  onRegister: () => register(),
  /** A phone without a registration gets no messages; all else works. */
  onRegistrationError() {},
  onNotification(notification: PushNotification) {
    const { data, foreground, userInteraction } = notification;
    setPushSts(data.push_id);
    if (userInteraction) open(data);
    // Android keeps to itself what arrives while the app is in front.
    else if (foreground && !IsIOS) NotificationHandler.sendLocalNotification(notification);
  },
  sendLocalNotification({ title, message, data }: PushNotification) {
    void push.showLocal({
      channelId: appChannel.channelId,
      title,
      message,
      userInfo: data,
      action: 'view',
    });
  },
};

let configured = false;

export function configPushNotification(): void {
  if (configured) {
    // Somebody else signed in during this run: the server needs to know whose phone this is now.
    NotificationHandler.onRegister();
    return;
  }
  configured = true;
  push.configure(NotificationHandler);
  void push.createChannel(appChannel);
}

async function clearBadge() {
  if ((await push.badge()) > 0) await push.setBadge(0);
}

export const NotificationService = {
  /** `onTap` gets the data of each message that the person opens. */
  start(onRegister: typeof register, onTap: typeof open) {
    for (const common of commonChannels) void push.createChannel(common);
    NotificationHandler.attachRegister(onRegister);
    NotificationHandler.attachNotification(onTap);
    configPushNotification();
    void clearBadge();
  },
};
