import { get, post } from './endpoint';
import type { ColumnResponse, ColumnRow, RecordResponse, ShareParams } from './shapes';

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

/**
 * `C00` shop id, `C01` goods number, `C02` name, `C03` price, `C04` category, `C05` brand name, `C06` liked,
 * `C07` reviews, `C08` videos, `C09` option names, `C10` sale type, `C11` options.
 */
export type GoodsRow = ColumnRow & {
  flags?: number;
  /** The average rating in tenths. */
  star?: number;
  reviews?: number;
  /** "Y" when the shop sells it. */
  sale?: string;
  reviewTag?: string;
  personalColor?: string;
};

export interface BrandRow {
  BRAND_NM: string;
  BRAND_ENG_NM: string;
  BRAND_IMG: string;
  BRAND_CNT: number;
  LIKE_CNT: number;
  /** 1 when the user likes the brand. */
  ME_LIKE_CNT: number;
  /** 0: the brand has no shop. */
  SHOP_BRAND_NO: number;
}

type ShareSearch = ShareParams & Pick<ShareSearchRequest, 'filters' | 'sort'>;

export const search = {
  shareSearch: post<ShareSearch, ColumnResponse<GoodsRow>>('/api/v3/share/search'),
  getBrandGoods: post<ShareSearch & { brand: string }, ColumnResponse<GoodsRow>>('/api/v3/share/goodsBrands'),

  searchHome: get<object, RecordResponse<{ suggestSearchWords?: string[] }>>('/api/v2.5/search/home'),
  loadAutoComplete: get<{ kind: string; keyword: string }, ColumnResponse<string>>(
    '/api/v2.5/search/autocomplete/:kind',
  ),
  presearch: get<{ keyword: string }, ColumnResponse>('/api/v2.5/search/presearch'),
  searchFeeds: post<ShareSearchRequest, ColumnResponse>('/api/v2.5/search/feeds'),

  brandIdByName: get<{ name: string }, { brandId?: number }>('/api/v2.5/brand/id'),
  brandDetail: get<{ brandId: number; userId: number }, { result?: boolean; brandDetail?: BrandRow[] }>(
    '/api/v2.5/brand/detail/:brandId',
  ),
  /** The number of goods by the name of their category. */
  countBrandGoods: post<{ userId: number; brand: string }, RecordResponse<Record<string, number>>>(
    '/api/v2.5/brand/count',
  ),
};
