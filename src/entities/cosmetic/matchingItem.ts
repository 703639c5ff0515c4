import { MATCHING_EVENT_BIT_FLAG } from '../product/constants';
import type { CosmeticId } from './identity';

/** What a cosmetic carries when somebody pays to show it. */
export interface Sponsorship {
  isAdvertisement?: boolean;
  adId?: number | string;
  /** The advertisement's name. This and the rest are for analytics. */
  info?: string;
  goodsId?: string;
  goodsNm?: string;
  optionName?: string;
  categoryName?: string;
  brandId?: number;
}

/** A cosmetic in the lists of cosmetic matching. */
export interface MatchingListItem extends Sponsorship, CosmeticId {
  brandNm: string;
  goodsNm: string;
  /** The category's id. */
  goodsCategory?: number | string;
  flags?: number | null;
  isMatchingDiscountItem?: boolean;
  star?: number;
  reviewCount?: number;
  videoCount?: number;
  /** The categories in which a sponsored one is placed, as texts. */
  filter?: unknown[];
  sequence?: number;
}

/** The whole value counts, not its bit. */
export const isMatchingDiscountFlag = (flags: number | null | undefined) => flags === MATCHING_EVENT_BIT_FLAG;
