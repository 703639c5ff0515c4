/*
 * Shapes cosmetics into the rows that goods lists show. `narrowed` filters and orders the
 * cosmetics, `sharePage` cuts out one page, and `goodsRow` builds the row from options, reviews,
 * likes and stock. `rankedBy` does the sorting both for the cosmetics and for the names that a
 * query touches.
 */
import type { GoodsRow } from '../../src/api/endpoints/search';
import type { ShareParams } from '../../src/api/endpoints/shapes';
import { askedPage } from '../paging';
import { productsSelling, stockOf } from '../shop/holdings';
import { DAY } from '../time';
import { now, world } from '../world';
import type { Cosmetic } from '../world/cosmetics';
import { averagePoint, isLiked, optionsOf, reviewsOf } from '../world/derive';
import type { Person } from '../world/people';
import { popularity, videosOf } from '../world/rankings';
import { categoryNameOf, createQuery, seasonsOf, type Query } from '../world/search';

/**
 * Exactly 30 days after the launch a cosmetic no longer counts as new.
 */
const NEW_FOR = 30 * DAY;

/** `p1` is the page, from 1, and `p2` its size. */
export const sharePage = <Row>(rows: readonly Row[], { p1, p2 }: Pick<ShareParams, 'p1' | 'p2'>) =>
  askedPage(rows, p1, p2);

/** The highest first; without a measure they stay as they are. */
export const rankedBy = <Row>(rows: readonly Row[], worth: ((row: Row) => number) | undefined) =>
  rows
    .map((row) => ({ row, value: worth?.(row) ?? 0 }))
    .sort((a, b) => b.value - a.value)
    .map(({ row }) => row);

/**
 * A `sort` without an entry here yields no measure, and `narrowed` then keeps the order it was
 * given.
 */
const orders: Record<string, (cosmetic: Cosmetic) => number> = {
  pop: popularity,
  // Later launches are larger numbers, so the newest come first.
  new: ({ launchedAt }) => launchedAt,
};

/** `filters` are names of categories. */
export const narrowed = (
  cosmetics: readonly Cosmetic[],
  { filters = [], sort }: { filters?: string[]; sort: string },
) =>
  rankedBy(
    cosmetics.filter((cosmetic) => filters.length === 0 || filters.includes(categoryNameOf(cosmetic))),
    orders[sort],
  );

/**
 * Touched names count 1 and the others 0. As the sort is stable, each group keeps its order: of A,
 * B and C with only C touched, the result is C, A, B.
 */
const marked = (names: string[], query: Query) =>
  rankedBy(names, (name) => Number(query.touches(name))).map(query.mark);

export function goodsRow(cosmetic: Cosmetic, person: Person | undefined, query = createQuery('')): GoodsRow {
  const { id, shopId, goodsNo } = cosmetic;
  const options = optionsOf(id);
  const reviews = reviewsOf(id);
  // Takes the last two reviews and only the first line of each. The tag is the name of the
  // reviewed shade or, if that shade is not among the options, the first hashtag.
  const snippets = reviews.slice(-2).map(({ chasu, hashtags, text }) => ({
    tag: options.find((option) => option.chasu === chasu)?.name ?? hashtags[0],
    text: text.split('\n')[0],
  }));
  // The 0 covers a like given without a shade, so one like of the cosmetic or of any of its shades
  // sets `C06` to 1.
  const shades = [0, ...options.map(({ chasu }) => chasu)];
  // `star` is ten times the average, rounded: 4.26 becomes 43. In `C10` a discontinued cosmetic is
  // 'D' even if it was launched recently. For `sale` a single selling product in stock is enough.
  return {
    C00: shopId,
    C01: goodsNo,
    C02: cosmetic.name,
    C03: cosmetic.price,
    C04: cosmetic.categoryId,
    C05: world.brands.get(cosmetic.brandId)?.name ?? '',
    C06: Number(shades.some((extra) => isLiked(person?.id, { kind: 'C', id1: shopId, id2: goodsNo, extra }))),
    C07: reviews.length,
    C08: videosOf(cosmetic),
    C09: marked(
      options.map(({ name }) => name),
      query,
    ).join(', '),
    C10: cosmetic.isDiscontinued ? 'D' : now() - cosmetic.launchedAt < NEW_FOR ? 'N' : '',
    C11: options.length,
    star: Math.round(averagePoint(reviews) * 10),
    reviews: reviews.length,
    flags: cosmetic.flags,
    sale: productsSelling(id).some((product) => stockOf(product.id) > 0) ? 'Y' : 'N',
    reviewTag: JSON.stringify(snippets),
    personalColor: marked(seasonsOf(cosmetic), query).join(', '),
  };
}
