import { newId } from '../deviceInfo/newId';
import { storage } from '../storage';
import { vendors } from '../vendors';
import { collect, type Properties, type Service } from './collector';
import type { Amplitude, FacebookEvents, FirebaseAnalytics } from './contract';

export type { Properties } from './collector';

/** Plays an event service; `about` adds what a service says with each event. */
function eventService(service: Service, about: () => Properties = () => ({})) {
  let userId: string | null = null;
  // `about` is called per event and spread last, so it sees later changes and wins over an entry's
  // field of the same name.
  const send = (entry: Properties) => collect(service, { ...entry, userId, ...about() });
  return {
    logEvent: (name: string, properties: Properties = {}) => send({ name, properties }),
    setUserId(id: string | null) {
      userId = id;
    },
    setUserProperties: (userProperties: Properties) => send({ userProperties }),
  };
}

const firebase = eventService('analytics');

export const firebaseAnalytics: FirebaseAnalytics = vendors.firebaseAnalytics ?? {
  ...firebase,
  logScreenView: (screen) => firebase.logEvent('screen_view', screen),
};

const DEVICE_KEY = 'amplitude.device';
const install: { apiKey?: string; deviceId?: string } = {};

/**
 * If the write fails, the new id still holds until the app ends.
 */
async function takeNewDeviceId() {
  install.deviceId = newId();
  await storage.setItem(DEVICE_KEY, install.deviceId).catch(() => {});
}

export const amplitude: Amplitude = vendors.amplitude ?? {
  ...eventService('amplitude', () => install),
  async init(apiKey) {
    install.apiKey = apiKey;
    // A storage that can't be read counts as empty and leads to a new id.
    const known = await storage.getItem(DEVICE_KEY).catch(() => null);
    if (known) install.deviceId = known;
    else await takeNewDeviceId();
  },
  regenerateDeviceId: takeNewDeviceId,
};

const consent = { advertiserTracking: false };

export const facebookEvents: FacebookEvents = vendors.facebookEvents ?? {
  ...eventService('facebook', () => consent),
  async initialize() {
    collect('facebook', { name: 'activate_app' });
  },
  setAdvertiserTracking(allowed) {
    consent.advertiserTracking = allowed;
  },
};
