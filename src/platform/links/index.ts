import { Linking } from 'react-native';
import type { Links } from './contract';
import { isWebAddress } from './kinds';

const launched = Linking.getInitialURL().catch(() => null);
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
  onDynamicLink: (listener) => listen(true, listener),
  onSchemeLink: (listener) => listen(false, listener),
};
