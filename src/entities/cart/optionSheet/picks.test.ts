/*
 * Checks the rules for picks on a path of two option levels: naming, counting within the stock,
 * the total and the refusal of sold-out paths.
 */
import type { ProductOptionNode } from '../../product/options';
import { addBuyCount, addBuyProduct, createBuyProduct, totalOf } from './picks';

const node = (id: number, name: string, stockCount: number): ProductOptionNode => ({
  id,
  name,
  stockCount,
  price: 1000,
  soldOut: false,
  children: [],
});
const pickOf = (...path: ProductOptionNode[]) =>
  createBuyProduct({ id: 1, name: '틴트' }, ['색상', '크기'], path);

// The path's stock is min(2, 9) = 2, so the third add changes nothing. The pick goes by the leaf's
// id, 2. Two steps down give 1 and again 1, hence a total of 1 × 1000.
test('a pick counts up to the smallest stock on its path, and never below one', () => {
  const pick = pickOf(node(1, '로즈', 2), node(2, '미니', 9));
  const picks = [pick, pick, pick].reduce(addBuyProduct, []);
  expect(picks).toMatchObject([{ count: 2, option: { name: '색상: 로즈 / 크기: 미니' } }]);
  expect(totalOf(addBuyCount(addBuyCount(picks, 2, -1), 2, -1))).toBe(1000);
  expect(pickOf(node(1, '로즈', 0), node(2, '미니', 9))).toBeNull();
});
