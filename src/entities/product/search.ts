import { searchProduct, type ProductSearchQuery } from '@/api/shop';

/** The found products of one page; nothing when the shop can't say. */
export async function searchProducts(query: ProductSearchQuery) {
  const result = await searchProduct(query);
  return result.isOk() ? result.value() : undefined;
}
