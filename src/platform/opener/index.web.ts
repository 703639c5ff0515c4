import { receiveLink } from '../browser/incomingLinks';
import { openPermissionSettings } from '../browser/permissions';
import type { Opener } from './contract';
import { openableScheme } from './scheme';

export const opener: Opener = {
  async open(url) {
    const scheme = openableScheme(url);
    // Browsers have no store app.
    if (!scheme || scheme === 'market') return false;
    if (scheme === 'vellumix') receiveLink(url);
    else window.open(url, '_blank', 'noopener');
    return true;
  },
  // Browsers have no card apps.
  openApp: async () => false,
  openSettings: openPermissionSettings,
};
