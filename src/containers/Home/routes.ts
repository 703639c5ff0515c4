import { lazy, type Screens } from '@/components/screens';
import { id, needed, text, whole } from '@/shared/links/fields';

/** `skinResultId`: a skin result that was just made; Home offers it once. `anchor` is not read. */
type HomeTab = { Home: { skinResultId?: number | null; anchor?: string } | undefined };

export const tab: Screens<HomeTab> = { Home: lazy(() => import('./HomeScreen'), { link: {} }) };

type HomeRoutes = {
  HotsDetail: { initialId?: number } | undefined;
  /** `shareImageUri`: shown with a shared link, in place of the page's own picture. */
  PageView: { contentId: number | string; shareImageUri?: string };
};

export const routes: Screens<HomeRoutes> = {
  HotsDetail: lazy(() => import('./hotsDetail/HotsDetailScreen'), { link: { initialId: whole } }),
  PageView: lazy(() => import('./pageView/PageViewScreen'), {
    link: { contentId: needed(id), shareImageUri: text },
  }),
};
