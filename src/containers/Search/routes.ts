import { lazy, type Screens } from '@/components/screens';
import type { SearchPopupProps } from '@/entities/cosmeticPicker/SearchPopup';

type Searched = { keyword?: string } | undefined;

type SearchRoutes = {
  /** `keyword`: the search that led to the brand. */
  Brand: { brandNo: number; keyword?: string } | undefined;
  BrandProducts: { brandName: string; brandImage?: string | null };
  ProductRequest: Searched;
  /** `searchText` is searched at once. */
  Search: { searchText?: string } | undefined;
  SearchBrand: Searched;
  /** `from` is for analytics. */
  SearchBrandWithRecommendations: { from?: string } | undefined;
  SearchCreator: Searched;
  SearchPopup: (SearchPopupProps & { headerTitle?: string }) | undefined;
};

export const routes: Screens<SearchRoutes> = {
  Brand: lazy(() => import('./brand/BrandScreen')),
  BrandProducts: lazy(() => import('./brand/BrandProducts')),
  ProductRequest: lazy(() => import('./request/ProductRequest')),
  Search: lazy(() => import('./SearchScreen')),
  SearchBrand: lazy(() => import('./lists/SearchBrand')),
  SearchBrandWithRecommendations: lazy(() => import('./brandIndex/SearchBrandWithRecommendations')),
  SearchCreator: lazy(() => import('./lists/SearchCreator')),
  SearchPopup: lazy(() => import('./SearchPopupScreen')),
};
