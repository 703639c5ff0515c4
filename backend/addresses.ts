import { tryGetContext } from 'hono/context-storage';
import { settings } from '../src/config/settings';

/** The whole address of a file of the content network, on the port that the running request came to. */
export function contentAddress(...path: (string | number)[]) {
  const asked = tryGetContext()?.req.url;
  return [asked ? `${new URL(asked).origin}/content` : settings.CONTENT_URL, ...path].join('/');
}

/** The same for a page of the maker's site. */
export const siteAddress = (path: string) => new URL(`/web/${path}`, contentAddress()).href;

const otherNames: Record<string, string> = { localhost: '127.0.0.1', '127.0.0.1': 'localhost' };

/** The same address by this machine's other name, which to the app is another site. */
export function onOtherSite(address: string) {
  const url = new URL(address);
  url.hostname = otherNames[url.hostname] ?? url.hostname;
  return url.href;
}
