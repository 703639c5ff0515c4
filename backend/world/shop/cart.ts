/*
 * Fills the first person's cart with options picked by rule rather than by fixed ids, apart from
 * the sample products. Each pick takes options in stock, and its place in the list becomes the
 * line's id.
 */
import { DAY } from '../../time';
import type { Person } from '../people';
import { sampleProducts, type ProductOption, type ShopProduct } from './products';

export type CartLine = {
  id: number;
  userId: number;
  productId: number;
  optionId: number;
  count: number;
  at: number;
};

/** Two partners, a free parcel and two that are not, a product whose sale was stopped and one with too few left. */
export function seedCart(
  [member]: Person[],
  products: ShopProduct[],
  options: ProductOption[],
  start: number,
) {
  const inStock = (productId?: number) =>
    options.filter((one) => one.productId === productId && one.stock > 0);
  const serum = products.find(({ id }) => id === sampleProducts.withCoupons)!;
  // Finds the first cheap product of a group with more options in stock than it has labels: one
  // without labels needs one, one with a single label needs two. If none fits, the list is empty.
  const from = (groupId: number, labels: number) =>
    inStock(
      products.find(
        ({ id, deliveryGroupId, optionLabels, isMatchingDiscount, salePrice }) =>
          deliveryGroupId === groupId &&
          optionLabels.length === labels &&
          !isMatchingDiscount &&
          salePrice < 15_000 &&
          inStock(id).length > labels,
      )?.id,
    );
  // A serum in group 712 is joined by products from 711 and 722, otherwise by some from 721 and
  // 712.
  const [sameFree, otherPaid] = serum.deliveryGroupId === 712 ? [711, 722] : [721, 712];
  const held = [
    [inStock(serum.id)[0], 1],
    [from(sameFree, 0)[0], 2],
    ...from(otherPaid, 1)
      .slice(0, 2)
      .map((option) => [option, 1] as const),
    [inStock(sampleProducts.twoLevels)[0], 3],
    [inStock(sampleProducts.stopped)[0], 1],
  ] as const;
  // Apart from the pair from otherPaid, which may be missing, a pick without an option throws
  // here.
  return held.map(([option, count], index): CartLine => ({
    id: index + 1,
    userId: member?.id ?? 0,
    productId: option!.productId,
    optionId: option!.id,
    count,
    at: start - DAY,
  }));
}
