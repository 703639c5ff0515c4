import { opener } from '@/platform/opener';
import { t } from '../texts';
import { appleStoreUrl, playStoreUrl } from '../urls/content';
import { isIOS } from '../utils/platform';

type GlobalAlertButton = { text: string; onPress?: () => void };

export type GlobalAlertContent = {
  title?: string;
  desc?: string;
  colorButton?: GlobalAlertButton;
  bottomButton?: GlobalAlertButton;
};

type Listener = (content: GlobalAlertContent) => void;

const predefined: Record<string, () => GlobalAlertContent> = {
  eventVersionCheck: () => ({
    title: t('version/app/update/title'),
    colorButton: {
      text: t('version/app/update'),
      onPress: () => void opener.open(isIOS() ? appleStoreUrl : playStoreUrl),
    },
    bottomButton: { text: t('doItLater2') },
  }),
};

const deliver = (content: GlobalAlertContent) => {
  for (const callback of GlobalAlert.callbacks) callback(content);
};

/** Lets any code raise the app's one alert popup, which is drawn above everything. */
export const GlobalAlert = {
  /** Replaced, never changed in place: a listener may leave while an alert is being delivered. */
  callbacks: new Set() as ReadonlySet<Listener>,
  register(callback: Listener) {
    GlobalAlert.callbacks = new Set([...GlobalAlert.callbacks, callback]);
  },
  unregister(callback: Listener) {
    GlobalAlert.callbacks = new Set([...GlobalAlert.callbacks].filter((other) => other !== callback));
  },
  alert: (title?: string, desc?: string, colorButton?: GlobalAlertButton, bottomButton?: GlobalAlertButton) =>
    deliver({ title, desc, colorButton, bottomButton }),
  /** Raises a predefined alert; a key without one does nothing. */
  alertFor(key: string) {
    const content = Object.hasOwn(predefined, key) && predefined[key]?.();
    if (content) deliver(content);
  },
};
