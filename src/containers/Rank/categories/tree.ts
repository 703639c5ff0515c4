import type { CommonCodeRow } from '@/store/constants/codes';
import { safeJsonParse } from '@/store/utils/parse';
import { INIT_SELECTED_CATE, SHOPPING_TAB_RANK_TYPE, type RankCategorySelection } from '../constants';

type Rows = readonly CommonCodeRow[];

export interface RankCategoryNode {
  cateId: string;
  cateName: string;
  order: number;
  children: RankCategoryNode[];
}

/** Code rows name their parent; the categories are the tree that this makes of them. */
export const createTree = (rows: Rows, parentId = ''): RankCategoryNode[] =>
  rows
    .filter(({ cdId, cdNote = '' }) => cdNote === parentId && cdId !== parentId)
    .map(({ cdId, cdNm, ord = 0 }) => ({
      cateId: cdId,
      cateName: cdNm,
      order: ord,
      children: createTree(rows, cdId),
    }))
    .sort((a, b) => a.order - b.order);

export const findNode = (nodes: readonly RankCategoryNode[], id: string) =>
  nodes.find(({ cateId }) => cateId === id);

/** The nodes from the top down to a category, or nothing when the tree lacks it. */
function pathTo(nodes: readonly RankCategoryNode[], id: string): RankCategoryNode[] | undefined {
  for (const node of nodes) {
    const below = node.cateId === id ? [] : pathTo(node.children, id);
    if (below) return [node, ...below];
  }
  return undefined;
}

/** The path to a category and on to the first ones below it. A category that isn't there leads to the Pick. */
export function findCategoryIds(tree: readonly RankCategoryNode[], id: string): RankCategorySelection {
  const path = pathTo(tree, id);
  if (!path) return INIT_SELECTED_CATE;
  for (let next = path.at(-1)?.children[0]; next; next = next.children[0]) path.push(next);
  const [mainCategory = '', firstSubCategory = '', secondSubCategory = ''] = path.map(({ cateId }) => cateId);
  return { mainCategory, firstSubCategory, secondSubCategory };
}

export const getSelectedCategory = (id: string, rows: Rows): RankCategorySelection =>
  id ? findCategoryIds(createTree(rows), id) : INIT_SELECTED_CATE;

export const changeCateIdToName = (rows: Rows, id: string) =>
  rows.find(({ cdId }) => cdId === id)?.cdNm ?? '';

/** The deepest selected category: what every request asks for. */
export const getLastSubCategoryId = ({
  mainCategory,
  firstSubCategory,
  secondSubCategory,
}: RankCategorySelection): string | undefined =>
  secondSubCategory || firstSubCategory || mainCategory || undefined;

/** The shop platform has categories of its own; a rank category names the ones it covers. */
export type ShoppingCategoryMap = Readonly<Record<string, { id: string; name: string }>>;

const readNumbers = (json: string | undefined): unknown[] => {
  const numbers = safeJsonParse<unknown>(json, []);
  return Array.isArray(numbers) ? numbers : [];
};

export const getCommerceCategory = (rows: Rows): ShoppingCategoryMap =>
  Object.fromEntries(
    rows
      .filter(({ cdEtc3 }) => cdEtc3 === SHOPPING_TAB_RANK_TYPE)
      .map(({ cdId, cdNm, cdEtc1 }) => [cdId, { id: readNumbers(cdEtc1).join(), name: cdNm }]),
  );
