import type { CommerceCategoryNode as Node } from '@/entities/product/categories';

/** Categories of the second level. A root counts as chosen when any of its children is. */
export type Selection = readonly Node[];

export const getTotalProductCount = (nodes: readonly { productCount?: number }[] = []) =>
  nodes.reduce((sum, { productCount = 0 }) => sum + productCount, 0);

export const holds = (selection: Selection, node: Node) =>
  selection.some(({ categoryId }) => categoryId === node.categoryId);

export const holdsChildOf = (selection: Selection, root: Node) =>
  selection.some(({ parentId }) => parentId === root.categoryId);

export const toggleChild = (selection: Selection, child: Node) =>
  holds(selection, child)
    ? selection.filter(({ categoryId }) => categoryId !== child.categoryId)
    : [...selection, child];

/** None of its children, or all of them when none was chosen. */
export const toggleRoot = (selection: Selection, root: Node) =>
  holdsChildOf(selection, root)
    ? selection.filter(({ parentId }) => parentId !== root.categoryId)
    : [...selection, ...(root.children ?? [])];
