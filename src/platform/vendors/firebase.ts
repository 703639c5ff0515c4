import { getAnalytics, logEvent, setUserId } from '@react-native-firebase/analytics';
import { getCrashlytics, recordError as record } from '@react-native-firebase/crashlytics';
import {
  activate,
  fetchConfig,
  getAll,
  getRemoteConfig,
  getString,
} from '@react-native-firebase/remote-config';
import type { FirebaseAnalytics } from '../analytics/contract';
import { DEFAULT_MINIMUM_AGE, type RemoteConfigSource } from '../remoteConfigSource/contract';
import { flatten, quietly } from './calls';

export const firebaseAnalytics: FirebaseAnalytics = {
  logEvent: (name, properties) => void quietly(() => logEvent(getAnalytics(), name, flatten(properties))),
  setUserId: (id) => void quietly(() => setUserId(getAnalytics(), id)),
  logScreenView: (screen) => firebaseAnalytics.logEvent('screen_view', screen),
};

// From here on the library also reports the errors that end the app.
void quietly(() => getCrashlytics());

export const recordError = (error: Error) => void quietly(() => record(getCrashlytics(), error));

// The library learns the stored values with the answer to a fetch. Its `ensureInitialized` is no way to get
// them earlier: on Android that activates new ones.
export const remoteConfig: RemoteConfigSource = {
  async fetch(minimumAge = DEFAULT_MINIMUM_AGE) {
    const config = getRemoteConfig();
    config.settings = { ...config.settings, minimumFetchIntervalMillis: minimumAge * 1000 };
    await fetchConfig(config);
  },
  activate: async () => activate(getRemoteConfig()),
  get: async (key) => getString(getRemoteConfig(), key),
  getAll: async () =>
    Object.fromEntries(
      Object.entries(getAll(getRemoteConfig())).map(([key, value]) => [key, value.asString()]),
    ),
};
