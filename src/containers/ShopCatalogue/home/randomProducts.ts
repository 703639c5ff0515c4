/*
 * Draws a random handful of reduced products from a category. A draw counts the products, picks a
 * page size and a page, fetches that page and shuffles it. The caller hands the returned index
 * back as `previous` next time to get another page.
 */
import {
  getCategoriesByDepth,
  getCategoryCount,
  type CommerceCategoryNode,
} from '@/entities/product/categories';
import type { Product } from '@/entities/product/product';
import {
  getProductSearchRequest,
  getSearchSummaryRequest,
  searchCommerceProduct,
  type ProductSearchCondition,
} from '@/entities/product/search';
import { shuffled } from '@/store/utils/lists';

const discounted: ProductSearchCondition = {
  keyword: '',
  isFreeDeliveryOnly: false,
  isDiscountedOnly: true,
  sort: 'Popular',
};

/** The shelves on which something is reduced. */
export const getCategories = () => getCategoriesByDepth(getSearchSummaryRequest(discounted), 2, 'order');

/** The smallest page size with which even the last page holds the minimum. */
export function getMinimumPageSize(total: number, minimum: number) {
  // With 20 products and a minimum of 6, pages of 6 would leave 2 on the last; pages of 7 leave 6.
  // A total below the minimum keeps the minimum and gives one short page.
  let size = minimum;
  while (size < total && total % size !== 0 && total % size < minimum) size += 1;
  return size;
}

const drawUpTo = (most: number) => 1 + Math.floor(Math.random() * most);

/** Any page but the one before, each as likely as the others. */
export function getPageIndex(pageCount: number, previous: number | undefined) {
  if (previous === undefined || pageCount === 1) return drawUpTo(pageCount);
  const page = drawUpTo(pageCount - 1);
  // The last page takes the place of the excluded one. With 5 pages and 2 before, the draw is from
  // 1 to 4 and a 2 becomes 5, so 1, 3, 4 and 5 are equally likely.
  return page === previous ? pageCount : page;
}

export type RandomPage = { products: Product[]; index?: number };

export async function getRandomProducts(
  category: CommerceCategoryNode,
  count: number,
  previous?: number,
): Promise<RandomPage> {
  const condition = { ...discounted, categories: [category] };
  const total = await getCategoryCount(getSearchSummaryRequest(condition));
  // Stops before a page count of 0 could be drawn from; no index is returned, as no page was used.
  if (!total) return { products: [] };
  const size = getMinimumPageSize(total, count);
  const index = getPageIndex(Math.ceil(total / size), previous);
  const products = await searchCommerceProduct(getProductSearchRequest(condition, index, size));
  // A page may hold more than `count`, so shuffling before the cut gives each of its products a
  // chance.
  return { products: shuffled(products).slice(0, count), index };
}
