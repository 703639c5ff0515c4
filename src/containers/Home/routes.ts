import { lazy, type Screens } from '@/components/screens';

/** `skinResultId`: a skin result that was just made; Home offers it once. */
type HomeTab = { Home: { skinResultId?: number | null } | undefined };

export const tab: Screens<HomeTab> = { Home: lazy(() => import('./HomeScreen')) };

type HomeRoutes = {
  HotsDetail: { initialId?: number } | undefined;
  /** `shareImageUri`: shown with a shared link, in place of the page's own picture. */
  PageView: { contentId: number | string; shareImageUri?: string };
};

export const routes: Screens<HomeRoutes> = {
  HotsDetail: lazy(() => import('./HotsDetail/HotsDetailScreen')),
  PageView: lazy(() => import('./PageView/PageViewScreen')),
};
