import { Linking } from 'react-native';
import { allowedAddress } from './allowed';
import type { Opener } from './contract';

export const opener: Opener = {
  async open(url) {
    const address = allowedAddress(url);
    if (!address) return false;
    try {
      await Linking.openURL(address.href);
      return true;
    } catch {
      return false;
    }
  },
  openSettings: () => Linking.openSettings(),
};
