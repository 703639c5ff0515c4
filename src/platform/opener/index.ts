/*
 * Opens addresses through the system, after a check of their kind. A rejected `openURL` becomes
 * `false`.
 */
import { Linking } from 'react-native';
import { appAddresses } from './appAddress';
import type { Opener } from './contract';
import { isContact, openableScheme } from './scheme';

const start = (url: string) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

export const opener: Opener = {
  open: async (url) => openableScheme(url) !== undefined && start(url),
  contact: async (url) => isContact(url) && start(url),
  async openApp(url) {
    // Stops at the first address that opens, so the store page is reached only when the app didn't
    // start.
    for (const address of appAddresses(url)) if (await start(address)) return true;
    return false;
  },
  openSettings: () => Linking.openSettings(),
};
