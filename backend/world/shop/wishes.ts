import { DAY } from '../../time';
import type { Person } from '../people';
import { createRandom } from '../random';
import type { ShopProduct } from './products';

/** A product that a person keeps for later, has looked at, or wants to be sold again. */
export type Wish = { id: string; userId: number; productId: number; at: number };

export const wishId = (userId: number, productId: number) => `${userId}_${productId}`;

/** Whoever has been here for a while has marked a share of the products. */
export function seedWishes(
  seed: number,
  share: number,
  people: Person[],
  products: ShopProduct[],
  start: number,
): Wish[] {
  const random = createRandom(seed);
  const settled = people.filter(({ registeredAt }) => start - registeredAt > DAY);
  return settled.flatMap(({ id: userId }) =>
    products
      .filter(() => random.chance(share))
      .map(({ id: productId }) => ({
        id: wishId(userId, productId),
        userId,
        productId,
        at: start - random.whole(1, 60) * DAY,
      })),
  );
}

/** The second sample person wishes more than two pages hold. */
export function withLongList(
  wishes: Wish[],
  { id: userId }: Person,
  products: ShopProduct[],
  start: number,
): Wish[] {
  const long = products.slice(0, 45).map(({ id: productId }, place) => ({
    id: wishId(userId, productId),
    userId,
    productId,
    at: start - (place + 1) * DAY,
  }));
  return [...wishes.filter((wish) => wish.userId !== userId), ...long];
}
