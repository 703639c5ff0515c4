/*
 * Decides which coupons an order sheet is priced with and lists all that the person could use on
 * it. Both ways of choosing start from offersFor, which pairs the person's usable coupons with the
 * sheet's products, and both let price judge the cart coupon after the product coupons. Their
 * result goes to toSheetCoupons, which marks each coupon as used, free or no good here.
 */
import type { CouponChoice, OrderSheetCoupon, OrderSheetCoupons } from '../../src/api/shop/records/cart';
import { stamp, world } from '../world';
import type { Coupon, IssuedCoupon } from '../world/shop/coupons';
import type { OrderSheet } from '../world/shop/orders';
import { isUsable } from './holdings';
import { toItem } from './items';
import { amountOf, discountOf, price, productsOf, sum } from './pricing';
import { listed } from './search';

type Held = Coupon & { copy: IssuedCoupon };

/** The coupons that a sheet is priced with. */
type Chosen = { productCoupons: Map<number, Held>; cartCoupon?: Held };

/** The person's coupons by what they are good for on this sheet. */
function offersFor({ userId, items }: OrderSheet) {
  // Each issued copy becomes one object, and the same object may be offered for several products.
  // The checks with includes below rely on that to see that a copy is already taken.
  const held = world.issuedCoupons
    .where('userId', userId)
    .filter(isUsable)
    .map((copy): Held => ({ ...world.coupons.get(copy.couponId)!, copy }));
  return {
    cart: held.filter(({ type }) => type === 'CART'),
    products: productsOf(items.map(toItem)).map((own) => ({
      productNo: own[0].productId,
      amount: amountOf(own),
      coupons: held.filter(
        ({ type, productIds }) => type === 'PRODUCT' && productIds.includes(own[0].productId),
      ),
    })),
  };
}

/** As much of a choice as holds. A product's later coupon takes the place of its earlier one. */
export function choose(
  sheet: OrderSheet,
  { cartCouponIssueNo, productCoupons = [] }: Partial<CouponChoice>,
): Chosen {
  const { cart, products } = offersFor(sheet);
  const chosen = new Map<number, Held>();
  for (const { productNo, couponIssueNo } of productCoupons) {
    const product = products.find((one) => one.productNo === productNo);
    const coupon = product?.coupons.find(({ copy }) => copy.id === couponIssueNo);
    // A copy serves one product only: if it is sent for products 1 and 2, product 1 gets it and
    // the second request is passed over.
    const isFree = coupon && ![...chosen.values()].includes(coupon);
    if (product && isFree && discountOf(coupon, product.amount)) chosen.set(productNo, coupon);
  }
  const cartCoupon = cart.find(({ copy }) => copy.id === cartCouponIssueNo);
  // The cart coupon is priced together with the product coupons, since they can lower the total
  // below what it needs. If it then takes nothing off, it is dropped.
  const { cartCouponAmt } = price(sheet.items.map(toItem), { productCoupons: chosen, cartCoupon }).totals;
  return { productCoupons: chosen, cartCoupon: cartCouponAmt ? cartCoupon : undefined };
}

/** The coupons that leave the least to pay. Fewer product coupons can be better: they may open a cart coupon. */
export function chooseBest(sheet: OrderSheet): Chosen {
  // Grows sets of product coupons one product at a time, starting from the empty set. Earlier sets
  // stay in the map, so leaving a product without a coupon is among the choices too.
  const { cart, products } = offersFor(sheet);
  // For each set of product coupons, only its best use is followed.
  const uses = new Map([['', { productCoupons: new Map<number, Held>(), discount: 0 }]]);
  for (const { productNo, amount, coupons } of products) {
    // The copy keeps sets added for this product out of the loop; otherwise one product could get
    // a second coupon.
    for (const use of Array.from(uses.values())) {
      for (const coupon of coupons) {
        const taken = [...use.productCoupons.values()];
        if (taken.includes(coupon) || !discountOf(coupon, amount)) continue;
        // Sorted ids make the key the same whichever product has which coupon. If A and B take off
        // 1000 and 500 one way but 700 and 900 the other, the second use replaces the first, with
        // 1600 against 1500.
        const key = [...taken, coupon]
          .map(({ copy }) => copy.id)
          .sort((a, b) => a - b)
          .join();
        const discount = use.discount + discountOf(coupon, amount);
        if (discount > (uses.get(key)?.discount ?? 0))
          uses.set(key, { productCoupons: new Map(use.productCoupons).set(productNo, coupon), discount });
      }
    }
  }
  const items = sheet.items.map(toItem);
  // Each set is priced without a cart coupon and with each one. The plain choice comes first and
  // only a strictly lower payment replaces it, so a coupon that saves nothing isn't spent. The
  // list is never empty, which reduce needs without a start value.
  return [...uses.values()]
    .flatMap(({ productCoupons }) =>
      [undefined, ...cart].map((cartCoupon) => ({ productCoupons, cartCoupon })),
    )
    .map((chosen) => ({ chosen, toPay: price(items, chosen).totals.paymentAmt }))
    .reduce((best, next) => (next.toPay < best.toPay ? next : best)).chosen;
}

/**
 * isHere means chosen in this very place, isUsed chosen anywhere on the sheet. A copy used for
 * another product is therefore used but not selected, and a free one that would work is neither.
 */
function toRow(coupon: Held, amount: number, isHere: boolean, isUsed: boolean): OrderSheetCoupon {
  const discount = discountOf(coupon, amount);
  return {
    couponNo: coupon.id,
    couponIssueNo: coupon.copy.id,
    couponType: coupon.type,
    couponName: coupon.name,
    fixedAmountDiscount: coupon.amount > 0,
    couponDiscountAmt: discount || undefined,
    discountRate: coupon.rate || undefined,
    maxDiscountAmt: coupon.maxAmount || undefined,
    minSalePrice: coupon.minPrice,
    useEndYmdt: stamp(coupon.copy.endsAt),
    used: isUsed,
    // Selected without being used is how the platform marks a coupon that is no good here.
    selected: isHere || (!isUsed && !discount),
  };
}

/**
 * Coupons that are no good count as 1 and go last; the sort is stable, so the others keep their
 * order.
 */
const usableFirst = (rows: OrderSheetCoupon[]) =>
  listed(rows.toSorted((a, b) => Number(a.selected && !a.used) - Number(b.selected && !b.used)));

export function toSheetCoupons(sheet: OrderSheet, { productCoupons, cartCoupon }: Chosen): OrderSheetCoupons {
  const { cart, products } = offersFor(sheet);
  const usedIds = [...productCoupons.values()].map(({ copy }) => copy.id);
  const { productCouponAmt } = price(sheet.items.map(toItem), { productCoupons }).totals;
  // Cart coupons are measured by what product coupons leave: 30000 less 4000 makes 26000.
  const left = sum(products, ({ amount }) => amount) - productCouponAmt;
  return {
    orderSheetNo: sheet.id,
    products: products.map(({ productNo, amount, coupons }) => ({
      productNo,
      productCoupons: usableFirst(
        coupons.map((coupon) => {
          // The coupon objects were built anew by offersFor, so the issued copy inside is
          // compared, not the object around it.
          const isHere = productCoupons.get(productNo)?.copy === coupon.copy;
          return toRow(coupon, amount, isHere, usedIds.includes(coupon.copy.id));
        }),
      ),
    })),
    cartCoupons: usableFirst(
      cart.map((coupon) => {
        // A cart coupon has only one place, so being used and being used here are the same.
        const isUsed = cartCoupon?.copy === coupon.copy;
        return toRow(coupon, left, isUsed, isUsed);
      }),
    ),
  };
}
