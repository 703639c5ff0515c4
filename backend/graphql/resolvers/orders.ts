import { MEDIA_REVIEW_POINT } from '../../../src/api/shop/constants';
import { cosmeticIdsOf, optionsOfProduct, ordersOf, stockOf } from '../../shop/holdings';
import { now, world } from '../../world';
import type { Person } from '../../world/people';
import type { Order, OrderLine } from '../../world/shop/orders';
import { goodsView } from './goods';

/** For so long after its confirmation a purchase can be reviewed. */
const REVIEW_PERIOD = 90 * 24 * 3_600_000;

function reviewStatus(order: Order, { productId, optionId, confirmedAt }: OrderLine) {
  const cosmeticIds = cosmeticIdsOf(world.products.get(productId)!);
  const written = world.reviews
    .where('orderId', `${order.id}_${productId}_${optionId}`)
    .filter(({ useYn }) => useYn === 'Y');
  const reviews = cosmeticIds.filter((id) => written.some(({ cosmeticId }) => cosmeticId === id));
  const isOpen = confirmedAt && now() < confirmedAt + REVIEW_PERIOD && reviews.length < cosmeticIds.length;
  return {
    orderNo: order.id,
    productNo: productId,
    optionNo: optionId,
    done: isOpen ? '0' : '1',
    goods: cosmeticIds.map((id) => ({ ...goodsView({ cosmetic: world.cosmetics.get(id)!, chasu: 0 }), id })),
    reviews,
  };
}

const productsAmong = (productNos: number[]) => productNos.flatMap((id) => world.products.get(id) ?? []);

type OrderedOption = { orderNo: string; productNo: number; optionNo: number };

export const orderResolvers = {
  /** What goes with a product: others of its brand that can be had. */
  shopProduct2Products: ({ productNos }: { productNos: number[] }) =>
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

  shopProductPoints: ({ productNos }: { productNos: number[] }) =>
    productsAmong(productNos).flatMap(cosmeticIdsOf).length * MEDIA_REVIEW_POINT,

  shopReviewStatus({ orderNo, productNo, optionNo }: OrderedOption, me: Person) {
    const order = ordersOf(me.id).find(({ id }) => id === orderNo);
    const line = order?.lines.find(
      ({ productId, optionId }) => productId === productNo && optionId === optionNo,
    );
    return order && line ? reviewStatus(order, line) : null;
  },

  shopListReviewStatus: ({ orderNos }: { orderNos: string[] }, me: Person) =>
    ordersOf(me.id)
      .filter(({ id }) => orderNos.includes(id))
      .flatMap((order) => order.lines.map((line) => reviewStatus(order, line))),
};
