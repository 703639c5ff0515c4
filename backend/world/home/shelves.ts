/*
 * Finds the products that can be bought and what is needed to show them. Each call reads the world
 * again, so a change in status or stock counts from the next call on. `firstShade` needs the ID of
 * a known cosmetic, and gives 0 for one without options.
 */
import { world } from '..';
import { folders } from '../../../src/store/urls/folders';
import { contentAddress } from '../../addresses';
import { stockOf } from '../../shop/holdings';
import { optionsOf } from '../derive';
import type { ShopProduct } from '../shop';

/** A cosmetic in its first shade, where it has any. */
export const firstShade = (id: string) => ({
  cosmetic: world.cosmetics.get(id)!,
  chasu: optionsOf(id)[0]?.chasu ?? 0,
});

/**
 * The file name has no underscore between shop and goods number: "12_10109" gives `1210109_0.jpg`.
 */
export const productPicture = ({ cosmeticId }: ShopProduct) =>
  contentAddress(folders.goods, `${cosmeticId.replace('_', '')}_0.jpg`);

/** What can be bought now, in the shop's own order. */
export const buyable = (test: (product: ShopProduct) => boolean) =>
  world.products
    .filter((product) => product.status === 'ONSALE' && test(product) && stockOf(product.id) > 0)
    .sort((a, b) => a.recommendedOrder - b.recommendedOrder);

/**
 * Products with a matching discount are left out, and so is one whose cosmetic isn't found.
 */
export const buyableIn = (categoryId: number) =>
  buyable(
    ({ cosmeticId, isMatchingDiscount }) =>
      !isMatchingDiscount && world.cosmetics.get(cosmeticId)?.categoryId === categoryId,
  );

/**
 * Goes by the matching events, not by the product's own mark: one event is enough.
 */
export const discountedByMatching = () =>
  buyable(({ id }) => world.matchingEvents.where('productId', id).length > 0);
