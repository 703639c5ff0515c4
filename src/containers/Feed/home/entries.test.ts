/*
 * Checks where banners land among two posts, from the JSON document through to the entry keys.
 */
import { uniqueBy } from '@/store/utils/lists';
import { entryKey, readBanners, withBanners } from './entries';

const posts = (...ids: number[]) => ids.map((id) => ({ id, isMultiImage: false }));
/**
 * Ids count from 1 in the order of the arguments, so [1, 0] puts banner 1 at place 1 and banner 2
 * at place 0.
 */
const bannersAt = (...positions: (number | null)[]) =>
  readBanners(
    JSON.stringify(positions.map((position, index) => ({ id: index + 1, image: 'a.jpg', position }))),
  );

test.each([
  ['before the post of its place', 0, [1, 0], ['b_2', '1', 'b_1', '2']],
  ['in the order of the document where places are equal', 0, [1, 1], ['1', 'b_1', 'b_2', '2']],
  ['first on the second page at place 60', 60, [59, 60], ['b_2', '1', '2']],
  ['nowhere without a place, or beyond the last post', 0, [null, 2], ['1', '2']],
])('a banner stands %s', (_, first, positions, keys) => {
  const entries = withBanners(posts(1, 2), bannersAt(...positions), first);
  // Doubling the entries shows that keys find repeats, yet keep post 1 and banner 1 apart.
  expect(uniqueBy([...entries, ...entries], entryKey).map(entryKey)).toEqual(keys);
});
