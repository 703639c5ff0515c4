let copied = false;

/** First load after sign-in. */
export async function initRemoteConfig(): Promise<void> {}

/** Refresh, asked for by the background tick. */
export async function fetchRemoteConfig(): Promise<void> {}

/** True when the last copy of the values completed. */
export const isSuccessRemoteConfig = () => copied;
