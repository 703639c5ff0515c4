/*
 * Asks for a rating inside the app if that is preferred, and otherwise, or as the permitted
 * fallback, opens the store page.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { RateInStore } from './contract';
import { openStorePage } from './storePage';

export type { StoreRatingOptions } from './contract';

async function ratedInApp() {
  try {
    if (!(await isAvailableAsync())) return false;
    // Finishing without an error counts as offered; whether anybody rated stays unknown.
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
  return openStorePage(options);
};
