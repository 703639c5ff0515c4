/*
 * Checks the pure rules behind the home: how blocks merge, which products a teaser picks, and how
 * a sale chooses its page size and page. No request is made.
 */
import type { Product } from '@/entities/product/product';
import { chooseExhibitionProducts, mergeContents, type StoreHomeContent } from './contents';
import { getMinimumPageSize, getPageIndex } from './randomProducts';

test('banners side by side become one block, unless something stands between them', () => {
  const banner = (id: string): StoreHomeContent => ({
    type: 'MainBanner',
    content: [{ id, title: '', image: { uri: '' } }],
  });
  const sale: StoreHomeContent = { type: 'Sale', content: undefined };
  // The two sales stay apart although they are neighbours, because their content is not a list.
  expect(mergeContents([banner('a'), banner('b'), sale, sale, banner('c')])).toMatchObject([
    { content: [{ id: 'a' }, { id: 'b' }] },
    sale,
    sale,
    banner('c'),
  ]);
});

test("an exhibition's teaser shows the pinned products, then three of each section with stickers first", () => {
  const section = (from: number) =>
    [1, 2, 3, 4, 5].map(
      (place) => ({ productId: from + place, hasGift: place === 4, isOnlyQuorvel: false }) as Product,
    );
  // Product 99 is in no section and vanishes. Pinned 11 is not repeated, so the first section
  // gives 14 for its sticker, then 12 and 13.
  const chosen = chooseExhibitionProducts([section(10), section(20), section(30)], [35, 11, 99]);
  expect(chosen.map(({ productId }) => productId)).toEqual([35, 11, 14, 12, 13, 24, 21, 22, 34, 31, 32]);
});

test('every page of a sale can fill its section', () => {
  expect([3, 6, 7, 13, 20, 100].map((total) => getMinimumPageSize(total, 6))).toEqual([6, 6, 7, 7, 7, 10]);
});

test('another draw never gives the page before, unless there is no other', () => {
  // A hundred draws make it all but certain that both allowed pages turn up.
  expect(new Set(Array.from({ length: 100 }, () => getPageIndex(3, 2)))).toEqual(new Set([1, 3]));
  expect(getPageIndex(1, 1)).toBe(1);
});
