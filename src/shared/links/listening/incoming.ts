import { links } from '@/platform/links';
import type { Navigator } from '../navigator';
import { loadPage } from '../typedLinks';
import { getParamsFromURL } from '../urlQuery';

let launchLinkRead = false;
let launchUrlRead = false;

// Until somebody is signed in nobody follows a link; the last one waits.
let waiting: string | undefined;
let stopListening = links.onDynamicLink((url) => {
  waiting = url;
});

/** Follows dynamic links: once the one that launched the app, and from now on each that arrives. */
export function openDynamicLink(navigator: Navigator): void {
  const follow = (url: string | null) => {
    if (url) loadPage(getParamsFromURL(url), navigator);
  };
  if (!launchLinkRead) void links.launchDynamicLink().then((url) => follow(waiting ?? url));
  launchLinkRead = true;
  stopListening();
  stopListening = links.onDynamicLink(follow);
}

/** Follows the address that launched the app, and dynamic links. */
export function loadAppLink(navigator: Navigator): void {
  openDynamicLink(navigator);
  if (launchUrlRead) return;
  launchUrlRead = true;
  void links.launchUrl().then((url) => url && loadPage(getParamsFromURL(url), navigator));
}
