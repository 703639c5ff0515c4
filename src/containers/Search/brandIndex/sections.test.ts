/*
 * Checks what is kept of a downloaded brand list, which label belongs to a scroll offset, and
 * which key a finger is on.
 */
import { labelAt, layOut, predictIndex, readBrandList, rowHeights } from './sections';

// Leaves lengths as they are, so header, brand and footer are 34, 38 and 10 high.
jest.mock('@/theme', () => ({ unit2x: (length: number) => length }));
jest.mock('@/api/rest', () => ({}));

const sections = [
  { key: 'ㄱ', data: ['결온', '그루마니'] },
  { key: 'ㄴ', data: ['나리온'] },
];

// A bad row is dropped while a good one remains. A list with nothing but bad rows is refused, but
// an empty one is valid.
test.each([
  [sections, sections],
  [[...sections, { data: ['다온'] }], sections],
  [[{ key: 'ㄱ', data: ['결온', null] }], [{ key: 'ㄱ', data: ['결온'] }]],
  [[], []],
  [{ ㄱ: ['결온'] }, undefined],
  [[{ key: 'ㄱ' }], undefined],
  [[{ key: 'ㄱ', data: [{ name: '결온' }] }], undefined],
  [[null], undefined],
])('the file %j gives the brands %j', (file, brands) => {
  expect(readBrandList(file)).toEqual(brands);
});

test('the label changes when the last row of a section is the first in sight', () => {
  const rows = layOut(sections, true);
  // The footer starts at 34 + 76 = 110. At 109 it is the next row and still belongs to the first
  // section; at 111 the next row is the second header, at 120.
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
