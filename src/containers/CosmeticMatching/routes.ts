import { lazy, type Screens } from '@/components/screens';
import type {
  CosmeticMatchingResultParams,
  GoingCosmeticMatchingParams,
  NamedCosmetic,
  PopularBrandEntry,
} from './params';

type CosmeticMatchingRoutes = {
  /** `cateId` scrolls to the popular cosmetics of a category; `type` tells analytics where one came from. */
  CosmeticMatching: { cateId?: number; type?: string } | undefined;
  CosmeticMatchingGuide: undefined;
  CosmeticMatchingResult: CosmeticMatchingResultParams | undefined;
  CosmeticsMatchingMissing: { cosmetic: NamedCosmetic; logParams?: Record<string, unknown> };
  GoingCosmeticMatching: GoingCosmeticMatchingParams;
  MatchedCosmeticHistory: undefined;
  MatchingSearch: { keyword?: string; categoryName?: string } | undefined;
  PopularityBrand: { brands?: PopularBrandEntry[] } | undefined;
};

export const routes: Screens<CosmeticMatchingRoutes> = {
  CosmeticMatching: lazy(() => import('./home/MatchingHomeScreen')),
  CosmeticMatchingGuide: lazy(() => import('./result/GuideScreen')),
  CosmeticMatchingResult: lazy(() => import('./result/ResultScreen')),
  CosmeticsMatchingMissing: lazy(() => import('./missing/MissingScreen')),
  GoingCosmeticMatching: lazy(() => import('./flow/GoingScreen')),
  MatchedCosmeticHistory: lazy(() => import('./history/HistoryScreen')),
  MatchingSearch: lazy(() => import('./search/SearchScreen')),
  PopularityBrand: lazy(() => import('./home/brands/BrandsScreen')),
};
