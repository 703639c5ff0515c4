import { isRecord, safeJsonParse } from '@/store/utils/parse';
import { textOf } from './fields';
import type { PushLink } from './pushLink';

const isPage = (address: unknown) => /^https?:/i.test(textOf(address));

/**
 * A link that came into the app, as it may be followed. Anybody can write one on our own domain: a page that it leads to
 * opens in the viewer, which says whose it is, and never by itself in the system's browser.
 */
export function readOutsideLink(given: PushLink): PushLink {
  const { newPage: _, ...link } = given;
  if (link.type === 'openUri' && isPage(link.uri)) return { link: 'webViewer', url: link.uri };
  if (link.link === 'web' && isPage(link.target)) return { ...link, link: 'webViewer', url: link.target };
  const args = safeJsonParse<unknown>(textOf(link.args));
  return isRecord(args) ? { ...link, args: { ...args, newPage: undefined } } : link;
}
