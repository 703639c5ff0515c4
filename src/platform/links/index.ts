/*
 * Sorts the address that launched the app, and those that arrive while it runs, into dynamic links
 * and scheme links. The launch is read once, as the module loads, and both launch getters wait for
 * that one result. `forgetLaunch` only stores the address; the next start compares its own with it
 * and drops it if they match.
 */
import { Linking } from 'react-native';
import { storage } from '../storage';
import type { Links } from './contract';
import { isWebAddress } from './kinds';

const FORGOTTEN_KEY = 'links.forgotten';

// The system names it again after a restart of the app.
const launchAddress = Linking.getInitialURL().catch(() => null);

async function readLaunch() {
  const forgotten = await storage.getItem(FORGOTTEN_KEY);
  // The note counts for one start only, so the same link can launch the app again later.
  if (forgotten) await storage.removeItem(FORGOTTEN_KEY);
  const url = await launchAddress;
  return url === forgotten ? null : url;
}
/**
 * If the storage fails, the launch address is still followed, forgotten or not.
 */
const launched = readLaunch().catch(() => launchAddress);

const only = (wanted: boolean) => async () => {
  const url = await launched;
  return url && isWebAddress(url) === wanted ? url : null;
};

function listen(wanted: boolean, listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    if (isWebAddress(url) === wanted) listener(url);
  });
  return () => subscription.remove();
}

export const links: Links = {
  launchUrl: only(false),
  launchDynamicLink: only(true),
  async forgetLaunch() {
    const url = await launchAddress;
    if (url) await storage.setItem(FORGOTTEN_KEY, url).catch(() => undefined);
  },
  onDynamicLink: (listener) => listen(true, listener),
  onSchemeLink: (listener) => listen(false, listener),
};
