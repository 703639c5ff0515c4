/*
 * Decides where a link from a server, a push message or a share ends up. The update check comes
 * first, then the two names that need special treatment, then the link table and the routes' own
 * names.
 */
import { settings } from '@/config/settings';
import { opener } from '@/platform/opener';
import { textOf, whole } from './fields';
import { findLink } from './findLink';
import type { LinkTableEntry } from './linkTable';
import { appNavigator, movesOf, moveTo, readRoute, type Navigator } from './navigator';
import type { LinkAuth, PushLink } from './pushLink';
import { needToUpdateApp } from './versions';

/** Opens the search with a question that is answered at once. */
export const searchContentDirect = (
  navigator: Navigator,
  contentType: number,
  searchText: string,
  canBack?: boolean,
) => movesOf(navigator).push('Search', { searchText, contentType, directSearch: searchText, canBack });

function moveOf({ page, isPush, replaceWhenSamePage }: LinkTableEntry, currentRoute: string) {
  // A challenge link on the open challenge page replaces it; from elsewhere the same link
  // navigates.
  if (replaceWhenSamePage && currentRoute === page) return 'replace';
  return isPush ? 'push' : 'navigate';
}

/** Opens what a server, a push message or a shared link leads to. What can't be read ends on the Matching tab. */
export function openNotificationLink(
  auth: LinkAuth,
  link: PushLink,
  currentRoute: string,
  navigator: Navigator,
): void {
  // This has to stay ahead of the other branches, or a link meant for a newer app would be opened
  // by this one.
  if (needToUpdateApp(link)) {
    movesOf(navigator).navigate('RecommendAppUpdate');
    return;
  }
  if (link.link === 'search_keyword') {
    searchContentDirect(navigator, whole(link.targetIdx) ?? 0, textOf(link.searchText));
    return;
  }
  if (link.link === 'web') {
    void opener.open(textOf(link.target) || settings.HOME_URL);
    return;
  }
  const entry = findLink(link.link);
  const params = entry?.onCreateNavigationOption?.(auth, link, currentRoute);
  // A trial reading before any move: `productDetail` without a number builds { productId:
  // undefined }, the needed reader refuses it, and the link falls back to Matching.
  if (!entry || !readRoute(entry.page, params)) {
    if (currentRoute !== 'Matching') movesOf(navigator).navigate('Matching');
    return;
  }
  // Runs only once the parameters are known to be readable, so a refused link has no side effects
  // here.
  entry.onBeforeNavigate?.(auth, link, currentRoute);
  moveTo(appNavigator, moveOf(entry, currentRoute), entry.page, params);
}
