/*
 * Checks how sponsors get into the lists of the home: which rows count, how many, and where they
 * stand among popular entries.
 */
import { toCosmeticId } from '@/entities/cosmetic/identity';
import type { MatchingListItem } from '@/entities/cosmetic/matchingItem';
import { splitAds } from './ads';
import { mergeBrands } from './brands/brands';
import { addAdCosmetic } from './popular/popular';

/**
 * Giving a filter is what makes the item a sponsor.
 */
const item = (goodsNo: number, filter?: unknown[]): MatchingListItem => ({
  ...toCosmeticId({ shopId: 1, goodsNo, chasu: 0 }),
  brandNm: '',
  goodsNm: '',
  filter,
  isAdvertisement: Boolean(filter),
});

test('two sponsors at most go first, in the place of their twins, where they name the category as a text', () => {
  const plain = Array.from({ length: 10 }, (_, index) => item(index + 1));
  // 50 names the category as a number and is passed over. 3 and 51 take the two places, so 52 is
  // left out.
  const ads = [item(50, [4010]), item(3, ['4010']), item(51, ['4010', '8010']), item(52, ['4010'])];
  const map = addAdCosmetic({ 4010: plain }, ads);

  expect(Object.keys(map)).toEqual(['4010']);
  expect(map[4010]?.slice(0, 2)).toEqual(expect.arrayContaining([ads[1], ads[2]]));
  // 3 is gone because its sponsor leads, and 10 because the list stays at ten.
  expect(map[4010]?.slice(2).map(({ goodsNo }) => goodsNo)).toEqual([1, 2, 4, 5, 6, 7, 8, 9]);
});

test('a brand row without a brand is skipped, a fifth is dropped, and sponsors lead without twins', () => {
  const row = (filter: string) => ({
    id: 1,
    data: 'a.png',
    json: '',
    filter,
    context: 'brand',
    sequence: 1,
    info: '',
  });
  const { brand } = splitAds([
    row('[]'),
    row('broken'),
    ...[1, 2, 3, 4, 5].map((id) => row(`[{"brandId":${id}}]`)),
  ]);
  const popular = [9, 2].map((id) => ({ id, brandNm: '' }));

  // Every sequence is 1, so nothing is shuffled. Brand 2 stays as a sponsor and its popular twin
  // falls out.
  expect(mergeBrands(brand, popular).map(({ id }) => id)).toEqual([1, 2, 3, 4, 9]);
});
