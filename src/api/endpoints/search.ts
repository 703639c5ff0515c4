import { own, post } from './endpoint';
import type { ColumnResponse, ColumnValue, RecordResponse, ShareParams } from './shapes';

export interface ShareSearchRequest {
  /** From 1. */
  page: number;
  limit: number;
  keyword: string;
  /** "" accuracy, "new" latest, "pop" popular. */
  sort: string;
  /** Names of categories. */
  filters: string[];
}

type Text = string | null;

export interface GoodsRow {
  /** Shop id, goods number, name, price, category and brand. */
  C00: number;
  C01: number;
  C02: string;
  C03: number;
  C04: string | number;
  C05: string;
  /** Liked, reviews, videos, names of the options, sale type, number of options. */
  C06?: ColumnValue;
  C07: number;
  C08: number;
  C09?: Text;
  C10?: Text;
  C11: number;
  reviews?: number;
  /** Ten times the rating. */
  star?: number;
  sale?: Text;
  flags?: number | null;
  /** JSON text. */
  reviewTag?: Text;
  personalColor?: Text;
}

/** Number, name, name in Latin letters, cosmetics, logo, likes, liked. */
export type FoundBrandRow = {
  C00: number;
  C01: string;
  C02: string;
  C03: number;
  C04: string;
  C05: number;
  C06?: ColumnValue;
};

/** Channel, name, picture, likes, liked, tags. */
export type FoundCreatorRow = {
  C00: number;
  C01: string;
  C02: string;
  C03: number;
  C04?: ColumnValue;
  C05?: string | null;
};

export interface FoundVideoRow {
  /** `memId` and `movId`. */
  C00: number;
  C01: number;
  /** The title; what was looked for stands between "<em>" and "</em>". */
  C02: string;
  /** Its id on the video site. */
  C04: string;
  /** Tags, likes, liked. */
  C05?: string | null;
  C06: number;
  C07?: ColumnValue;
  /** The creator's name, and the views. */
  C09: string;
  C10: number;
}

/** What the search finds, by the letter of the kind. */
export type FoundRows = { A: FoundVideoRow; B: FoundCreatorRow; C: GoodsRow; D: FoundBrandRow };

export interface BrandRow {
  BRAND_NM: string;
  BRAND_ENG_NM: string;
  /** The address of its logo, if it was given one of its own. */
  BRAND_IMG?: string | null;
  BRAND_CNT: number;
  LIKE_CNT: number;
  /** 1 when the user likes the brand. */
  ME_LIKE_CNT: number;
  /** 0: the brand has no shop. */
  SHOP_BRAND_NO: number;
}

export type ShareSearch = ShareParams & Pick<ShareSearchRequest, 'filters' | 'sort'>;

export const search = {
  shareSearch: post<ShareSearch, ColumnResponse<FoundRows[keyof FoundRows]>>('/api/v3/share/search'),
  getBrandGoods: post<ShareSearch & { brand: string }, ColumnResponse<GoodsRow>>('/api/v3/share/goodsBrands'),

  searchHome: own.get<object, RecordResponse<{ suggestSearchWords?: string[] }>>('/api/v2.5/search/home'),
  loadAutoComplete: own.get<{ kind: string; keyword: string }, ColumnResponse<string>>(
    '/api/v2.5/search/autocomplete/:kind',
  ),
  presearch: own.get<{ keyword: string }, ColumnResponse>('/api/v2.5/search/presearch'),
  searchFeeds: own.post<ShareSearchRequest, ColumnResponse>('/api/v2.5/search/feeds'),

  brandIdByName: own.get<{ name: string }, { brandId?: number }>('/api/v2.5/brand/id'),
  brandDetail: own.get<{ brandId: number; userId: number }, { result?: boolean; brandDetail?: BrandRow[] }>(
    '/api/v2.5/brand/detail/:brandId',
  ),
  /** The number of goods by the name of their category. */
  countBrandGoods: own.post<{ userId: number; brand: string }, RecordResponse<Record<string, number>>>(
    '/api/v2.5/brand/count',
  ),
};
