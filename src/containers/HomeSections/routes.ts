/*
 * Registers two plain screens, whose params may be left out.
 */
import { PlainScreen, type Screens } from '@/components/screens';

type HomeSectionsRoutes = {
  HotsDetail: object | undefined;
  PageView: object | undefined;
};

export const routes: Screens<HomeSectionsRoutes> = {
  HotsDetail: PlainScreen,
  PageView: PlainScreen,
};
