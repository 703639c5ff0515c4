/*
 * Checks how lists become pages: which cosmetics and reviews go on them and in which order, when a
 * chip counts as near, and where a long name is cut.
 */
import { toCosmetics } from '@/entities/cosmetic/homeCosmetics';
import type { HomeSponsored } from '@/entities/cosmetic/sponsored';
import { textEllipsis, toNearPage, toReviewPages, toSkinPages } from './pages';

test('sponsored cosmetics lead their page in place of their twins, and pages follow the chips', () => {
  const cosmetics = [1, 2, 3, 4, 5].map((goodsNo) =>
    toCosmetics({ shopId: 1, goodsNo, goodsNm: `${goodsNo}`, goodsBrand: '' }),
  );
  const groups = [
    { categoryId: '4010', category: '토너', cosmetics },
    { categoryId: '4030', category: '세럼', cosmetics },
  ];
  const tabs = [4030, 8010, 4010].map((value) => ({ name: '', value }));
  const pages = toSkinPages(groups, tabs, { 세럼: [{ goodsId: '12_0', name: 'ad' } as HomeSponsored] });
  // 8010 has no group and so gets no page. The ad `12_0` takes the place of cosmetic 2, and the
  // cut after four drops 5.
  expect(pages.map((page) => [page.categoryId, page.cosmetics.map(({ name }) => name).join()])).toEqual([
    [4030, 'ad,1,3,4'],
    [4010, '1,2,3,4'],
  ]);
});

test('a chip is marked only near its page', () => {
  // 2.25 lies 0.25 from page 2 and is near enough; 2.5 is 0.5 away from either page.
  expect([2.25, 2.5, 2.75, 3].map(toNearPage)).toEqual([2, undefined, 3, 3]);
});

// Seven reviews are doubled to fourteen and cut to ten, which makes five pairs. Eleven stay as
// they are, so the last page holds one.
test.each([
  ['a', 'aa'],
  ['a-bc', 'ab ca bc'],
  ['abcdefg', 'ab cd ef ga bc'],
  ['abcdefghijk', 'ab cd ef gh ij k'],
])('the reviews %s ("-" has no picture) page as %s', (names, pages) => {
  const entries = names
    .split('')
    .map((name) => ({ name, review: { thumbnails: name === '-' ? [] : [name], video: [] } }));
  expect(
    toReviewPages(entries)
      .map((page) => page.map(({ name }) => name).join(''))
      .join(' '),
  ).toBe(pages);
});

test('a long brand name is cut', () => {
  expect(['abc', 'abcd'].map((name) => textEllipsis(name, 3))).toEqual(['abc', 'ab...']);
});
