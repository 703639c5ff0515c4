import { PlainScreen, type Screens } from '@/components/screens';

type SearchRoutes = {
  Brand: object | undefined;
  BrandProducts: object | undefined;
  ProductRequest: object | undefined;
  Search: object | undefined;
  SearchBrand: object | undefined;
  SearchBrandWithRecommendations: object | undefined;
  SearchCreator: object | undefined;
  SearchPopup: object | undefined;
};

export const routes: Screens<SearchRoutes> = {
  Brand: PlainScreen,
  BrandProducts: PlainScreen,
  ProductRequest: PlainScreen,
  Search: PlainScreen,
  SearchBrand: PlainScreen,
  SearchBrandWithRecommendations: PlainScreen,
  SearchCreator: PlainScreen,
  SearchPopup: PlainScreen,
};
