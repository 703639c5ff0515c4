/*
 * Searches cosmetics, brands, creators and videos, and looks up keywords and brands. The four
 * searches by kind share `doSearchProcess`, which turns a readable request into the numbered
 * fields of the endpoint. `getBrandGoods` fills the same fields by hand and adds the brand.
 */
import { getUserId } from '@/store/session';
import { getAllBrandsJSON } from '@/store/urls/content';
import { fetchText } from '../ask';
import { search, type FoundRows, type ShareSearchRequest } from '../endpoints/search';
import type { ColumnResponse, LikeKind } from '../endpoints/shapes';
import { call } from './client';

/**
 * Spread into both requests with numbered fields, so that p6 to p9 are there even though they hold
 * nothing.
 */
const unused = { p6: '', p7: '', p8: '', p9: '' };

/**
 * The letter decides what is searched and also the type of the rows. The cast ties the two
 * together; nothing checks the rows at run time. Page 2 with a limit of 20 for cosmetics goes as
 * p1 2, p2 20, p3 "C".
 */
const doSearchProcess = <Kind extends LikeKind>(
  type: Kind,
  { page, limit, keyword, sort, filters }: ShareSearchRequest,
) =>
  call(search.shareSearch, {
    p1: page,
    p2: limit,
    p3: type,
    p4: getUserId(),
    p5: keyword,
    ...unused,
    filters,
    sort,
  }) as Promise<ColumnResponse<FoundRows[Kind]>>;

export const searchGoods = (request: ShareSearchRequest) => doSearchProcess('C', request);
export const searchBrand = (request: ShareSearchRequest) => doSearchProcess('D', request);
export const searchCreator = (request: ShareSearchRequest) => doSearchProcess('B', request);
export const searchVideo = (request: ShareSearchRequest) => doSearchProcess('A', request);

/** The cosmetics of a brand. */
export const getBrandGoods = (
  page: number,
  limit: number,
  userId: number,
  brand: string,
  filters: string[],
  sort: string,
) =>
  call(search.getBrandGoods, {
    p0: '',
    p1: page,
    p2: limit,
    p3: 'C',
    p4: userId,
    p5: '*',
    ...unused,
    brand,
    filters,
    sort,
  });

/** Popular keywords. */
export const searchHome = () => call(search.searchHome, {});
export const loadAutoComplete = (kind: string, keyword: string) =>
  call(search.loadAutoComplete, { kind, keyword });
export const presearch = (keyword: string) => call(search.presearch, { keyword });
/**
 * Takes the same request as the searches above, but sends it under its own field names and adds no
 * user.
 */
export const searchFeeds = (request: ShareSearchRequest) => call(search.searchFeeds, request);

export const brandIdByName = (name: string) => call(search.brandIdByName, { name });
export const brandDetail = (brandId: number, userId: number) => call(search.brandDetail, { brandId, userId });
/**
 * Takes the brand as text, like `getBrandGoods`, whereas `brandDetail` needs its number.
 */
export const countBrandGoods = (userId: number, brand: string) =>
  call(search.countBrandGoods, { userId, brand });

/** The file of all brands, as it comes: the caller checks and reads it. */
export const getAllBrands = () => fetchText(getAllBrandsJSON());
