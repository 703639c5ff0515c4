import { opener } from '../opener';
import { isContact, openableScheme } from '../opener/scheme';
import type { PageFrameProps } from './contract';

/** Android doesn't say what led to an address: one that comes so soon after a touch counts as tapped, in ms. */
export const TAP_LASTS = 2000;

/** Scheme, host and port of a web address; nothing for any other, and for one that hides its host behind a name. */
export const siteOf = (url: string) => /^https?:\/\/[^/\\?#@\s]+(?=[/?#]|$)/i.exec(url)?.[0].toLowerCase();

export const isWebAddress = (url: string) => siteOf(url) !== undefined;

/** Android's web view tries such an address itself, in vain, when the app takes over 250 ms to refuse it. */
export const isForApps = (url: string) => !isWebAddress(url) && !/^(about|data):/i.test(url);

/** Whether a page at this address is heard. */
export function isTrusted(
  sender: string,
  { source, trustedSites }: Pick<PageFrameProps, 'source' | 'trustedSites'>,
) {
  const own =
    'html' in source ? [source.baseUrl ?? '', ...(trustedSites ?? [])] : (trustedSites ?? [source.uri]);
  return isWebAddress(sender) && own.some((site) => siteOf(site) === siteOf(sender));
}

// A page given as text names no site unless it was given one, and in older web views not even then.
const isNameless = (sender: string) => sender === 'about:blank' || sender === 'null';

/**
 * The same on a phone. `address` is where the frame has got to: a stranger's page that the text led to can hold a frame
 * without a name too.
 */
export const isHeard = (sender: string, address: string, frame: Parameters<typeof isTrusted>[1]) =>
  isTrusted(sender, frame) ||
  ('html' in frame.source && isNameless(sender) && (!isWebAddress(address) || isTrusted(address, frame)));

/** Opens a link that was pressed in a piece of HTML. */
export const openPressed = (url: string) => void (isWebAddress(url) ? opener.open(url) : opener.contact(url));

type Page = Pick<PageFrameProps, 'onShouldLoad' | 'trustedSites'> & { address: string; isTapped: boolean };

/** Opens an address of the app, of a store or of another company's app. */
async function openApps(url: string) {
  if (!(await opener.open(url))) await opener.openApp(url);
}

/** Whether the frame goes to an address that its page leads to. Only the service's own pages lead into apps. */
export function mayLoad(url: string, { address, isTapped, onShouldLoad, trustedSites = [] }: Page) {
  if (onShouldLoad?.(url) === false) return false;
  if (isWebAddress(url) || url === 'about:blank') return true;
  const isOwn = isWebAddress(address) && trustedSites.some((site) => siteOf(site) === siteOf(address));
  if (isTapped && isContact(url)) void opener.contact(url);
  else if (isTapped && isOwn) void openApps(url);
  else if (isTapped && openableScheme(url) === 'market') void opener.open(url);
  return false;
}
