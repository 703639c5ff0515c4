/*
 * Declares the screens of cosmetic matching with their params, and how each is loaded. Each screen
 * is imported lazily, and some also have a table that says how the fields of a link become params.
 */
import { lazy, type Screens } from '@/components/screens';
import { flag, needed, text, whole } from '@/shared/links/fields';
import {
  FROM_LINK,
  type CosmeticMatchingResultParams,
  type GoingCosmeticMatchingParams,
  type NamedCosmetic,
  type PopularBrandEntry,
} from './params';

type CosmeticMatchingRoutes = {
  /** `cateId` scrolls to the popular cosmetics of a category; `type` tells analytics where one came from. */
  CosmeticMatching: { cateId?: number; type?: string } | undefined;
  CosmeticMatchingGuide: undefined;
  /**
   * Holds either the id of a stored result or the cosmetic and result themselves. Opened without
   * params, the screen has nothing to show.
   */
  CosmeticMatchingResult: CosmeticMatchingResultParams | undefined;
  CosmeticsMatchingMissing: { cosmetic: NamedCosmetic; logParams?: Record<string, unknown> };
  GoingCosmeticMatching: GoingCosmeticMatchingParams;
  MatchedCosmeticHistory: undefined;
  MatchingSearch: { keyword?: string; categoryName?: string } | undefined;
  PopularityBrand: { brands?: PopularBrandEntry[] } | undefined;
};

/**
 * The three screens without a link table take whole objects as params. For
 * `GoingCosmeticMatching`, `type` is set to `FROM_LINK` whatever the link says, and the shop and
 * goods numbers are marked as needed.
 */
export const routes: Screens<CosmeticMatchingRoutes> = {
  CosmeticMatching: lazy(() => import('./home/MatchingHomeScreen'), { link: { cateId: whole, type: text } }),
  CosmeticMatchingGuide: lazy(() => import('./result/GuideScreen'), { link: {} }),
  CosmeticMatchingResult: lazy(() => import('./result/ResultScreen')),
  CosmeticsMatchingMissing: lazy(() => import('./missing/MissingScreen')),
  GoingCosmeticMatching: lazy(() => import('./flow/GoingScreen'), {
    link: { shopId: needed(whole), goodsNo: needed(whole), type: () => FROM_LINK, isAd: flag },
  }),
  MatchedCosmeticHistory: lazy(() => import('./history/HistoryScreen'), { link: {} }),
  MatchingSearch: lazy(() => import('./search/SearchScreen'), {
    link: { keyword: text, categoryName: text },
  }),
  PopularityBrand: lazy(() => import('./home/brands/BrandsScreen')),
};
