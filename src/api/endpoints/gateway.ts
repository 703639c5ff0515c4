import { get } from './endpoint';

/** An advertisement in one of the app's places. */
export interface AdPlacementRow {
  id: number | string;
  /** A banner's picture, or the text in the search field. */
  data: string;
  /** JSON text of the advertised items, or of a banner's link. */
  json: string;
  /** JSON text of what the reader's context must match. */
  filter: string;
  /** Where within the place it shows: "search", "brand", "goods" or "default". */
  context: string;
  /** When every banner of a set has 0, they are shuffled. */
  sequence: number;
  /** The advertisement's name, for analytics. */
  info: string;
}

export type AdKind = 'goods' | 'banner' | 'brand' | 'search' | 'all';

type Found = Record<string, unknown>[];

export const gateway = {
  filterAd: get<{ kind: AdKind; placement: string; userId: number; filter?: unknown }, AdPlacementRow[]>(
    '/gateway/core/v1/ad/filter/:kind/:placement',
  ),
  search: get<{ what: string; userId: number; word: string; option?: unknown }, Found>(
    '/gateway/search/v1/:what',
  ),
  countBrandGoods: get<{ brand: string }>('/gateway/search/v1/count-brand-goods'),
};
