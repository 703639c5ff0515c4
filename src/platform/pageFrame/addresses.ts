import { opener } from '../opener';
import type { PageFrameProps } from './contract';

/** Scheme, host and port of a web address; nothing for any other, and for one that hides its host behind a name. */
export const siteOf = (url: string) => /^https?:\/\/[^/\\?#@\s]+(?=[/?#]|$)/i.exec(url)?.[0].toLowerCase();

export const isWebAddress = (url: string) => siteOf(url) !== undefined;

/** Whether a page at this address is heard. */
export function isTrusted(
  sender: string,
  { source, trustedSites }: Pick<PageFrameProps, 'source' | 'trustedSites'>,
) {
  const own =
    'html' in source ? [source.baseUrl ?? '', ...(trustedSites ?? [])] : (trustedSites ?? [source.uri]);
  return isWebAddress(sender) && own.some((site) => siteOf(site) === siteOf(sender));
}

/** Whether the frame goes to an address that its page leads to. */
export function mayLoad(url: string, isTapped: boolean, onShouldLoad: PageFrameProps['onShouldLoad']) {
  if (onShouldLoad?.(url) === false) return false;
  if (isWebAddress(url) || url === 'about:blank') return true;
  if (isTapped) void opener.open(url);
  return false;
}
