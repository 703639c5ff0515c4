/*
 * Reads the wish list and the recently seen products in the common product shape, and records a
 * visit. A failed reading gives undefined, so callers can tell it from an empty list.
 */
import * as shop from '@/api/shop';
import { toProductFromSearchedProduct } from './product';

/** One page of the wish list; nothing when the shop can't say. */
export async function requestWishProducts(query: shop.PageQuery) {
  const result = await shop.getWishProducts(query);
  if (!result.isOk()) return undefined;
  const { items, totalCount } = result.value();
  return { products: items.map(toProductFromSearchedProduct), totalCount };
}

export async function requestRecentProducts(query: shop.RecentProductsQuery) {
  const result = await shop.getRecentProducts(query);
  return result.isOk() ? result.value().map(toProductFromSearchedProduct) : undefined;
}

/**
 * A refusal by the shop resolves to false instead of throwing.
 */
export const postRecentProduct = async (productNo: number): Promise<boolean> =>
  (await shop.postRecentProduct(productNo)).isOk();
