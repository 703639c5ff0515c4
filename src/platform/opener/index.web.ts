/*
 * Does the same work in a browser: the app's own links are handed over within the page, and other
 * accepted ones get a new tab.
 */
import { receiveLink } from '../browser/incomingLinks';
import { openPermissionSettings } from '../browser/permissions';
import type { Opener } from './contract';
import { isContact, openableScheme } from './scheme';

export const opener: Opener = {
  async open(url) {
    const scheme = openableScheme(url);
    // Browsers have no store app.
    if (!scheme || scheme === 'market') return false;
    if (scheme === 'vellumix') receiveLink(url);
    else window.open(url, '_blank', 'noopener');
    // With `noopener`, `window.open` returns null even on success, so its result can't be used
    // here.
    return true;
  },
  async contact(url) {
    if (isContact(url)) window.open(url, '_blank', 'noopener');
    return isContact(url);
  },
  // Browsers have no card apps.
  openApp: async () => false,
  openSettings: openPermissionSettings,
};
