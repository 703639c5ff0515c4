import { settings } from '@/config/settings';
import { playStoreUrl } from '@/store/urls/content';

/** What the store-rating prompt of the phone needs to know about the app. */
export const storeOptions = (preferInApp = true) => ({
  appStoreId: settings.APP_STORE_ID,
  androidPackage: settings.ANDROID_PACKAGE,
  playStoreUrl,
  preferredAndroidMarket: 'google' as const,
  preferInApp,
  openStoreIfInAppFails: true,
  fallbackUrl: settings.HOME_URL,
});
