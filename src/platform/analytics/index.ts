import { newId } from '../deviceInfo/newId';
import { storage } from '../storage';
import { collect, type Properties, type Service } from './collector';

export type { Properties } from './collector';

/** What every event service can do; `about` adds what a service says with each event. */
function eventService(service: Service, about: () => Properties = () => ({})) {
  let userId: string | null = null;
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

export const firebaseAnalytics = {
  ...firebase,
  logScreenView: (screen: { screen_class: string; screen_name: string }) =>
    firebase.logEvent('screen_view', screen),
};

const DEVICE_KEY = 'amplitude.device';
const install: { apiKey?: string; deviceId?: string } = {};

async function takeNewDeviceId() {
  install.deviceId = newId();
  await storage.setItem(DEVICE_KEY, install.deviceId).catch(() => {});
}

export const amplitude = {
  ...eventService('amplitude', () => install),
  /** Names the project that the events belong to. Events before it are sent without it. */
  async init(apiKey: string) {
    install.apiKey = apiKey;
    const known = await storage.getItem(DEVICE_KEY).catch(() => null);
    if (known) install.deviceId = known;
    else await takeNewDeviceId();
  },
  /** From here on this phone counts as another one. */
  regenerateDeviceId: takeNewDeviceId,
};

const consent = { advertiserTracking: false };

export const facebookEvents = {
  ...eventService('facebook', () => consent),
  async initialize() {
    collect('facebook', { name: 'activate_app' });
  },
  /** Whether events may be used for advertisements that follow a person. */
  setAdvertiserTracking(allowed: boolean) {
    consent.advertiserTracking = allowed;
  },
};
