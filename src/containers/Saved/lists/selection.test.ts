/*
 * Checks what makes two rows the same when ticking and when taking out, first for rows compared by
 * columns, then for saved cosmetics compared by id.
 */
import { toCosmeticId } from '@/entities/cosmetic/identity';
import {
  alreadyClickCosmeticItem,
  clickDeletedItem,
  filterDeletedItem,
  filterDeletedItemWithParameter,
} from './selection';

test('with options, another shade is another row', () => {
  // Only chasu differs, so the flag alone decides.
  const [two, three] = [
    { C01: 1, C02: 7, chasu: 2 },
    { C01: 1, C02: 7, chasu: 3 },
  ];
  expect([true, false].map((withOption) => clickDeletedItem(withOption, 'C02', [two], three))).toEqual([
    false,
    true,
  ]);
  // Without options both rows match the one taken out, so nothing stays.
  expect([true, false].map((withOption) => filterDeletedItem(withOption, [two, three], three))).toEqual([
    [two],
    [],
  ]);
});

test('a saved cosmetic is its shop, its number and its shade', () => {
  const saved = (shopId: number, chasu: number) => ({ id: toCosmeticId({ shopId, goodsNo: 7, chasu }) });
  const others = [saved(1, 3), saved(2, 2)];
  expect(alreadyClickCosmeticItem(others, saved(1, 2))).toBe(false);
  expect(filterDeletedItemWithParameter([saved(1, 2), ...others], saved(1, 2))).toEqual(others);
});
