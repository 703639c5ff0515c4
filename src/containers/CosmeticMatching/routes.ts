import { PlainScreen, type Screens } from '@/components/screens';

type CosmeticMatchingRoutes = {
  CosmeticMatching: object | undefined;
  CosmeticMatchingResult: object | undefined;
  CosmeticsMatchingMissing: object | undefined;
  GoingCosmeticMatching: object | undefined;
  MatchedCosmeticHistory: object | undefined;
  MatchingSearch: object | undefined;
  PopularityBrand: object | undefined;
};

export const routes: Screens<CosmeticMatchingRoutes> = {
  CosmeticMatching: PlainScreen,
  CosmeticMatchingResult: PlainScreen,
  CosmeticsMatchingMissing: PlainScreen,
  GoingCosmeticMatching: PlainScreen,
  MatchedCosmeticHistory: PlainScreen,
  MatchingSearch: PlainScreen,
  PopularityBrand: PlainScreen,
};
