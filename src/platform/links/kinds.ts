/** Web addresses that open the app are dynamic links; all others are of the app's own scheme. */
export const isWebAddress = (url: string) => /^https?:/i.test(url);
