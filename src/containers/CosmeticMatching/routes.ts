import { PlainScreen, type Screens } from '@/components/screens';
import type {
  CosmeticMatchingResultParams,
  GoingCosmeticMatchingParams,
  NamedCosmetic,
  PopularBrandEntry,
} from './params';

type CosmeticMatchingRoutes = {
  /** `cateId` scrolls to the popular cosmetics of a category; `type` tells analytics where one came from. */
  CosmeticMatching: { cateId?: number; type?: string } | undefined;
  CosmeticMatchingResult: CosmeticMatchingResultParams | undefined;
  CosmeticsMatchingMissing: { cosmetic: NamedCosmetic; logParams?: Record<string, unknown> };
  GoingCosmeticMatching: GoingCosmeticMatchingParams;
  MatchedCosmeticHistory: undefined;
  MatchingSearch: { keyword?: string; categoryName?: string } | undefined;
  PopularityBrand: { brands?: PopularBrandEntry[] } | undefined;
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
