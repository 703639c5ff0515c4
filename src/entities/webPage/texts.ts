/**
 * Holds the Korean label that `LinkableWebView` looks up through `t`.
 */
export const texts = { 'webPage/label': '웹 페이지' };
