/*
 * Finds cosmetics in the seeded world by the property that a journey needs, so that no spec has to
 * name a fixed id. Each picker searches the tables at the moment it is called and gives back only
 * shopId and goodsNo, the pair with which a journey opens the page. Where nothing matches, keyOf
 * gets undefined and throws.
 */
import type { World } from '../../backend/world';
import { TINT, TONER } from './reviewSamples';

const keyOf = ({ shopId, goodsNo }: { shopId: number; goodsNo: number }) => ({ shopId, goodsNo });

/** Has shades, one product in the shop, and more than a page of videos. */
export const filmedTint = (world: World) =>
  keyOf(world.cosmetics.where('categoryId', TINT).find(({ isDiscontinued }) => !isDiscontinued)!);

export const matchableToner = (world: World) =>
  keyOf(
    world.cosmetics
      .where('categoryId', TONER)
      .find(({ flags, isDiscontinued }) => flags === 1 && !isDiscontinued)!,
  );

/** Of those with shades. */
export function mostReviewed(world: World) {
  // Rows count whatever their useYn, so reviews that are not shown weigh in too.
  const count = ({ id }: { id: string }) => world.reviews.where('cosmeticId', id).length;
  const shaded = world.cosmetics.filter(({ id }) => world.options.where('cosmeticId', id).length > 0);
  return keyOf(shaded.sort((a, b) => count(b) - count(a))[0]!);
}

export const unknownToAll = (world: World) =>
  keyOf(world.cosmetics.find(({ id }) => world.reviews.where('cosmeticId', id).length === 0)!);

export const soldTwice = (world: World) =>
  keyOf(
    world.cosmetics.find(
      ({ id }) =>
        world.products.where('cosmeticId', id).filter(({ status }) => status === 'ONSALE').length > 1,
    )!,
  );

export const soldAs = (world: World, productId: number) =>
  keyOf(world.cosmetics.get(world.products.get(productId)!.cosmeticId)!);
