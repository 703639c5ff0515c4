export interface StoreRatingOptions {
  /** Ask inside the app, where the store offers that. */
  preferInApp: boolean;
  openAppStoreIfInAppFails: boolean;
  AppleAppID: string;
  GooglePackageName: string;
  /** The app's page in the store. */
  playStoreUrl: string;
  fallbackPlatformURL: string;
}

/** Asks for a rating in the store. Answers whether a way to rate was offered. */
export type RateInStore = (options: StoreRatingOptions) => Promise<boolean>;
