/*
 * Registers the screens of this section, each behind its own dynamic import so its code loads
 * apart from the others. The type gives the parameters a screen accepts when opened from code,
 * while the `link` options name the fields with a parser for each, such as `whole` or `oneOf`. The
 * two lists are written by hand, so a parameter added to one has to be considered for the other.
 */
import { lazy, type Screens } from '@/components/screens';
import type { UserProfileInfo } from '@/entities/person/profile';
import { needed, oneOf, text, whole } from '@/shared/links/fields';

type SavedRoutes = {
  /** `folders`: how many there are, the default folder not counted. */
  CreateFolder: { folders?: number } | undefined;
  /**
   * The one screen registered below without `link` options.
   */
  EditFolderName: { folder?: number; name?: string; folders?: number } | undefined;
  /**
   * The `oneOf` call below repeats these five names, so a new tab has to be added in both places.
   */
  MyPouch: { tab?: 'cosmetics' | 'products' | 'video' | 'brand' | 'youtuber' } | undefined;
  /** Tab 0 holds the posts, 1 the reviews. */
  MyWrite: { tab?: number; userProfile?: UserProfileInfo['profile'] } | undefined;
  /** Tab 0 holds cosmetics, 1 products, 2 videos. */
  Recent: { tab?: number } | undefined;
  /**
   * Both parameters are required here, which is why their link fields are wrapped in `needed`,
   * unlike the optional `tab` of other screens.
   */
  YourZZim: { yourId: number; targetUserNickName: string };
  ZZimBrands: undefined;
  ZZimCosmetics: undefined;
  ZZimFolder: undefined;
  ZZimProducts: undefined;
  ZZimYoutubers: undefined;
};

export const routes: Screens<SavedRoutes> = {
  CreateFolder: lazy(() => import('./folders/CreateFolderScreen'), { link: {} }),
  EditFolderName: lazy(() => import('./folders/EditFolderNameScreen')),
  MyPouch: lazy(() => import('./MyPouchScreen'), {
    link: { tab: oneOf('cosmetics', 'products', 'video', 'brand', 'youtuber') },
  }),
  MyWrite: lazy(() => import('./MyWriteScreen'), { link: { tab: whole } }),
  Recent: lazy(() => import('./recent/RecentScreen'), { link: { tab: whole } }),
  YourZZim: lazy(() => import('./cosmetics/YourZZimScreen'), {
    link: { yourId: needed(whole), targetUserNickName: needed(text) },
  }),
  ZZimBrands: lazy(() => import('./likes/ZZimBrandsPage'), { link: {} }),
  ZZimCosmetics: lazy(() => import('./cosmetics/ZZimCosmeticsScreen'), { link: {} }),
  ZZimFolder: lazy(() => import('./folders/ZZimFolderScreen'), { link: {} }),
  ZZimProducts: lazy(() => import('./products/ZZimProductsScreen'), { link: {} }),
  ZZimYoutubers: lazy(() => import('./likes/ZZimYoutubersPage'), { link: {} }),
};
