/*
 * Checks how paths, rows of tabs and ids fit together on one small tree, in which A holds B and C,
 * and C holds D and E.
 */
import type { ShopCategory } from '@/api/shop';
import {
  exploreTreeAll,
  flattenCategories,
  getFamilyIndices,
  getSubCategoryNames,
  toCategoryTree,
} from './tree';

const category = (categoryNo: number, label: string, ...children: ShopCategory[]) => ({
  categoryNo,
  label,
  children,
  icon: '',
  depth: 0,
});
const main = toCategoryTree(
  category(1, 'A', category(2, 'B'), category(3, 'C', category(4, 'D'), category(5, 'E'))),
  0,
);
/**
 * Reduces the rows to ids. The first id of each row is that of the category above, since "all"
 * carries it.
 */
const rowsOf = (path: readonly number[]) =>
  flattenCategories(main, path).map((row) => row.map(({ categoryId }) => categoryId));

// E is the second child of C, itself the second child of A, and 0 is kept for "all", so the path
// is [2, 2].
test('a deep category opens the rows down to it', () => {
  const path = getFamilyIndices(exploreTreeAll([main], 5)!);
  expect(rowsOf(path)).toEqual([
    [1, 2, 3],
    [3, 4, 5],
  ]);
  expect(getSubCategoryNames(flattenCategories(main, path), path)).toEqual(['C', 'E']);
});

test('"all" closes the rows below, and a text is no id', () => {
  expect(rowsOf([0])).toEqual([[1, 2, 3]]);
  expect(exploreTreeAll([main], '5')).toBeUndefined();
});
