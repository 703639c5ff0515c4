import { receiveLink } from '../browser/incomingLinks';
import { openPermissionSettings } from '../browser/permissions';
import { allowedAddress } from './allowed';
import type { Opener } from './contract';

export const opener: Opener = {
  async open(url) {
    const address = allowedAddress(url);
    if (address?.protocol === 'vellumix:') receiveLink(address.href);
    else if (address && address.protocol !== 'market:') window.open(address.href, '_blank', 'noopener');
    else return false;
    return true;
  },
  openSettings: openPermissionSettings,
};
