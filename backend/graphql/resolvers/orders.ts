/*
 * Works out what can be bought beside a product, how many points its reviews can bring and how far
 * a purchase has been reviewed. The review answers start from the orders of the person asking, so
 * an order number of somebody else finds nothing. An order line then leads to its reviews through
 * a key made of order, product and option, and to the cosmetics that its product holds.
 */
import { MEDIA_REVIEW_POINT } from '../../../src/api/shop/constants';
import { cosmeticIdsOf, optionsOfProduct, ordersOf, stockOf } from '../../shop/holdings';
import { DAY } from '../../time';
import { now, world } from '../../world';
import type { Order, OrderLine } from '../../world/shop/orders';
import type { Resolvers } from '../resolverTypes';
import { goodsView } from './goods';

/** For so long after its confirmation a purchase can be reviewed. */
const REVIEW_PERIOD = 90 * DAY;

/**
 * Counts cosmetics, not reviews: two reviews of one cosmetic fill one place. With two cosmetics
 * and one of them reviewed, 1 < 2 keeps the line open until 90 days after its confirmation.
 */
function reviewStatus(order: Order, { productId, optionId, confirmedAt }: OrderLine) {
  const cosmeticIds = cosmeticIdsOf(world.products.get(productId)!);
  // The key must have the same shape as the orderId that reviews are stored with. Reviews whose
  // useYn is not 'Y' drop out, so a deleted one opens its place again within the period.
  const written = world.reviews
    .where('orderId', `${order.id}_${productId}_${optionId}`)
    .filter(({ useYn }) => useYn === 'Y');
  const reviews = cosmeticIds.filter((id) => written.some(({ cosmeticId }) => cosmeticId === id));
  // A line without confirmedAt isn't open either, so it also answers '1'.
  const isOpen = confirmedAt && now() < confirmedAt + REVIEW_PERIOD && reviews.length < cosmeticIds.length;
  return {
    done: isOpen ? '0' : '1',
    goods: cosmeticIds
      .map((id) => world.cosmetics.get(id)!)
      .map((cosmetic) => ({ ...goodsView({ cosmetic, chasu: 0 }), flags: cosmetic.flags })),
    reviews,
  };
}

/**
 * Unknown numbers vanish, repeated ones stay: shopProduct2Products removes repeats itself, while
 * shopProductPoints counts a product as often as it is named.
 */
const productsAmong = (productNos: number[]) => productNos.flatMap((id) => world.products.get(id) ?? []);

export const orderResolvers = {
  /** What goes with a product: others of its brand that can be had. */
  shopProduct2Products: ({ productNos }) =>
    productsAmong([...new Set(productNos)]).flatMap(({ id: productNo, brandId }) =>
      world.products
        .where('brandId', brandId)
        .filter(
          ({ id, status }) =>
            id !== productNo && status === 'ONSALE' && stockOf(id) > 0 && optionsOfProduct(id)[0]?.stock,
        )
        .slice(0, 3)
        .map(({ id: targetNo }) => ({ productNo, targetNo })),
    ),

  shopProductPoints: ({ productNos }) =>
    productsAmong(productNos).flatMap(cosmeticIdsOf).length * MEDIA_REVIEW_POINT,

  // Both productNo and optionNo must match, as one order can hold the same product in two options.
  shopReviewStatus({ orderNo, productNo, optionNo }, me) {
    const order = ordersOf(me.id).find(({ id }) => id === orderNo);
    const line = order?.lines.find(
      ({ productId, optionId }) => productId === productNo && optionId === optionNo,
    );
    return order && line ? reviewStatus(order, line) : null;
  },

  shopListReviewStatus: ({ orderNos }, me) =>
    ordersOf(me.id)
      .filter(({ id }) => orderNos.includes(id))
      .flatMap((order) => order.lines.map((line) => reviewStatus(order, line))),
} satisfies Partial<Resolvers>;
