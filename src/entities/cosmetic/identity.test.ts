/*
 * Checks that a positive option number is kept and the other listed values become 0, so an id
 * remade with -1 equals the first only at 0.
 */
import { isSameCosmetic, toCosmeticId } from './identity';

test.each([
  [3, 3],
  ['12', 12],
  [0, 0],
  ['0', 0],
  [-1, 0],
  ['', 0],
  [null, 0],
  [undefined, 0],
])('a row with the option %j is about option %i', (chasu, option) => {
  const id = toCosmeticId({ shopId: 10, goodsNo: 7, chasu });
  expect(id).toEqual({ shopId: 10, goodsNo: 7, chasu: option });
  expect(isSameCosmetic(id, toCosmeticId({ ...id, chasu: -1 }))).toBe(option === 0);
});
