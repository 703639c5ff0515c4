/*
 * Finds the products on sale among a cosmetic's ids, page by page, and opens one in the shop. A
 * failed request throws, so an empty result means that nothing is on sale.
 */
import { logEvent } from '@/api/logging/analytics';
import { fetchProducts, type HomeProduct } from '@/entities/product/homeProducts';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';

const PAGE = 10;

export async function fetchOnSale(ids: readonly number[]) {
  const answer = await fetchProducts([...ids]);
  if (!answer.success) throw new Error('the shop did not answer');
  return answer.response.filter(({ saleState }) => saleState === 'ONSALE');
}

/**
 * An empty list also gets the sold-out title, because every holds for no items.
 */
export const saleTitle = (products: readonly HomeProduct[]) =>
  t(products.every(({ soldOut }) => soldOut) ? 'cosmetics/sale/soldOut' : 'cosmetics/sale/title');

/** Reads on from a place in the ids until a page has something on sale or the ids end. */
export async function readOnSale(
  ids: readonly number[],
  from: number,
): Promise<{ products: HomeProduct[]; next: number }> {
  // The next place may lie past the end: 12 ids read from 10 give 20, and a call from there
  // returns at once without a request.
  if (from >= ids.length) return { products: [], next: from };
  const next = from + PAGE;
  const products = await fetchOnSale(ids.slice(from, next));
  return products.length > 0 ? { products, next } : readOnSale(ids, next);
}

export function openShopProduct({ id, name }: HomeProduct, log: object) {
  logEvent('click_product', { ...log, type: 'cosmetics', product_id: id, product_name: name });
  navigation.push('ProductDetail', { productId: id });
}
