import { Linking } from 'react-native';
import { appAddresses } from './appAddress';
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
  async openApp(url) {
    for (const address of appAddresses(url)) {
      if (
        await Linking.openURL(address).then(
          () => true,
          () => false,
        )
      )
        return true;
    }
    return false;
  },
  openSettings: () => Linking.openSettings(),
};
