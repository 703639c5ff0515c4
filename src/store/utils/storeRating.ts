import { settings } from '@/config/settings';
import type { StoreRatingOptions } from '@/platform/storeRating';
import { playStoreUrl } from '../urls/content';

/** What the phone needs to know about the app to ask for a rating. */
export const storeOptions = (preferInApp = true): StoreRatingOptions => ({
  AppleAppID: settings.APP_STORE_ID,
  GooglePackageName: settings.ANDROID_PACKAGE,
  playStoreUrl,
  preferInApp,
  openAppStoreIfInAppFails: true,
  fallbackPlatformURL: settings.HOME_URL,
});
