import { lazy, PlainScreen, type Screens } from '@/components/screens';

type HomeTab = { Home: object | undefined };

export const tab: Screens<HomeTab> = { Home: lazy(() => import('./HomeScreen')) };

type HomeRoutes = {
  HotsDetail: object | undefined;
  PageView: object | undefined;
};

export const routes: Screens<HomeRoutes> = {
  HotsDetail: PlainScreen,
  PageView: PlainScreen,
};
