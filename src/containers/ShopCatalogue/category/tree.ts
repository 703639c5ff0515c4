import type { ShopCategory } from '@/api/shop';
import { t } from '@/store/texts';

export interface CategoryTreeNode {
  categoryId: number;
  categoryName: string;
  /** Its place among its siblings. */
  indexInDepth: number;
  parent?: CategoryTreeNode;
  children: CategoryTreeNode[];
}

/** The chosen entry of each row of tabs. Entry 0 is "all", as is a missing one. */
export type Path = readonly number[];

export function toCategoryTree(
  entry: Pick<ShopCategory, 'categoryNo' | 'label' | 'children'>,
  indexInDepth: number,
  parent?: CategoryTreeNode,
) {
  const node: CategoryTreeNode = {
    categoryId: entry.categoryNo,
    categoryName: entry.label,
    indexInDepth,
    parent,
    children: [],
  };
  node.children = (entry.children ?? []).map((child, index) => toCategoryTree(child, index, node));
  return node;
}

/** Level by level, so that a shallower category wins. */
export function exploreTreeAll(
  nodes: readonly CategoryTreeNode[],
  id: unknown,
): CategoryTreeNode | undefined {
  if (nodes.length === 0) return undefined;
  return (
    nodes.find(({ categoryId }) => categoryId === id) ??
    exploreTreeAll(
      nodes.flatMap(({ children }) => children),
      id,
    )
  );
}

export const getMainCategory = (node: CategoryTreeNode): CategoryTreeNode =>
  node.parent ? getMainCategory(node.parent) : node;

export const getFamilyIndices = ({ parent, indexInDepth }: CategoryTreeNode): Path =>
  parent ? [...getFamilyIndices(parent), indexInDepth + 1] : [];

/** The rows of tabs that a path opens. Each begins with "all", which stands for the category above. */
export function flattenCategories(
  node: CategoryTreeNode | undefined,
  [chosen = 0, ...rest]: Path,
): CategoryTreeNode[][] {
  if (!node?.children.length) return [];
  const row = [{ ...node, categoryName: t('all'), children: [] }, ...node.children];
  return [row, ...flattenCategories(row[chosen], rest)];
}

export const getSubCategoryNames = (rows: readonly CategoryTreeNode[][], path: Path) =>
  path.flatMap((chosen, depth) => rows[depth]?.[chosen]?.categoryName || []);
