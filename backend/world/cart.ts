/*
 * Seeds a small cart for the first person.
 */
import type { Person } from './people';
import type { ProductOption } from './shop/products';

export type CartLine = {
  id: number;
  userId: number;
  productId: number;
  optionId: number;
  count: number;
  at: number;
};

const DAY = 24 * 3_600_000;

export function seedCart([person]: Person[], options: ProductOption[], start: number): CartLine[] {
  // Takes the fourth to sixth options in stock: fewer than six give a shorter cart, and three or
  // fewer an empty one.
  const inStock = options.filter(({ stock }) => stock > 0).slice(3, 6);
  return inStock.map(({ id: optionId, productId }, index) => ({
    id: index + 1,
    userId: person?.id ?? 0,
    productId,
    optionId,
    count: index === 0 ? 2 : 1,
    at: start - DAY,
  }));
}
