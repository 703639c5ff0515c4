/*
 * Turns server rows into what a brand's page draws: category tabs, sort orders and product items.
 * Counts come keyed by category name, so the code rows are needed to tell which main category a
 * name belongs to. Tabs for cosmetics and for the shop are sorted by size, while those for
 * matching keep the order of a fixed list of codes. Nothing here holds state, and the texts are
 * looked up when a function is called, not when the module loads.
 */
import type { GoodsRow } from '@/api/endpoints/search';
import { countedEntries, toCategoryEntries, type GoodsCounts } from '@/entities/cosmetic/categories/entries';
import { isMatchingDiscountFlag } from '@/entities/cosmetic/matchingItem';
import { convertCosmeticsForMatchingSearch } from '@/entities/cosmetic/record';
import { flatTreeByDepth, type CommerceCategoryNode } from '@/entities/product/categories';
import type { ProductSortKey } from '@/entities/product/search';
import { SKIN_MATCH_POSSIBLE_CATE_CODES } from '@/store/constants/app';
import type { CommonCodeRow } from '@/store/constants/codes';
import { t } from '@/store/texts';

export interface ShoppingCategoryTab {
  categoryId: string;
  categoryName: string;
  productCount: number;
}

export interface CosmeticCategoryTab extends ShoppingCategoryTab {
  /** The names by which the list is filtered. */
  subCategories: string[];
}

/**
 * The type is what the search is asked for, the name what is shown and logged. Only the shop's
 * orders set isAscending.
 */
export interface BrandSortType<Type extends string = string> {
  name: string;
  type: Type;
  isAscending?: boolean;
}

export const INIT_SHOPPING_CATEGORY_TAB = (): ShoppingCategoryTab => ({
  categoryId: '',
  categoryName: t('all'),
  productCount: 0,
});
/**
 * The id is set after the spread, so it replaces the empty one of the shop's tab.
 */
export const INIT_COSMETIC_TAB = (): CosmeticCategoryTab => ({
  ...INIT_SHOPPING_CATEGORY_TAB(),
  categoryId: '0',
  subCategories: [],
});

export const brandSortTypes = (): BrandSortType<'pop' | 'new'>[] => [
  { name: t('searchText26'), type: 'pop' },
  { name: t('searchText23'), type: 'new' },
];

export const brandShoppingSortTypes = (): BrandSortType<ProductSortKey>[] => [
  { name: t('commerce/sort/recommend'), type: 'Recommend', isAscending: true },
  { name: t('searchText26'), type: 'Popular', isAscending: false },
  { name: t('searchText23'), type: 'Latest', isAscending: false },
  { name: t('sort/discountedPrice'), type: 'LowPrice', isAscending: true },
];

/**
 * Gives an index, not an id: 1 for brandSortTypes and 2 for brandShoppingSortTypes. A list with
 * neither type would give -1, which no caller checks for, so each list must hold one of them.
 */
export const getInitSortId = (sorts: readonly BrandSortType[]) =>
  sorts.findIndex(({ type }) => type === 'Latest' || type === 'new');

const toBrandGoodsItem = (row: GoodsRow) => ({
  ...convertCosmeticsForMatchingSearch(row),
  price: row.C03,
  reviewCount: row.C07,
  option: row.C09 ?? undefined,
  endYn: row.C10,
  personalColor: row.personalColor,
  sale: row.sale,
  isMatchingDiscountItem: isMatchingDiscountFlag(row.flags),
});

export type BrandGoodsItem = ReturnType<typeof toBrandGoodsItem>;

/**
 * The default covers undefined rows only, not null.
 */
export const getConvertBrandProducts = (rows: readonly GoodsRow[] = []) => rows.map(toBrandGoodsItem);

/** The catalogue holds half-entered cosmetics, which get no card. */
export const isComplete = ({ shopId, goodsNo, goodsNm, price, brandNm, videoCount }: BrandGoodsItem) =>
  [shopId, goodsNo, goodsNm, price, brandNm, videoCount].every(
    (field) => field !== undefined && field !== null,
  );

/**
 * The tab for everything starts with a count of 0, so the sum is the same with or without it.
 */
export const getProductCountFromTabs = (tabs: readonly CosmeticCategoryTab[] = []) =>
  tabs.reduce((sum, { productCount }) => sum + productCount, 0);

const largestFirst = (a: ShoppingCategoryTab, b: ShoppingCategoryTab) => b.productCount - a.productCount;

/** One tab for each main category in which the brand has cosmetics. */
export function getConvertedCosmeticCategoryTab(
  counts: GoodsCounts,
  rows: readonly CommonCodeRow[],
): CosmeticCategoryTab[] {
  const entries = toCategoryEntries(rows);
  const counted = countedEntries(entries, counts);
  // Starts from all entries and not from the counted ones, because a main category may have no
  // count of its own while its subcategories do.
  return entries
    .map(({ categoryId, categoryName }) => {
      // A main category that is counted under its own name can be among its own subcategories, as
      // the second case of the test shows.
      const subCategories = counted
        .filter(({ parentId }) => parentId === categoryId)
        .map((sub) => sub.categoryName);
      // Adds up by name: cream 4 and pads 4 make 8 for skin care.
      const productCount = subCategories.reduce((sum, name) => sum + (counts[name] ?? 0), 0);
      return { categoryId, categoryName, subCategories, productCount };
    })
    .filter(({ subCategories }) => subCategories.length > 0)
    .sort(largestFirst);
}

/** One tab for each category that can be matched, in their fixed order. */
export function getConvertedSkinMatchingPossibleCategoryTab(
  counts: GoodsCounts,
  rows: readonly CommonCodeRow[],
): CosmeticCategoryTab[] {
  // Walking through the codes, and not through the counted entries, is what fixes the order. The
  // ids are text and the codes numbers, hence the conversion. A code without a counted entry adds
  // no tab.
  const counted = countedEntries(toCategoryEntries(rows), counts);
  return SKIN_MATCH_POSSIBLE_CATE_CODES.flatMap((code) =>
    counted.filter(({ categoryId }) => Number(categoryId) === code),
  ).map(({ categoryId, categoryName }) => ({
    categoryId,
    categoryName,
    productCount: counts[categoryName] ?? 0,
    subCategories: [categoryName],
  }));
}

/**
 * Ids become text to fit the tab type, and a category without a count is taken as 0 and so sorts
 * to the end.
 */
export const getConvertedShoppingCategories = (tree: CommerceCategoryNode[] = []): ShoppingCategoryTab[] =>
  flatTreeByDepth(tree, 2)
    .map(({ categoryId, categoryName, productCount = 0 }) => ({
      categoryId: String(categoryId),
      categoryName,
      productCount,
    }))
    .sort(largestFirst);
