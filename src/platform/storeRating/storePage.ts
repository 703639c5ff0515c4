import { opener } from '../opener';
import type { StoreRatingOptions } from './contract';

/** Opens the app's page in the store app, else on the web. */
export const openStorePage = async (options: StoreRatingOptions) =>
  (await opener.open(`market://details?id=${options.GooglePackageName}`)) ||
  (await opener.open(options.playStoreUrl)) ||
  opener.open(options.fallbackPlatformURL);
