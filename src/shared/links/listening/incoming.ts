import { links } from '@/platform/links';
import { appNavigator } from '../navigator';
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

function follow(url: string | null) {
  if (url && !isRepeated(url)) loadPage(readOutsideLink(getParamsFromURL(url) ?? {}), appNavigator);
}

/** Follows dynamic links: once the one that launched the app, and from now on each that arrives. */
export function openDynamicLink(): void {
  if (!launchLinkRead) void links.launchDynamicLink().then((url) => follow(waiting ?? url));
  launchLinkRead = true;
  stopListening();
  stopListening = links.onDynamicLink(follow);
}

/** Follows the address that launched the app, and dynamic links. */
export function loadAppLink(): void {
  openDynamicLink();
  if (launchUrlRead) return;
  launchUrlRead = true;
  void links.launchUrl().then(follow);
}
