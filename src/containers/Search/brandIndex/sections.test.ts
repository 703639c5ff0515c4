import { isBrandList, labelAt, layOut, predictIndex, rowHeights } from './sections';

jest.mock('@/theme', () => ({ unit2x: (length: number) => length }));
jest.mock('@/api/rest', () => ({}));

const sections = [
  { key: 'ㄱ', data: ['결온', '그루마니'] },
  { key: 'ㄴ', data: ['나리온'] },
];

test.each([
  [sections, true],
  [{ ㄱ: ['결온'] }, false],
  [[{ key: 'ㄱ' }], false],
  [[{ key: 'ㄱ', data: [{ name: '결온' }] }], false],
  [[null], false],
])('the file %j is a list of brands: %s', (file, isList) => {
  expect(isBrandList(file)).toBe(isList);
});

test('the label changes when the last row of a section is the first in sight', () => {
  const rows = layOut(sections, true);
  const footer = rowHeights.header + 2 * rowHeights.brand;
  expect([-20, 0, footer - 1, footer + 1].map((offset) => labelAt(rows, offset))).toEqual([
    'ㄱ',
    'ㄱ',
    'ㄱ',
    'ㄴ',
  ]);
});

test('each of 26 keys spans 17 points, and a finger past an end stays there', () => {
  expect([-30, 16.9, 17.1, 442, 600].map((y) => predictIndex(y / 442, 26))).toEqual([0, 0, 1, 25, 25]);
});
