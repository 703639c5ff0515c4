export type PushData = Record<string, string>;

export interface PushNotification {
  data: PushData;
  title?: string;
  message?: string;
  /** The app was in the foreground when the message arrived. */
  foreground: boolean;
  /** The person tapped it. */
  userInteraction: boolean;
}

export interface PushChannel {
  channelId: string;
  channelName: string;
  channelDescription: string;
  soundName: string;
  /** As Android counts: 0 is none, 4 is high. */
  importance: number;
  vibrate: boolean;
}

export interface LocalNotification {
  channelId: string;
  title?: string;
  message?: string;
  userInfo: PushData;
  /** A button under the text; pressing it counts as a tap. */
  action?: string;
}

export interface PushHandlers {
  onRegister: (token: string) => void;
  onNotification: (notification: PushNotification) => void;
  onRegistrationError: (error: unknown) => void;
}

export interface Push {
  /**
   * Starts the delivery, without a question: who refused notifications when the app started is not asked
   * again. A notification that launched the app is handed over right away, once.
   */
  configure: (handlers: PushHandlers) => void;
  createChannel: (channel: PushChannel) => Promise<void>;
  /** Shows a notification of the app's own; tapping it comes back through `onNotification`. */
  showLocal: (notification: LocalNotification) => Promise<void>;
  /** Drops the app's own notifications that are still to come. */
  cancelScheduled: () => Promise<void>;
  /** This device's address for push messages; empty when it has none. */
  token: () => Promise<string>;
  /** Ends that address: what was sent to it no longer arrives. Whoever asks for one next gets another. */
  forgetToken: () => Promise<void>;
  /** In Firebase's numbers: -1 not asked yet, 0 denied, 1 authorised, 2 provisional. */
  hasPermission: () => Promise<number>;
  /** Asks for it and answers in the same numbers. */
  requestPermission: () => Promise<number>;
  /** Takes the app's notifications out of the system's list. */
  removeDelivered: () => Promise<void>;
  badge: () => Promise<number>;
  setBadge: (count: number) => Promise<void>;
}
