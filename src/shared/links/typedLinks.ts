/*
 * Carries out links of the older form, where `type` picks a handler from a table and the other
 * fields are its input. `loadPage` takes a record of either form and sends it to `processDeepLink`
 * or to `openNotificationLink`. Most handlers only open a page through the navigator they are
 * given; a video that is open already goes through `appNavigator` instead.
 */
import { CommonActions } from '@react-navigation/native';
import { opener } from '@/platform/opener';
import { updateHomeCustom } from '@/store/actions';
import { navigationRef } from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';
import { safeJsonParse } from '@/store/utils/parse';
import { textOf, whole } from './fields';
import { cosmeticsTabs } from './linkParams';
import { appNavigator, follow, moveTo, type Navigator } from './navigator';
import { openNotificationLink, searchContentDirect } from './openLink';
import type { LinkAuth, PushLink } from './pushLink';

/** The older form of a link: its type names what to do. */
export interface TypedDeepLink {
  type?: string;
  [field: string]: unknown;
}

type Handler = (navigator: Navigator, link: TypedDeepLink) => unknown;

const goTo =
  (page: keyof ReactNavigation.RootParamList): Handler =>
  (navigator) =>
    follow(navigator, 'navigate', page);

/** Web pages send a record; in an address it is JSON text. */
const recordOf = (args: unknown) => (typeof args === 'string' ? safeJsonParse(args) : args);

type VideoParams = { item?: { memId?: unknown; movId?: unknown } };

/** A video that is open already is gone back to, as it was opened. */
const openVideo: Handler = (navigator, { memId, movId }) => {
  // Before the navigation is ready there are no routes to search, and the video is simply pushed.
  const { routes = [] } = (navigationRef.isReady() && navigationRef.getRootState()) || {};
  // Searches from the top of the root routes down, so the latest of several matching videos is
  // taken.
  const open = routes.findLast(({ name, params }) => {
    const item = name === 'VideoDetail' ? (params as VideoParams | undefined)?.item : undefined;
    // A link's ids are of unknown type, so both sides are compared as `textOf` gives them, and
    // both ids have to match.
    return item && textOf(item.memId) === textOf(memId) && textOf(item.movId) === textOf(movId);
  });
  // Passes the params of the open route, not those of the link, which hold no more than the two
  // ids.
  if (open) appNavigator.dispatch(CommonActions.navigate(open.name, open.params));
  else follow(navigator, 'push', 'VideoDetail', { item: { memId, movId } });
};

/**
 * A Map finds only its own entries: a type such as 'constructor' gets no handler, as it would from
 * a plain object.
 */
const handlers = new Map<unknown, Handler>(
  Object.entries<Handler>({
    product: (navigator, { shopId, goodsNo }) =>
      follow(navigator, 'push', 'CosmeticsDetail', { data: { shopId, goodsNo } }),
    cosmeticsMultiTab: (navigator, { shopId, goodsNo, optionId, initialTab }) =>
      follow(
        navigator,
        'push',
        'CosmeticsMultiTab',
        cosmeticsTabs({ shopId, goodsNo, optionId, initialTab }),
      ),
    video: openVideo,
    // The rooms of the stamp event are gone; what runs today stands on the board.
    stampevent: goTo('EventBoard'),
    // Here the link itself names the page, as text; `goTo` takes only page names known to the
    // compiler.
    link: (navigator, { page, chapterId }) => moveTo(navigator, 'navigate', textOf(page), { chapterId }),
    navigation: (navigator, { page, args }) => moveTo(navigator, 'navigate', textOf(page), recordOf(args)),
    // A category that `whole` can't read becomes 0.
    search: (navigator, { category, keyword }) =>
      searchContentDirect(navigator, whole(category) ?? 0, textOf(keyword), false),
    homescroll: (navigator, { scrollTo }) => {
      follow(navigator, 'navigate', 'Home');
      // An empty position becomes the number 0; any other goes on as text.
      dispatchStore(updateHomeCustom({ scrollTo: textOf(scrollTo) || 0 }));
    },
    feed: (navigator, { feedId }) => follow(navigator, 'push', 'FeedDetail', { feedId }),
    feedMain: goTo('Feed'),
    contactMain: goTo('ContactMain'),
    pushAgree: goTo('ServiceNotification'),
    openUri: (_, { uri }) => opener.open(textOf(uri)),
    trend: goTo('Trend'),
    trendDetail: (navigator, { trendId }) => follow(navigator, 'push', 'TrendDetail', { trendId }),
    trendStatus: goTo('TrendStatus'),
    eventPageChallenge: (navigator, { anchorIndex }) =>
      follow(navigator, 'navigate', 'EventPageChallenge', { anchorIndex }),
  }),
);

export function processDeepLink(link: TypedDeepLink, navigator: Navigator): void {
  // An unknown or missing type still leads somewhere: to Matching.
  const handle = handlers.get(link.type) ?? goTo('Matching');
  handle(navigator, link);
}

/** Opens a record that may be a link of either form. */
export function loadPage(
  record: (TypedDeepLink & PushLink) | null | undefined,
  navigator: Navigator,
  auth?: LinkAuth,
  currentRoute = 'Home',
): void {
  // The type wins when a record has both: `{ type: 'feed', link: 'video' }` opens the feed. With
  // neither, nothing happens.
  if (record?.type) processDeepLink(record, navigator);
  else if (record?.link) openNotificationLink(auth, record, currentRoute, navigator);
}
