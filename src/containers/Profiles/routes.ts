import { lazy, type Screens } from '@/components/screens';

type ProfilesRoutes = {
  ReviewListPage: { shopId?: number; goodsId?: number; idx?: number } | undefined;
  YourQiv: { yourId: number };
};

export const routes: Screens<ProfilesRoutes> = {
  ReviewListPage: lazy(() => import('./ReviewListScreen')),
  YourQiv: lazy(() => import('./YourQivScreen')),
};
