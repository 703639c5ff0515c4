/*
 * Checks three steps of the report: turning scores into bar positions, reading a faulty
 * description, and merging sponsored cards with ranked ones. Nothing is rendered or requested;
 * small builders fill in or leave out what a case doesn't need. Expected card lists are written as
 * shop and goods numbers, in the order shown.
 */
import { logError } from '@/api/logging/errors';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { initialResult, type MatchResult } from '@/entities/personalColor/scoring';
import { keyOf, mergeCosmetics, type RecommendedCard } from './recommendations';
import { createRangesForResult, parsePersonalColorMatchResult } from './result';
import { toRangeBars } from './summary/ranges';

jest.mock('@/api/logging/errors', () => ({ logError: jest.fn() }));

const barsOf = (result: Partial<MatchResult>) =>
  toRangeBars(createRangesForResult({ ...initialResult(), ...result }));

// The index picks the side of 50: the same 54 percent gives 35 for index 0 and 65 for index 1. A
// higher percent moves the knob further out.
test.each([
  [0, 53, 40],
  [0, 54, 35],
  [1, 54, 65],
  [1, 89, 85],
  [0, 96, 5],
])('tone %i at %i %% puts the knob at %i', (warmCoolIndex, warmCoolPercent, rate) => {
  expect(barsOf({ warmCoolIndex, warmCoolPercent })[0]?.rangeRate).toBe(rate);
});

// The index isn't the place on the bar: the codes run mute, true, deep, so index 0 sits in the
// middle at 50.
test.each([
  [0, 'true', 50],
  [1, 'mute', 10],
  [2, 'deep', 90],
])('autumn shade %i is %s, at %i', (colorIndex, percentCode, rangeRate) => {
  expect(barsOf({ seasonIndex: 1, colorIndex, colorStep: 2 })[2]).toMatchObject({
    percentCode,
    rangeRate,
    rangeCode: ['mute', 'true', 'deep'],
  });
});

test('a description with gaps and faults gives the rest of the report', () => {
  // The second row of others isn't an array, which drops the whole list, the good row included,
  // and makes the one logged call.
  const colorItem = JSON.stringify({
    others: [['WST', '살구', '봄'], 'WSB'],
    goods: [{ type: 'eye', shopId: 1, goodsNo: 2, chasu: 3 }],
  });
  const code = {
    colorCode: 'WSL',
    colorIndex: 1,
    name: '복숭아 [봄 웜톤]',
    colors: '1,2,3,4,5,6,7',
    colorContent: '{',
    colorItem,
  };
  expect(
    parsePersonalColorMatchResult({ ...code, colorDesc: null, colorRecommendation: null }, 9),
  ).toMatchObject({
    personalColorCharacter: '복숭아',
    personalColorName: '봄 웜톤',
    colorPalette: { redPalette: ['7'], pinkPalette: [] },
    makeupTip: '',
    relativePersonalColors: [],
    relativeCreators: [],
    makeupTipGoods: { lip: null, eye: { id: { shopId: 1, goodsNo: 2, chasu: 3 } } },
  });
  expect(logError).toHaveBeenCalledTimes(1);
});

const card = (shopId: number, goodsNo: number, cateId: string | number, sequence?: number) =>
  ({ id: toCosmeticId({ shopId, goodsNo, chasu: 0 }), cateId, sequence }) as RecommendedCard;
const groups = [
  [21, 22, 23].map((no) => card(1, no, 'WST2')),
  [],
  [11, 12, 13].map((no) => card(1, no, 'WST1')),
];

// 2020 starts with 2, so the single card is joined by 1_23, the third of the WST2 group. With 1_21
// itself sponsored, that group has only two left and nothing joins it. In the last case 1_11 isn't
// shown: it is third among the sponsored and still taken out of the ranking.
test.each([
  ['none', [], '1_21 1_22 1_11 1_12'],
  ['one, whose digits only look like another’s', [card(12, 3, 2020, 0)], '12_3 1_23 1_21 1_22 1_11 1_12'],
  ['one that is ranked too', [card(1, 21, 2020, 0)], '1_21 1_22 1_23 1_11 1_12'],
  [
    'three in order',
    [card(5, 1, 1010, 1), card(5, 2, 1010, 0), card(1, 11, 1010, 2)],
    '5_1 5_2 1_21 1_22 1_12 1_13',
  ],
])('sponsored cards: %s', (_, sponsored, list) => {
  expect(
    mergeCosmetics(groups, sponsored)
      .map((each) => keyOf(each).slice(0, -2))
      .join(' '),
  ).toBe(list);
});
