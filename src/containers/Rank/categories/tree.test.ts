/*
 * Checks how flat code rows become a tree, how a single id becomes a whole selection, and how the
 * shop's numbers are read from a row. The tests share one list of rows and the tree made from it,
 * and change neither.
 */
import type { CommonCodeRow } from '@/store/constants/codes';
import { createTree, findCategoryIds, getCommerceCategory, getSelectedCategory } from './tree';

/**
 * The further fields are spread last, so they can add to the defaults or replace them.
 */
const row = (
  cdId: string,
  cdNote: string,
  ord: number,
  more: Partial<CommonCodeRow> = {},
): CommonCodeRow => ({
  cdId,
  cdNote,
  ord,
  cdNm: `${cdId} 이름`,
  ...more,
});

const rows = [
  row('D', '', 2),
  row('C', '', 1),
  row('4020', '4000', 2),
  row('4010', '4000', 1),
  row('4000', 'C', 1),
  row('9000', 'C', 2),
  row('I', '', 3),
  row('I10', 'I', 1, { cdEtc3: 'I', cdEtc1: '[811000,812000]' }),
  row('I20', 'I', 2, { cdEtc3: 'I', cdEtc1: '' }),
  row('I30', 'I', 3, { cdEtc3: 'I', cdEtc1: 'no list' }),
  row('4010', 'D', 1),
];
const tree = createTree(rows);

test('siblings stand in their order', () => {
  // Writes each node as its id followed by its children in the same form, so one comparison covers
  // both order and nesting.
  const ids = (nodes: typeof tree): unknown[] =>
    nodes.map(({ cateId, children }) => [cateId, ...ids(children)]);
  expect(ids(tree)).toEqual([
    ['C', ['4000', ['4010'], ['4020']], ['9000']],
    ['D', ['4010']],
    ['I', ['I10'], ['I20'], ['I30']],
  ]);
});

// An id with children leads on to the first ones: C goes to 4000, and then to 4010, whose order 1
// comes before the 2 of 4020. 9000 has no children, so its last place stays empty.
test.each([
  ['C', 'C', '4000', '4010'],
  ['9000', 'C', '9000', ''],
  ['4020', 'C', '4000', '4020'],
  // The same id under two parents is the first one's.
  ['4010', 'C', '4000', '4010'],
  ['unknown', 'H', '', ''],
  ['', 'H', '', ''],
])('category "%s" is selected as %s > %s > %s', (id, mainCategory, firstSubCategory, secondSubCategory) => {
  expect(getSelectedCategory(id, rows)).toEqual({ mainCategory, firstSubCategory, secondSubCategory });
});

// An empty tree has no path to C either, so the initial selection comes back.
test('without codes there is only the Pick', () => {
  expect(findCategoryIds(createTree([]), 'C')).toEqual({
    mainCategory: 'H',
    firstSubCategory: '',
    secondSubCategory: '',
  });
});

// The list is joined with commas. A row without a readable list keeps its entry with an empty id,
// while rows whose cdEtc3 isn't I, such as 4000, are left out.
test('shop categories know their numbers at the shop', () => {
  expect(getCommerceCategory(rows)).toEqual({
    I10: { id: '811000,812000', name: 'I10 이름' },
    I20: { id: '', name: 'I20 이름' },
    I30: { id: '', name: 'I30 이름' },
  });
});
