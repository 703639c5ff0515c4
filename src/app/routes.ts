/*
 * Merges what the containers offer into two tables, screens and tabs, from which the navigators,
 * the types and the links all take their names. Where two families use the same name, the one
 * spread later wins without a word, so names have to be unique across them. Tabs stay out of
 * `routes` for a reason: `device.ts` pushes a name that it finds there and merely navigates to
 * another. The showroom joins only in a steerable build.
 */
import type { RoutesOf } from '@/components/screens';
import { steerable } from '@/config/overrides';
import { routes as challenges } from '@/containers/Challenges/routes';
import { routes as channel } from '@/containers/Channel/routes';
import { routes as checkout } from '@/containers/Checkout/routes';
import { routes as comments } from '@/containers/Comments/routes';
import { routes as cosmeticMatching } from '@/containers/CosmeticMatching/routes';
import { routes as cosmeticsDetail } from '@/containers/CosmeticsDetail/routes';
import { routes as events } from '@/containers/Events/routes';
import { routes as feed } from '@/containers/Feed/routes';
import { routes as feedWriter } from '@/containers/FeedWriter/routes';
import { routes as follow } from '@/containers/Follow/routes';
import { routes as home, tab as homeTab } from '@/containers/Home/routes';
import { routes as matching, tab as matchingTab } from '@/containers/Matching/routes';
import { routes as missions } from '@/containers/Missions/routes';
import { routes as myQiv, tab as myQivTab } from '@/containers/MyQiv/routes';
import { routes as notices } from '@/containers/Notices/routes';
import { routes as orders } from '@/containers/Orders/routes';
import { routes as personalColor } from '@/containers/PersonalColor/routes';
import { routes as photoPicker } from '@/containers/PhotoPicker/routes';
import { routes as productDetail } from '@/containers/ProductDetail/routes';
import { routes as profiles } from '@/containers/Profiles/routes';
import { tab as rankTab } from '@/containers/Rank/routes';
import { routes as reviews } from '@/containers/Reviews/routes';
import { routes as saved } from '@/containers/Saved/routes';
import { routes as search } from '@/containers/Search/routes';
import { routes as settings } from '@/containers/Settings/routes';
import { routes as shopCatalogue, tab as storeTab } from '@/containers/ShopCatalogue/routes';
import { routes as shopService } from '@/containers/ShopService/routes';
import { routes as showroom } from '@/containers/Showroom/routes';
import { routes as signIn } from '@/containers/SignIn/routes';
import { routes as skinMatching } from '@/containers/SkinMatching/routes';
import { routes as trend } from '@/containers/Trend/routes';
import { routes as videos } from '@/containers/Videos/routes';
import { openToLinks } from '@/shared/links/navigator';

/** Every screen that the app opens by name. A family adds its own in its `routes.ts`. */
export const routes = {
  ...challenges,
  ...channel,
  ...checkout,
  ...comments,
  ...cosmeticMatching,
  ...cosmeticsDetail,
  ...events,
  ...feed,
  ...feedWriter,
  ...follow,
  ...home,
  ...matching,
  ...missions,
  ...myQiv,
  ...notices,
  ...orders,
  ...personalColor,
  ...photoPicker,
  ...productDetail,
  ...profiles,
  ...reviews,
  ...saved,
  ...search,
  ...settings,
  ...shopCatalogue,
  ...shopService,
  ...signIn,
  ...skinMatching,
  ...trend,
  ...videos,
  ...(steerable ? showroom : undefined),
};

/** In the order of the navigator; the bar shows Matching in its middle. */
export const tabs = { ...matchingTab, ...homeTab, ...rankTab, ...storeTab, ...myQivTab };

/**
 * Derived from the table, so a screen that a family adds reaches `RootParamList` in
 * `navigators.tsx` without a second list to keep in step.
 */
export type AppRoutes = RoutesOf<typeof routes>;
export type TabRoutes = RoutesOf<typeof tabs>;

// Runs as the module loads, so links know no page before something has imported it. The tables are
// handed over because an import in the other direction would close a circle with
// `@/shared/links/navigator`. Being handed over doesn't open a page to links: `readRoute` still
// gives nothing for `Payment` or `OrderSheet`, as `routes.test.ts` expects.
openToLinks({ ...routes, ...tabs });
