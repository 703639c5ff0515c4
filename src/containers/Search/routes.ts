import { lazy, PlainScreen, type Screens } from '@/components/screens';
import type { SearchPopupProps } from '@/entities/cosmeticPicker/SearchPopup';

type SearchRoutes = {
  Brand: object | undefined;
  BrandProducts: object | undefined;
  ProductRequest: object | undefined;
  Search: object | undefined;
  SearchBrand: object | undefined;
  SearchBrandWithRecommendations: object | undefined;
  SearchCreator: object | undefined;
  SearchPopup: (SearchPopupProps & { headerTitle?: string }) | undefined;
};

export const routes: Screens<SearchRoutes> = {
  Brand: PlainScreen,
  BrandProducts: PlainScreen,
  ProductRequest: PlainScreen,
  Search: PlainScreen,
  SearchBrand: PlainScreen,
  SearchBrandWithRecommendations: PlainScreen,
  SearchCreator: PlainScreen,
  SearchPopup: lazy(() => import('./SearchPopupScreen')),
};
