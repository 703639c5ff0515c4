import { isClosed, launch, start } from '../browser/lifecycle';
import { presence } from '../browser/presence';
import { clearTray, showInTray } from '../browser/tray';
import { newId } from '../deviceInfo/newId';
import { permissions } from '../permissions';
import { storage } from '../storage';
import type { Push, PushData, PushHandlers } from './contract';
import { pushPermission } from './permission';

export * from './contract';

const BADGE_KEY = 'device.badge';
const TOKEN_KEY = 'device.pushToken';

let handlers: PushHandlers | undefined;
let unread = launch.push;

/** The person opens a message: the app comes to the front, or starts with it. */
export function openMessage(data: PushData) {
  if (isClosed()) {
    start({ push: data });
    return;
  }
  presence.setAway(false);
  if (handlers) {
    handlers.onNotification({
      data,
      title: data.title,
      message: data.message,
      foreground: false,
      userInteraction: true,
    });
  } else {
    unread = data;
  }
}

async function show(text: { title?: string; message?: string }, data: PushData) {
  if ((await permissions.check('POST_NOTIFICATIONS')) !== 'granted') return;
  showInTray(text, () => openMessage(data));
  await push.setBadge((await push.badge()) + 1);
}

/** A message arrives from outside. */
export function receiveMessage(data: PushData) {
  const foreground = presence.state() === 'active';
  if (!isClosed()) {
    handlers?.onNotification({
      data,
      title: data.title,
      message: data.message,
      foreground,
      userInteraction: false,
    });
  }
  // The system shows what comes while the app isn't in front; in front the app decides.
  if (!foreground) void show(data, data);
}

export const push: Push = {
  ...pushPermission,
  configure(newHandlers) {
    handlers = newHandlers;
    void push.token().then(handlers.onRegister);
    if (unread) openMessage(unread);
    unread = undefined;
  },
  // Browsers know no channels.
  createChannel: async () => {},
  showLocal: ({ title, message, userInfo }) => show({ title, message }, userInfo),
  // A browser shows each at once, so none is ever waiting.
  cancelScheduled: async () => {},
  async token() {
    const token = (await storage.getItem(TOKEN_KEY).catch(() => null)) ?? `browser-${newId()}`;
    // A full browser keeps none, and gets another one next time.
    await storage.setItem(TOKEN_KEY, token).catch(() => undefined);
    return token;
  },
  forgetToken: () => storage.removeItem(TOKEN_KEY).catch(() => undefined),
  removeDelivered: async () => clearTray(),
  badge: async () => Number(await storage.getItem(BADGE_KEY).catch(() => 0)),
  setBadge: (count) => storage.setItem(BADGE_KEY, String(count)),
};
