/*
 * Turns the shop's two kinds of category tree, the catalogue and the summary of a product search,
 * into one node type, and sorts or flattens the result. The two differ on failure: a catalogue
 * that can't be loaded gives an empty list, while a failed summary throws.
 */
import * as shop from '@/api/shop';
import { toShopImage } from './formats';

/** Counts and orders come with a search's summary, pictures and depths with the catalogue. */
export interface CommerceCategoryNode {
  categoryId: number;
  categoryName: string;
  children?: CommerceCategoryNode[];
  parentId?: number;
  productCount?: number;
  order?: number;
  image?: { uri: string };
  depth?: number;
}

type SortKey = 'productCount' | 'order' | 'categoryId';

/**
 * Always returns a new array, as `sort` would otherwise reorder the caller's. The order is
 * ascending and a missing value counts as 0, so 3, none, 1 becomes none, 1, 3. Without a key the
 * order stays.
 */
const sortBy = (nodes: readonly CommerceCategoryNode[], key: SortKey | undefined) =>
  key ? [...nodes].sort((a, b) => (a[key] ?? 0) - (b[key] ?? 0)) : [...nodes];

/** Its children stay in the platform's order. */
export const toCommerceCategory = (category: shop.SummaryCategory): CommerceCategoryNode => ({
  parentId: category.parentCategoryNo,
  categoryId: category.categoryNo,
  categoryName: category.label,
  productCount: category.count,
  order: category.displayOrder,
  children: (category.childCategories ?? []).map(toCommerceCategoryFromSummary),
});

/**
 * Calls `toCommerceCategory`, which maps the children through this function again, so the children
 * are sorted at every level below. The list that holds the category itself is not sorted here.
 */
export function toCommerceCategoryFromSummary(category: shop.SummaryCategory): CommerceCategoryNode {
  const node = toCommerceCategory(category);
  return { ...node, children: sortBy(node.children ?? [], shop.CATEGORY_SORT) };
}

/**
 * The name is passed separately because one category can give several entries. Those of "토너/패드"
 * share a `categoryId`, so the id is no unique key among them.
 */
const toEntry = ({ categoryNo, icon, depth }: shop.ShopCategory, categoryName: string) => ({
  categoryId: categoryNo,
  categoryName,
  image: toShopImage(icon),
  depth,
});

export const toCommerceCategoryFromAllCategory = (category: shop.ShopCategory): CommerceCategoryNode => ({
  ...toEntry(category, category.label),
  children: (category.children ?? []).map(toCommerceCategoryFromAllCategory),
});

/** One entry for each name in a label such as "토너/패드": those of the children first. */
export const toCommerceCategorySeparatingBySlash = (category: shop.ShopCategory): CommerceCategoryNode[] =>
  [...(category.children ?? []), category].flatMap((named) =>
    typeof named.label === 'string' ? named.label.split('/').map((name) => toEntry(named, name)) : [],
  );

/**
 * Sorts each level among its own siblings and copies the nodes, leaving the given tree unchanged.
 */
export const sortTree = (nodes: readonly CommerceCategoryNode[], key?: SortKey): CommerceCategoryNode[] =>
  sortBy(nodes, key).map((node) => ({ ...node, children: sortTree(node.children ?? [], key) }));

/** The top level has depth 1. */
export const flatTreeByDepth = (nodes: CommerceCategoryNode[], depth: number): CommerceCategoryNode[] =>
  depth === 1 ? nodes : nodes.flatMap(({ children = [] }) => flatTreeByDepth(children, depth - 1));

/**
 * Undefined stands for a failed load, which callers can tell from an empty catalogue.
 */
export async function getAllCategories() {
  const result = await shop.loadAllCategories();
  return result.isOk() ? result.value() : undefined;
}

const catalogue = async () => (await getAllCategories())?.multiLevelCategories ?? [];

export const loadAllCategories = async () => (await catalogue()).map(toCommerceCategoryFromAllCategory);

/**
 * Reaches two levels only: the top categories and their direct children.
 */
export const loadAllCategoriesSeparatedBySlash = async () =>
  (await catalogue()).flatMap(toCommerceCategorySeparatingBySlash);

async function summarize(query: shop.ProductSummaryQuery) {
  const result = await shop.searchProductSummary(query);
  if (!result.isOk()) throw new Error('The shop could not sum up its products');
  return result.value();
}

export const getSummaryCategory = async (query: shop.ProductSummaryQuery) =>
  (await summarize(query)).multiLevelCategories.map(toCommerceCategoryFromSummary);

/**
 * Sorted before flattening, so the order holds within each parent and not across the result: at
 * depth 2, parents with children 5, 9 and 1 give 5, 9, 1. A depth beyond the tree gives an empty
 * list.
 */
export async function getCategoriesByDepth(query: shop.ProductSummaryQuery, depth: number, key?: SortKey) {
  const { multiLevelCategories } = await summarize(query);
  return flatTreeByDepth(sortTree(multiLevelCategories.map(toCommerceCategory), key), depth);
}

export const getCategoryCount = async (query: shop.ProductSummaryQuery) =>
  (await summarize(query)).totalCount;
