/*
 * Answers the `Links` contract from the browser modules: `launch` holds the address that opened
 * the app, and two emitters pass on the later ones, already separated by kind.
 */
import { dynamicLinks, schemeLinks } from '../browser/incomingLinks';
import { forgetLaunch, launch } from '../browser/lifecycle';
import type { Links } from './contract';
import { isWebAddress } from './kinds';

/**
 * `launch.url` is read at each call and not when the module loads, so a getter gives what stands
 * there at that moment.
 */
const launchedBy = (web: boolean) => async () =>
  launch.url && isWebAddress(launch.url) === web ? launch.url : null;

export const links: Links = {
  launchUrl: launchedBy(false),
  launchDynamicLink: launchedBy(true),
  forgetLaunch: async () => forgetLaunch(),
  onDynamicLink: dynamicLinks.listen,
  onSchemeLink: schemeLinks.listen,
};
