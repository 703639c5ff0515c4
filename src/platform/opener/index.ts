import { Linking } from 'react-native';
import type { Opener } from './contract';
import { openableScheme } from './scheme';

export const opener: Opener = {
  async open(url) {
    if (!openableScheme(url)) return false;
    try {
      await Linking.openURL(url);
      return true;
    } catch {
      return false;
    }
  },
  openSettings: () => Linking.openSettings(),
};
