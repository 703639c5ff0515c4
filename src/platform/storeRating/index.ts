import { isAvailableAsync, requestReview } from 'expo-store-review';
import { opener } from '../opener';
import type { RateInStore } from './contract';

export type { StoreRatingOptions } from './contract';

async function ratedInApp() {
  try {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  } catch {
    return false;
  }
}

export const rateInStore: RateInStore = async (options) => {
  if (options.preferInApp) {
    if (await ratedInApp()) return true;
    if (!options.openAppStoreIfInAppFails) return false;
  }
  return (
    (await opener.open(`market://details?id=${options.GooglePackageName}`)) ||
    (await opener.open(options.playStoreUrl)) ||
    opener.open(options.fallbackPlatformURL)
  );
};
