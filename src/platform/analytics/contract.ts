import type { Properties } from './collector';

/** No call fails: an event that a service refuses is lost. */
interface EventService {
  logEvent: (name: string, properties?: Properties) => void;
}

export interface FirebaseAnalytics extends EventService {
  setUserId: (id: string | null) => void;
  logScreenView: (screen: { screen_class: string; screen_name: string }) => void;
}

export interface Amplitude extends EventService {
  /** Names the project that the events belong to. */
  init: (apiKey: string) => Promise<void>;
  setUserId: (id: string | null) => void;
  setUserProperties: (properties: Properties) => void;
  /** From here on this phone counts as another one. */
  regenerateDeviceId: () => Promise<void>;
}

export interface FacebookEvents extends EventService {
  initialize: () => Promise<void>;
  /** Whether events may be used for advertisements that follow a person. */
  setAdvertiserTracking: (allowed: boolean) => void;
}
