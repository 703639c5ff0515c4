import { PlainScreen, type Screens } from '@/components/screens';

type VideosRoutes = {
  VideoDetail: object | undefined;
};

export const routes: Screens<VideosRoutes> = {
  VideoDetail: PlainScreen,
};
