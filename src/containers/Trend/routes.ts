import { PlainScreen, type Screens } from '@/components/screens';

type TrendRoutes = {
  Trend: object | undefined;
  TrendDetail: object | undefined;
  TrendStatus: object | undefined;
};

export const routes: Screens<TrendRoutes> = {
  Trend: PlainScreen,
  TrendDetail: PlainScreen,
  TrendStatus: PlainScreen,
};
