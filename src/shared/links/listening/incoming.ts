import { links } from '@/platform/links';
import type { Navigator } from '../navigator';
import { readOutsideLink } from '../outsideLink';
import { createRepeatFilter } from '../repeats';
import { loadPage } from '../typedLinks';
import { getParamsFromURL } from '../urlQuery';

let launchLinkRead = false;
let launchUrlRead = false;

// Until somebody is signed in nobody follows a link; the last one waits.
let waiting: string | undefined;
let stopListening = links.onDynamicLink((url) => {
  waiting = url;
});

const isRepeated = createRepeatFilter();

function follow(url: string | null, navigator: Navigator) {
  if (url && !isRepeated(url)) loadPage(readOutsideLink(getParamsFromURL(url) ?? {}), navigator);
}

/** Follows dynamic links: once the one that launched the app, and from now on each that arrives. */
export function openDynamicLink(navigator: Navigator): void {
  if (!launchLinkRead) void links.launchDynamicLink().then((url) => follow(waiting ?? url, navigator));
  launchLinkRead = true;
  stopListening();
  stopListening = links.onDynamicLink((url) => follow(url, navigator));
}

/** Follows the address that launched the app, and dynamic links. */
export function loadAppLink(navigator: Navigator): void {
  openDynamicLink(navigator);
  if (launchUrlRead) return;
  launchUrlRead = true;
  void links.launchUrl().then((url) => follow(url, navigator));
}
