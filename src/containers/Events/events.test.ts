/*
 * Checks the pure helpers of the events: prizes and dates, link data, style scaling, the partner's
 * product pages and the roulette's angles. No component is rendered. Texts are compared through t
 * and not written out, so a changed wording doesn't break a test.
 */
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import {
  deliveryDay,
  getLinkData,
  makePrizeMembersWithRewardName,
  onCheckUserEventWinningStatus,
} from './event';
import { normalizeStyleSizeOf } from './fortuneCookie/meta';
import { checkExpirer, convertData, getData } from './partners/fashion/settings';
import { onRouletteResult } from './roulette/roulette';

// Jest hoists this above the imports, so meta gets the doubled unit too: a margin of 10 becomes
// 20.
jest.mock('@/theme', () => ({ unit2x: (length: number) => length * 2 }));

test('only the web viewer gets the index of its event', () => {
  const links = ['webViewer', 'rank'].map((link) => getLinkData({ idx: 7, stsCd: 'A', param: { link } }));
  expect(links).toEqual([{ link: 'webViewer', idx: 7 }, { link: 'rank' }]);
});

test('a prize lists its first group, but every group wins, letter for letter', () => {
  const winners = [{ 1: ['Mint'], 2: ['rose'] }];
  expect(makePrizeMembersWithRewardName({ 1: '크림' }, winners)).toEqual([
    { name: '크림', members: ['Mint'] },
  ]);
  // 'rose' stands in the second group, which the list above leaves out, and still wins; 'mint'
  // fails against 'Mint' by its capital.
  expect(['rose', 'mint'].map((name) => onCheckUserEventWinningStatus(winners, name))).toEqual([true, false]);
  expect(makePrizeMembersWithRewardName(null, null)).toEqual([]);
  expect(['2024-03-05', null].map(deliveryDay)).toEqual(['03월 05일', t('trend/soon')]);
});

test('of a style only the lengths grow with the screen', () => {
  const unitless = { opacity: 0.5, flex: 1, zIndex: 2, aspectRatio: 1.5, color: '#fff' };
  expect(normalizeStyleSizeOf({ ...unitless, marginTop: 10 })).toEqual({
    ...unitless,
    marginTop: unit2x(10),
  });
});

/**
 * The index serves as goodsNo, so no two products of a list are alike.
 */
const products = (count: number) =>
  Array.from({ length: count }, (_, goodsNo) => ({ imageUri: '', shopId: 1, goodsNo, type: '' }));

// Seven products give pages of 6, 1 and 0. Twenty fill three pages of 6, and two are left over. A
// date that can't be read, or none, hasn't come, yet shows the full pages.
test.each([
  ['2999-01-01', false, [6, 1, 0]],
  ['2001-01-01', true, [6, 6, 6]],
  ['soon', false, [6, 6, 6]],
  [undefined, false, [6, 6, 6]],
])('the date %s has come: %s, and shifts the products to %j', (date, hasCome, sizes) => {
  const pages = convertData(
    getData({
      shiftDate: date,
      firstImageUriList: products(7),
      secondImageUriList: products(20),
    }),
  );
  expect([checkExpirer(date), pages.map(({ length }) => length)]).toEqual([hasCome, sizes]);
});

// Whole turns drop out: 2500 - 6 * 360 = 340, and 18 * 2500 is exactly 125 turns, so 0. The last
// row rounds 359.7 up to 360 and doesn't wrap it to 0.
test.each([
  [2500, 340, 'blue'],
  [5 * 2500, 260, 'yellow'],
  [18 * 2500, 0, 'red'],
  [359.7, 360, 'blue'],
])('a wheel turned by %d° stops at %d°, on %s', (rotation, currentAngle, currentColor) => {
  expect(onRouletteResult(rotation)).toEqual({ currentAngle, currentColor });
});
