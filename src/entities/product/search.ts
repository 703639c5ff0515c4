/*
 * Turns the app's search condition into the shop platform's query and reads a page of results as
 * products. One table ties each sort key of the app to the platform's name and to a direction, and
 * the converters look it up from either side. The page request spreads the summary request, so
 * both filter alike, and adds paging and order. searchProducts leaves a failure as undefined;
 * searchCommerceProduct builds on it, but throws and maps the items.
 */
import { searchProduct, type ProductSearchQuery, type ProductSummaryQuery } from '@/api/shop';
import { DEFAULT_COMMERCE_SEARCH_SORT_STANDARD, PRODUCT_DELIVERY_FREE_TYPE } from '@/api/shop/constants';
import { toProductFromSearchedProduct } from './product';

/** A page with fewer products is the last. */
export const LIMIT = 20;

/**
 * Both key types are derived from these rows, which is why they need `as const`.
 */
const sorts = [
  { key: 'Popular', by: 'POPULAR', isAscending: false },
  { key: 'Recommend', by: 'MD_RECOMMEND', isAscending: true },
  { key: 'Latest', by: 'SALE_YMD', isAscending: false },
  { key: 'LowPrice', by: 'DISCOUNTED_PRICE', isAscending: true },
] as const;

export type ProductSortKey = (typeof sorts)[number]['key'];
export type PlatformSortKey = (typeof sorts)[number]['by'];

export interface ProductSearchCondition {
  keyword: string;
  sort?: ProductSortKey;
  categories?: readonly { categoryId: number | string }[];
  brands?: readonly { id: number | string }[];
  isDiscountedOnly: boolean;
  isFreeDeliveryOnly: boolean;
  /**
   * Left out, it means DESC: the request doesn't look the direction up in the table.
   */
  isAscending?: boolean;
}

const sortOf = (key: string | undefined) => sorts.find((sort) => sort.key === key);

export const internalSortKeyToExternalSortKey = (key: string | undefined): PlatformSortKey =>
  sortOf(key)?.by ?? DEFAULT_COMMERCE_SEARCH_SORT_STANDARD;

export const externalSortKeyToInternalSortKey = (by: string | undefined): ProductSortKey =>
  sorts.find((sort) => sort.by === by)?.key ?? 'Recommend';

export const getIsAscending = (key: string | undefined) => sortOf(key)?.isAscending ?? false;

/**
 * An unknown name takes the direction of Recommend, which is true, whereas getIsAscending answers
 * false to an unknown key.
 */
export const getDefaultIsAscending = (by: string | undefined) =>
  getIsAscending(externalSortKeyToInternalSortKey(by));

/**
 * Lists become comma-separated text, so the ids 10 and 20 give '10,20'. A missing or empty list
 * gives ''.
 */
export const getSearchSummaryRequest = (condition: ProductSearchCondition): ProductSummaryQuery => ({
  'filter.keywords': condition.keyword,
  'filter.deliveryConditionType': condition.isFreeDeliveryOnly ? PRODUCT_DELIVERY_FREE_TYPE : '',
  categoryNos: (condition.categories ?? []).map(({ categoryId }) => categoryId).join(),
  onlySaleProduct: condition.isDiscountedOnly,
  brandNos: (condition.brands ?? []).map(({ id }) => id).join(),
});

export const getProductSearchRequest = (
  condition: ProductSearchCondition,
  pageNumber: number,
  pageSize: number,
): ProductSearchQuery => ({
  ...getSearchSummaryRequest(condition),
  pageNumber,
  pageSize,
  'order.by': internalSortKeyToExternalSortKey(condition.sort),
  'order.direction': condition.isAscending ? 'ASC' : 'DESC',
});

/** The found products of one page; nothing when the shop can't say. */
export async function searchProducts(query: ProductSearchQuery) {
  const result = await searchProduct(query);
  return result.isOk() ? result.value() : undefined;
}

/** Rejects when the shop can't say. */
export async function searchCommerceProduct(query: ProductSearchQuery) {
  const found = await searchProducts(query);
  // A page without items is still an answer and yields an empty list.
  if (!found) throw new Error('The shop could not search');
  return found.items.map(toProductFromSearchedProduct);
}
