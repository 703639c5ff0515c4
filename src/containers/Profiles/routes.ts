/*
 * Ties two profile screens to modules that load on demand, and says how link fields are read: the
 * review list's three numbers may be absent, yourId may not.
 */
import { lazy, type Screens } from '@/components/screens';
import { needed, whole } from '@/shared/links/fields';

type ProfilesRoutes = {
  ReviewListPage: { shopId?: number; goodsId?: number; idx?: number } | undefined;
  YourQiv: { yourId: number };
};

export const routes: Screens<ProfilesRoutes> = {
  ReviewListPage: lazy(() => import('./ReviewListScreen'), {
    link: { shopId: whole, goodsId: whole, idx: whole },
  }),
  YourQiv: lazy(() => import('./YourQivScreen'), { link: { yourId: needed(whole) } }),
};
