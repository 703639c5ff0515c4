/*
 * Finds, sorts, pages and counts products for the shop's lists, and holds the list helpers that
 * other shop code shares. A query arrives as plain strings: findProducts narrows the world's
 * products, sortProducts puts them in order, and toShopPage cuts out the page and turns its rows
 * into views. The total is taken before the cut.
 */
import type { PeriodQuery, RaggedPage } from '../../src/api/shop/records/common';
import type { ProductSearchQuery, SummaryCategory } from '../../src/api/shop/records/products';
import { askedPage } from '../paging';
import { stamp, world } from '../world';
import { reviewsOf } from '../world/derive';
import type { ShopProduct } from '../world/shop';
import { deliveryGroupOf } from './holdings';

type Asked = { [Name in keyof ProductSearchQuery]?: string };

/**
 * Empty parts are dropped before the conversion, as Number('') would be 0: "3,,5" gives 3 and 5.
 */
const listOf = (numbers = '') => numbers.split(',').filter(Boolean).map(Number);

const wordsOf = ({ name, brandId }: ShopProduct) =>
  `${name} ${world.brands.get(brandId)?.name ?? ''}`.toLowerCase();

/**
 * A filter that wasn't asked for lets everything through. Categories and brands match on one of
 * theirs, but every keyword must occur somewhere in the name or brand, in whatever order.
 */
export function findProducts(asked: Asked): ShopProduct[] {
  const categories = listOf(asked.categoryNos);
  const brands = listOf(asked.brandNos);
  const words = (asked['filter.keywords'] ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  return world.products.filter(
    (product) =>
      product.status === 'ONSALE' &&
      (!categories.length || categories.some((id) => product.categoryNos.includes(id))) &&
      (!brands.length || brands.includes(product.brandId)) &&
      (asked.onlySaleProduct !== 'true' || product.salePrice < product.price) &&
      (asked['filter.deliveryConditionType'] !== 'FREE' || deliveryGroupOf(product).fee === 0) &&
      words.every((word) => wordsOf(product).includes(word)),
  );
}

const orders: Record<string, (product: ShopProduct) => number> = {
  // A wish weighs as much as three reviews: 2 wishes and 5 reviews make 11.
  POPULAR: ({ id, cosmeticId }) =>
    world.wishes.where('productId', id).length * 3 + reviewsOf(cosmeticId).length,
  MD_RECOMMEND: ({ recommendedOrder }) => recommendedOrder,
  SALE_YMD: ({ registeredAt }) => registeredAt,
  DISCOUNTED_PRICE: ({ salePrice }) => salePrice,
};

export function sortProducts(products: ShopProduct[], asked: Asked): ShopProduct[] {
  // An unknown or missing order falls back to the recommended one.
  const worth = orders[asked['order.by'] ?? ''] ?? orders.MD_RECOMMEND!;
  const sign = asked['order.direction'] === 'DESC' ? -1 : 1;
  // Each worth is worked out once here, not again in every comparison. Equal worths are ordered by
  // id, whatever the direction, so that pages don't overlap.
  const valued = products.map((product) => ({ product, value: worth(product) }));
  return valued
    .sort((a, b) => sign * (a.value - b.value) || a.product.id - b.product.id)
    .map(({ product }) => product);
}

export const shopPage = <Row>(rows: readonly Row[], asked: { pageNumber?: string; pageSize?: string }) =>
  askedPage(rows, asked.pageNumber, asked.pageSize);

/** Where there is nothing to list, the shop leaves the list out. */
export const listed = <Row>(rows: readonly Row[]) => (rows.length ? [...rows] : undefined);

export function toShopPage<Row, View>(
  rows: readonly Row[],
  asked: Parameters<typeof shopPage>[1],
  view: (row: Row) => View,
): RaggedPage<View> {
  return { totalCount: rows.length, items: listed(shopPage(rows, asked).map(view)) };
}

/** For records of the asked days, the last one included. They are days of Korea, as all that the shop writes. */
export const isInPeriod =
  ({ startYmd = '', endYmd }: PeriodQuery) =>
  ({ at }: { at: number }) => {
    // Days are compared as text, so the asked ones must be written as stamp writes them. A missing
    // start is the empty string, which sorts before every day.
    const day = stamp(at).slice(0, 10);
    return startYmd <= day && (!endYmd || day <= endYmd);
  };

/** How many of the products stand in each category; empty ones are left out. */
export const countByCategory = (products: readonly ShopProduct[], parentId = 0): SummaryCategory[] =>
  world.shopCategories.where('parentId', parentId).flatMap(({ id, name }, index) => {
    const count = products.filter(({ categoryNos }) => categoryNos.includes(id)).length;
    // Returning here also skips the children, so a child category shows only if its parent has
    // products of its own. The index still counts the skipped category: with the second of three
    // empty, the display orders are 1 and 3.
    if (!count) return [];
    return [
      {
        categoryNo: id,
        parentCategoryNo: parentId,
        label: name,
        count,
        displayOrder: index + 1,
        childCategories: listed(countByCategory(products, id)),
      },
    ];
  });
