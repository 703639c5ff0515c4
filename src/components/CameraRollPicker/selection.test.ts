/*
 * Checks the rules of a tap on a photo, and how photos are cut into rows. Photos are named by
 * single letters, so a whole selection can be written as a short string.
 */
import type { LibraryItem } from '@/platform/photos';
import { tapPhoto, toRows } from './selection';

const photo = (uri: string, fileSize: number | null = 1): LibraryItem => ({
  uri,
  fileSize,
  width: 1,
  height: 1,
});
/**
 * Three letters already fill it, which is why a fourth is refused.
 */
const many = { maximum: 3, selectSingleItem: false };
const single = { maximum: 3, selectSingleItem: true };
/**
 * One above the greatest size that is still taken.
 */
const heavy = photo('x', 20_000_001);

// The columns are the title, the letters selected before, the tapped photo, the limits, the
// letters left, and the refusal.
test.each([
  ['a further one is added at the end', 'ab', photo('c'), many, 'abc', undefined],
  ['a selected one leaves', 'abc', photo('b'), many, 'ac', undefined],
  ['one too many is refused', 'abc', photo('d'), many, 'abc', 'rozozaReview/maxLimitToastMsg'],
  ['the heaviest that is taken', 'a', photo('x', 20_000_000), many, 'ax', undefined],
  ['a heavier one is refused', 'a', heavy, many, 'a', 'myQiv/maxImgSize'],
  ['one of unknown weight is taken', 'a', photo('x', null), many, 'ax', undefined],
  ['the only one is replaced', 'a', photo('b'), single, 'b', undefined],
  ['the only one leaves', 'a', photo('a'), single, '', undefined],
  ['a heavy one empties a single choice', 'a', heavy, single, '', 'myQiv/maxImgSize'],
])('%s', (_, selected, tapped, limits, left, refusal) => {
  // An empty string would split into no photos.
  const before = selected.split('').map((uri) => photo(uri));
  const after = tapPhoto(before, tapped, limits);
  expect(after.selection.map(({ uri }) => uri).join('')).toBe(left);
  expect(after.refusal).toBe(refusal);
});

test('the last row is filled up', () => {
  expect(toRows([1, 2, 3, 4], 3)).toEqual([
    [1, 2, 3],
    [4, undefined, undefined],
  ]);
});
