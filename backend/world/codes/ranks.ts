/*
 * Builds code list 10111, in which every ranking is a row and levels are linked only by ids.
 * Constants derived from the shared categories, colours and skin types are computed once at
 * import; the shop rows are computed on each call. `rankCodes` numbers each set of siblings
 * through `under` and hands the joined rows to `codeList`, which fills the other fields.
 */
import { subId, topCategories } from '../categories';
import { shopCategories } from '../shop/shelves';
import type { CodeRow } from './rows';
import { codeList, json, type RowInput } from './rows';
import { baseTypeId, personalColors, skinTypes } from './traits';

/** Skin concerns of the ranking "F", each with its bit of a skin type. */
export const concerns = [
  { id: 'F1', name: '트러블', bit: 1 },
  { id: 'F2', name: '잡티', bit: 2 },
  { id: 'F3', name: '주름·탄력', bit: 4 },
  { id: 'F4', name: '속건조', bit: 8 },
  { id: 'F5', name: '민감', bit: 16 },
  { id: 'F6', name: '유분', bit: 32 },
];

const ALL_NEW = 'E0';

/**
 * `ord` restarts at 1 for each parent. It outlasts the running number of `codeList`, which spreads
 * the row over its defaults.
 */
const under = (parent: string, rows: RowInput[]): RowInput[] =>
  rows.map((row, index) => ({ ...row, cdNote: parent, ord: index + 1 }));

/**
 * Children name these ids in `cdNote`, so an id must change in both places.
 */
const mains: RowInput[] = [
  { cdId: 'C', cdNm: '카테고리' },
  { cdId: 'K', cdNm: '피부타입' },
  { cdId: 'D', cdNm: '퍼스널컬러' },
  { cdId: 'F', cdNm: '고민케어' },
  { cdId: 'E', cdNm: '신상' },
  { cdId: 'I', cdNm: '쇼핑' },
];

const categories = topCategories.flatMap((top) =>
  under(
    String(top.id),
    top.subs.map(([cdNm], index) => ({ cdId: subId(top, index), cdNm })),
  ),
);

/**
 * A set keeps the order of first appearance, so the order of `personalColors` settles the ids:
 * spring is D1, summer D2, autumn D3, winter D4.
 */
const seasons = [...new Set(personalColors.map(({ season }) => season))];
/**
 * Numbered within the season: CSL, the second summer tone, gets parent D2 and `ord` 2.
 */
const colors = seasons.flatMap((season, index) =>
  under(
    `D${index + 1}`,
    personalColors
      .filter((color) => color.season === season)
      .map(({ code, tone }) => ({ cdId: code, cdNm: tone })),
  ),
);

const shopRows = (): RowInput[] => {
  const tops = shopCategories.filter(({ parentId }) => parentId === 0);
  const numbers = (ids: number[]) => ({ cdEtc1: json(ids), cdEtc3: 'I' });
  // I10 spans all top shelves, so the shelves themselves start at I20: index 0 gives 0 + 2, then
  // the "0".
  return [
    { cdId: 'I10', cdNm: '베스트', ...numbers(tops.map(({ id }) => id)) },
    ...tops.map(({ id, name }, index) => ({ cdId: `I${index + 2}0`, cdNm: name, ...numbers([id]) })),
  ];
};

/** The tree of all rankings: the parent's id stands in `cdNote`. */
export const rankCodes = (): CodeRow[] =>
  codeList(10111, [
    ...under('', mains),
    ...under(
      'C',
      topCategories.map(({ id, name }) => ({ cdId: id, cdNm: name })),
    ),
    ...categories,
    ...under(
      'K',
      skinTypes.map(([cdNm], index) => ({ cdId: baseTypeId(index << 3), cdNm })),
    ),
    ...under(
      'D',
      seasons.map((cdNm, index) => ({ cdId: `D${index + 1}`, cdNm })),
    ),
    ...colors,
    ...under(
      'F',
      concerns.map(({ id, name }) => ({ cdId: id, cdNm: name })),
    ),
    ...under('E', [
      { cdId: ALL_NEW, cdNm: '전체' },
      ...topCategories.map(({ id, name }) => ({ cdId: `E${id}`, cdNm: name })),
    ]),
    ...under('I', shopRows()),
  ]);
