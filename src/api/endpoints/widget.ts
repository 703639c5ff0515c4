import type { MatchingCardProduct } from '@/entities/matching/cardProduct';

/** The one endpoint that fills most cards of the Matching tab. */

export const MEDIA_TYPE = { Video: 'VIDEO', Image: 'IMAGE' } as const;

export const CARD_TYPE = {
  Product: 'CARD_TYPE_PRODUCT',
  Media: 'CARD_TYPE_MEDIA',
  Article: 'CARD_TYPE_ARTICLE',
} as const;

export const CARD_ID = {
  Shortcuts: 'MATCHING',
  RecommendReviewPersonalColor: 'CARD_MATCHING_REVIEW_COLOR',
  PopularCosmeticsPersonalColor: 'CARD_MATCHING_POPULAR_COLOR',
  RecommendVideoPersonalColor: 'CARD_MATCHING_VIDEO_COLOR',
  InduceFeedPersonalColor: 'CARD_MATCHING_OPINION_COLOR',
  RecommendReviewSkin: 'CARD_MATCHING_REVIEW_SKIN',
  PopularCosmeticsSkin: 'CARD_MATCHING_POPULAR_SKIN',
  RecommendVideoSkin: 'CARD_MATCHING_VIDEO_SKIN',
  InduceFeedSkin: 'CARD_MATCHING_OPINION_SKIN',
} as const;

export interface WidgetRequest {
  type: (typeof CARD_TYPE)[keyof typeof CARD_TYPE];
  id: (typeof CARD_ID)[keyof typeof CARD_ID];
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

export type WidgetReply = { data?: WidgetLists };
