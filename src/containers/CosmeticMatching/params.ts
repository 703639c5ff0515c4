import type { GoodsMatchResult } from '@/api/graphql/matching';

export type { GoodsMatchResult };

export interface NamedCosmetic {
  shopId: number;
  goodsNo: number;
  optionNo?: number;
  brandName: string;
  goodsName: string;
}

/** The `type` of a matching that a link leads to. */
export const FROM_LINK = 'deeplink';

export interface GoingCosmeticMatchingParams {
  shopId: number;
  goodsNo: number;
  /** Where the matching was started, for analytics. */
  type?: string;
  isAd?: boolean;
  /** Not read: the flow looks the discount up itself. */
  eventItem?: unknown;
}

/** A stored matching by its `id`, or the one that was just made. */
export interface CosmeticMatchingResultParams {
  id?: number;
  cosmetic?: NamedCosmetic;
  matchResult?: GoodsMatchResult | null;
  /** The shop's product, where the cosmetic has a matching discount. */
  productId?: number;
  isAd?: boolean;
}

export interface PopularBrandEntry {
  id: number;
  brandNm: string;
  brandImg?: string | null;
  isAdvertisement?: boolean;
  adId?: number | string;
  /** The advertisement's name. */
  info?: string;
  sequence?: number;
}
