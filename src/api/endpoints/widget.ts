/*
 * Describes what a Matching card asks the server for and what comes back. A card's key picks its
 * kind from `CARD_TYPE` and its id from `CARD_ID`; both go into one `WidgetRequest`, and the reply
 * brings products, articles or videos in separate optional lists. The constants are `as const`, so
 * that the request's types can be derived from their literal values.
 */
import type { MatchingCardProduct } from '@/entities/matching/cardProduct';

/** The one endpoint that fills most cards of the Matching tab. */

export const MEDIA_TYPE = { Video: 'VIDEO', Image: 'IMAGE' } as const;

export const MATCHING_TYPE = {
  PersonalColor: 'personalColor',
  SkinType: 'skinType',
  Cosmetic: 'cosmetic',
  Skin: 'skin',
  Face: 'face',
} as const;

/**
 * The twelve keys share three kinds, so a kind alone doesn't identify a card:
 * `RecommendReviewSkin` and `PopularCosmeticsSkin` are both CARD_TYPE_PRODUCT and differ by their
 * ids.
 */
export const CARD_TYPE = {
  RecommendReviewPersonalColor: 'CARD_TYPE_PRODUCT',
  RecommendCosmeticsPersonalColor: 'CARD_TYPE_PRODUCT',
  PopularCosmeticsPersonalColor: 'CARD_TYPE_PRODUCT',
  RecommendVideoPersonalColor: 'CARD_TYPE_MEDIA',
  RecommendCosmeticsPersonalColorByAction: 'CARD_TYPE_PRODUCT',
  InduceFeedPersonalColor: 'CARD_TYPE_ARTICLE',
  RecommendReviewSkin: 'CARD_TYPE_PRODUCT',
  RecommendCosmeticsSkin: 'CARD_TYPE_PRODUCT',
  PopularCosmeticsSkin: 'CARD_TYPE_PRODUCT',
  RecommendVideoSkin: 'CARD_TYPE_MEDIA',
  RecommendCosmeticsSkinByAction: 'CARD_TYPE_PRODUCT',
  InduceFeedSkin: 'CARD_TYPE_ARTICLE',
} as const;

export type CardKey = keyof typeof CARD_TYPE;

/**
 * `satisfies` makes a key without an id a compile error while the literal types stay; a new card
 * needs a line here and in `CARD_TYPE`.
 */
export const CARD_ID = {
  RecommendReviewPersonalColor: 'CARD_MATCHING_REVIEW_COLOR',
  RecommendCosmeticsPersonalColor: 'CARD_MATCHING_PRODUCT_COLOR',
  PopularCosmeticsPersonalColor: 'CARD_MATCHING_POPULAR_COLOR',
  RecommendVideoPersonalColor: 'CARD_MATCHING_VIDEO_COLOR',
  RecommendCosmeticsPersonalColorByAction: 'CARD_MATCHING_ACTION',
  InduceFeedPersonalColor: 'CARD_MATCHING_OPINION_COLOR',
  RecommendReviewSkin: 'CARD_MATCHING_REVIEW_SKIN',
  RecommendCosmeticsSkin: 'CARD_MATCHING_PRODUCT_SKIN',
  PopularCosmeticsSkin: 'CARD_MATCHING_POPULAR_SKIN',
  RecommendVideoSkin: 'CARD_MATCHING_VIDEO_SKIN',
  RecommendCosmeticsSkinByAction: '',
  InduceFeedSkin: 'CARD_MATCHING_OPINION_SKIN',
} as const satisfies Record<CardKey, string>;

/** The films of the shortcuts, which are no card. */
export const SHORTCUTS_ID = 'MATCHING';

export interface WidgetRequest {
  /**
   * Nothing in the types ties this to `id`: take both from the same card key.
   */
  type: (typeof CARD_TYPE)[CardKey];
  id: (typeof CARD_ID)[CardKey] | typeof SHORTCUTS_ID;
  version: 1;
  /** A base skin type or a colour code. */
  option?: string;
  method: 'CURATION' | 'RECOMMENDATION_BY_REVIEW' | 'RECOMMENDATION_BY_BEAUTY';
  category?: 'VIDEO';
  topic?: ('TEXTURE' | 'COLOR_TONE')[];
  language: 'ko';
}

export interface WidgetArticle {
  /** A photo's `url` is its address, a video's the name from which its addresses are made. */
  mediaList?: { type: (typeof MEDIA_TYPE)[keyof typeof MEDIA_TYPE]; url: string }[];
  user: { imageUrl: string; beautyType: string; name: string };
  content?: string;
  link?: string;
}

export interface WidgetVideo {
  link?: string;
  imageUrl: string;
  /** Only the shortcuts have one. */
  mediaUrl?: string;
  /** In seconds. */
  duration?: number;
  name?: string;
  tagList?: string[];
  user?: { name: string };
}

export type WidgetProduct = MatchingCardProduct & { userLiked: boolean };

export interface WidgetLists {
  productList?: WidgetProduct[];
  articleList?: WidgetArticle[];
  videoList?: WidgetVideo[];
}

/**
 * `data` and each list in it may be missing, so a reader needs a fallback at both levels.
 */
export type WidgetReply = { data?: WidgetLists };
