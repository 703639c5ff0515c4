/*
 * Ties the screens of the search area to their parameters twice over. `SearchRoutes` says at
 * compile time what a caller may pass, and `routes` pairs the same names with an import that runs
 * when called and with readers for parameters that come from a link.
 */
import { lazy, type Screens } from '@/components/screens';
import type { SearchPopupProps } from '@/entities/cosmeticPicker/SearchPopup';
import { flag, needed, text, whole } from '@/shared/links/fields';

/**
 * Shared by the screens that can open with a keyword filled in or with no parameters at all.
 */
type Searched = { keyword?: string } | undefined;

type SearchRoutes = {
  /** `keyword`: the search that led to the brand. */
  Brand: { brandNo: number; keyword?: string } | undefined;
  /**
   * The one entry without `undefined`, so a caller has to pass parameters here.
   */
  BrandProducts: { brandName: string; brandImage?: string | null };
  ProductRequest: Searched;
  /** `searchText` is searched at once. The rest comes with links and is not read. */
  Search: { searchText?: string; contentType?: number; directSearch?: string; canBack?: boolean } | undefined;
  SearchBrand: Searched;
  /** `from` is for analytics. */
  SearchBrandWithRecommendations: { from?: string } | undefined;
  SearchCreator: Searched;
  /**
   * This route has no `link` fields below, unlike the others.
   */
  SearchPopup: (SearchPopupProps & { headerTitle?: string }) | undefined;
};

export const routes: Screens<SearchRoutes> = {
  Brand: lazy(() => import('./brand/BrandScreen'), { link: { brandNo: needed(whole), keyword: text } }),
  BrandProducts: lazy(() => import('./brand/BrandProducts'), {
    link: { brandName: needed(text), brandImage: text },
  }),
  ProductRequest: lazy(() => import('./request/ProductRequest'), { link: { keyword: text } }),
  Search: lazy(() => import('./SearchScreen'), {
    link: { searchText: text, contentType: whole, directSearch: text, canBack: flag },
  }),
  SearchBrand: lazy(() => import('./lists/SearchBrand'), { link: { keyword: text } }),
  SearchBrandWithRecommendations: lazy(() => import('./brandIndex/SearchBrandWithRecommendations'), {
    link: { from: text },
  }),
  SearchCreator: lazy(() => import('./lists/SearchCreator'), { link: { keyword: text } }),
  SearchPopup: lazy(() => import('./SearchPopupScreen')),
};
