import { PlainScreen, type Screens } from '@/components/screens';

export type CosmeticsDetailRoutes = {
  CosmeticsDetail: object | undefined;
};

export const routes: Screens<CosmeticsDetailRoutes> = {
  CosmeticsDetail: PlainScreen,
};
