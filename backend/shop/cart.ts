/*
 * Answers for the cart: reading all or a part of it, counting, adding, changing counts and
 * deleting. Reading goes through toCart, which parts the lines that can be sold from the rest,
 * prices the former and groups them by parcel and then by product. Adding and changing build the
 * new lines first, run checkSold over them and store them last, so a refused request leaves the
 * cart as it was.
 */
import { Hono } from 'hono';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import type { CartCountChange, RaggedCart } from '../../src/api/shop/records/cart';
import { answerMember } from '../answer';
import { now, world } from '../world';
import type { Person } from '../world/people';
import type { CartLine } from '../world/shop/cart';
import { originOf } from './cards';
import {
  askedCount,
  askedItems,
  checkSold,
  optionView,
  partnerView,
  productView,
  toItem,
  whyNotSold,
} from './items';
import { feeOf, parcelsOf, price, productsOf } from './pricing';
import { refuse } from './refusal';
import { listed } from './search';

export const cartRoutes = new Hono();

const cartOf = ({ id }: Person) => world.cartLines.where('userId', id);

/**
 * Takes numbers joined by commas, such as `1001,1004`. It filters the person's own lines, so
 * foreign or unknown numbers simply drop out.
 */
function linesAmong(person: Person, cartNos = '') {
  const numbers = cartNos.split(',').map(Number);
  return cartOf(person).filter(({ id }) => numbers.includes(id));
}

/** What can't be ordered stands apart and costs nothing. */
function toCart(lines: readonly CartLine[], origin: string): RaggedCart {
  const items = lines.map((line) => ({ ...toItem(line), cartNo: line.id }));
  const sold = items.filter((item) => !whyNotSold(item));
  const { productAmt, deliveryAmt, paymentAmt } = price(sold).totals;

  // Lines of the same product become one entry with an option for each line; the first line stands
  // for the product.
  const toProducts = (some: typeof items) =>
    productsOf(some).map((own) => ({
      ...productView(own[0], origin),
      maxBuyCountInfo: null,
      minBuyCount: 1,
      orderProductOptions: own.map((item) => {
        const stockCnt = world.productOptions.get(item.optionId)!.stock;
        return { ...optionView(item), cartNo: item.cartNo, stockCnt, soldOut: stockCnt === 0 };
      }),
    }));

  return {
    deliveryGroups: listed(
      parcelsOf(sold).map((parcel) => ({
        ...partnerView(parcel[0]),
        deliveryTemplateGroupNo: parcel[0].group.id,
        deliveryCondition: {
          deliveryConditionType: parcel[0].group.fee ? 'CONDITIONAL' : 'FREE',
          aboveDeliveryAmt: parcel[0].group.freeAbove,
          deliveryAmt: feeOf(parcel),
        },
        orderProducts: toProducts(parcel),
      })),
    ),
    invalidProducts: listed(toProducts(items.filter(whyNotSold))),
    price: sold.length
      ? {
          cartCount: sold.length,
          buyAmt: productAmt,
          totalDeliveryAmt: deliveryAmt,
          totalAmt: paymentAmt,
        }
      : null,
  };
}

answerMember(cartRoutes, shopEndpoints.cart, (_, person, c) => toCart(cartOf(person), originOf(c)));

answerMember(cartRoutes, shopEndpoints.cartSubset, ({ cartNo }, person, c) =>
  toCart(linesAmong(person, cartNo), originOf(c)),
);

// Counts lines, not pieces: one option taken three times counts as 1.
answerMember(cartRoutes, shopEndpoints.cartCount, (_, person) => ({ count: cartOf(person).length }));

// A number is never given twice: an order sheet may still name a line that was deleted.
let lastCartNo = 1000;

answerMember(cartRoutes, shopEndpoints.addToCart, async (_, person, c) => {
  const lines = askedItems(await c.req.json()).map(({ optionId, count }): CartLine => {
    const held = cartOf(person).find((line) => line.optionId === optionId);
    // A held option keeps its line and number: 2 in the cart and 3 asked make 5, and checkSold
    // gets the 5.
    if (held) return { ...held, count: held.count + count };
    const { productId } = toItem({ optionId, count });
    return { id: ++lastCartNo, userId: person.id, productId, optionId, count, at: now() };
  });
  checkSold(lines);
  // Held lines come back under their old id, so this relies on `add` replacing the record with
  // that id.
  for (const line of lines) world.cartLines.add(line);
  return null;
});

answerMember(cartRoutes, shopEndpoints.updateCart, async (_, person, c) => {
  // Here the count replaces the old one instead of adding to it, and a number outside the person's
  // cart refuses the whole request.
  const lines = (await c.req.json<CartCountChange[]>()).map(({ cartNo, orderCnt }) => ({
    ...(linesAmong(person, String(cartNo))[0] ?? refuse('장바구니에 없는 상품이에요.', 404)),
    count: askedCount(orderCnt),
  }));
  checkSold(lines);
  for (const line of lines) world.cartLines.add(line);
  return null;
});

answerMember(cartRoutes, shopEndpoints.deleteCart, ({ cartNo }, person) => {
  // Numbers that are not in the cart are passed over, so deleting a line twice is no error.
  for (const { id } of linesAmong(person, cartNo)) world.cartLines.remove(id);
  return null;
});
