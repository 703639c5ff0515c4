import type { Coupon } from '../world/shop/coupons';
import type { DeliveryGroup } from '../world/shop/partners';

// Every won that the shop names is worked out here, so cart, order sheet, order and refund can't disagree.

export type Item = {
  productId: number;
  optionId: number;
  count: number;
  unitPrice: number;
  /** The parcel that it travels in. */
  group: DeliveryGroup;
};

/** An item with its shares of the coupons. */
export type PricedItem = Item & { productDiscount: number; cartDiscount: number };

export type Terms = {
  /** By the product that each is used for. */
  productCoupons?: ReadonlyMap<number, Coupon>;
  cartCoupon?: Coupon;
  shoppingMoney?: number;
  zipCode?: string;
};

export const sum = <Row>(rows: readonly Row[], read: (row: Row) => number) =>
  rows.reduce((total, row) => total + read(row), 0);

/** In the order in which each key first comes. */
export const gather = <Row>(rows: readonly Row[], keyOf: (row: Row) => number) =>
  [...new Set(rows.map(keyOf))].map((key) => rows.filter((row) => keyOf(row) === key) as [Row, ...Row[]]);

export const parcelsOf = <Row extends Item>(items: readonly Row[]) => gather(items, ({ group }) => group.id);
export const productsOf = <Row extends Item>(items: readonly Row[]) =>
  gather(items, ({ productId }) => productId);

export const amountOf = (items: readonly Item[]) => sum(items, ({ unitPrice, count }) => unitPrice * count);

/** What a coupon takes off a price: nothing below its least price, and never more than the price. */
export function discountOf({ amount, rate, maxAmount, minPrice }: Coupon, price: number) {
  if (price < minPrice) return 0;
  return Math.min(price, amount || Math.min(maxAmount, Math.floor((price * rate) / 1000) * 10));
}

/** The fee of one parcel. Coupons don't take free delivery away. */
export function feeOf(parcel: readonly Item[]) {
  const group = parcel[0]?.group;
  return group && amountOf(parcel) < group.freeAbove ? group.fee : 0;
}

const remoteFeeOf = (parcel: readonly Item[], zipCode: string) =>
  zipCode.startsWith('63') ? (parcel[0]?.group.remoteFee ?? 0) : 0;

export const deliveryOf = (parcel: readonly Item[], zipCode: string) =>
  feeOf(parcel) + remoteFeeOf(parcel, zipCode);

/** Shares an amount out by weight, in whole won that add up to it. */
function spread(amount: number, weights: number[]) {
  let left = amount;
  let weightLeft = sum(weights, (weight) => weight);
  return weights.map((weight) => {
    const share = weightLeft ? Math.round((left * weight) / weightLeft) : 0;
    left -= share;
    weightLeft -= weight;
    return share;
  });
}

function withCoupons(items: readonly Item[], { productCoupons, cartCoupon }: Terms): PricedItem[] {
  const lines = productsOf(items).flatMap((own) => {
    const coupon = productCoupons?.get(own[0].productId);
    const discount = coupon ? discountOf(coupon, amountOf(own)) : 0;
    const shares = spread(
      discount,
      own.map((item) => amountOf([item])),
    );
    return own.map((item, index) => ({ ...item, productDiscount: shares[index]! }));
  });
  const left = lines.map((line) => amountOf([line]) - line.productDiscount);
  const isAllowed = cartCoupon && (cartCoupon.isCombinable || lines.every((line) => !line.productDiscount));
  const shares = spread(
    isAllowed
      ? discountOf(
          cartCoupon,
          sum(left, (won) => won),
        )
      : 0,
    left,
  );
  return lines.map((line, index) => ({ ...line, cartDiscount: shares[index]! }));
}

export function totalsOf(lines: readonly PricedItem[], { shoppingMoney = 0, zipCode = '' }: Terms = {}) {
  const productAmt = amountOf(lines);
  const productCouponAmt = sum(lines, (line) => line.productDiscount);
  const cartCouponAmt = sum(lines, (line) => line.cartDiscount);
  const deliveryAmt = sum(parcelsOf(lines), feeOf);
  const remoteDeliveryAmt = sum(parcelsOf(lines), (parcel) => remoteFeeOf(parcel, zipCode));
  return {
    productAmt,
    productCouponAmt,
    cartCouponAmt,
    deliveryAmt,
    remoteDeliveryAmt,
    usedAccumulationAmt: shoppingMoney,
    paymentAmt:
      productAmt - productCouponAmt - cartCouponAmt - shoppingMoney + deliveryAmt + remoteDeliveryAmt,
  };
}

export function price(items: readonly Item[], terms: Terms = {}) {
  const lines = withCoupons(items, terms);
  return { lines, totals: totalsOf(lines, terms) };
}

export type Refund = {
  /** Below 0 where delivery is taken off the refund. */
  delivery: number;
  /** How much of that settles the way out, by parcel; the rest is the way back. */
  fees: Record<number, number>;
  shoppingMoney: number;
  /** What goes back the way that it was paid. */
  cash: number;
};

/** Who bears the way back of a returned parcel; a cancelled one never left. */
export type RefundCause = 'cancel' | 'BUYER' | 'SELLER';

type Purchase = {
  lines: readonly PricedItem[];
  shoppingMoney: number;
  zipCode: string;
  /** The lines that no earlier claim took, and what those claims gave back. */
  kept: readonly PricedItem[];
  refunds: readonly Refund[];
};

/** What comes back of the fee that the shop still holds for a parcel. */
function feeBack({ lines, kept, refunds, zipCode }: Purchase, claimed: PricedItem[], cause: RefundCause) {
  const groupId = claimed[0]!.group.id;
  const inParcel = ({ group }: Item) => group.id === groupId;
  const held = deliveryOf(lines.filter(inParcel), zipCode) - sum(refunds, ({ fees }) => fees[groupId] ?? 0);
  const rest = kept.filter((line) => inParcel(line) && !claimed.includes(line));
  // What stays behind a cancellation may no longer travel for free.
  if (cause === 'cancel') return held - deliveryOf(rest, zipCode);
  return cause === 'SELLER' && !rest.length ? held : 0;
}

/** What claimed lines give back. Together the refunds of a purchase never exceed what was paid, either way. */
export function refundOf(purchase: Purchase, claimed: readonly PricedItem[], cause: RefundCause): Refund {
  const { lines, kept, refunds } = purchase;
  const paid = totalsOf(lines, purchase);
  const moneyLeft = purchase.shoppingMoney - sum(refunds, (refund) => refund.shoppingMoney);
  const cashLeft = paid.paymentAmt - sum(refunds, (refund) => refund.cash);

  const goods = amountOf(claimed) - sum(claimed, (line) => line.productDiscount + line.cartDiscount);
  const goodsKept = amountOf(kept) - sum(kept, (line) => line.productDiscount + line.cartDiscount);
  const parcels = parcelsOf(claimed);
  const fees = Object.fromEntries(parcels.map((own) => [own[0].group.id, feeBack(purchase, own, cause)]));
  const wayBack = cause === 'BUYER' ? sum(parcels, ([{ group }]) => group.returnFee) : 0;
  const delivery = sum(Object.values(fees), (fee) => fee) - wayBack;

  const total = goods + delivery;
  const share = goodsKept ? Math.round((moneyLeft * goods) / goodsKept) : moneyLeft;
  const shoppingMoney = Math.max(0, Math.min(moneyLeft, total, Math.max(share, total - cashLeft)));
  return { delivery, fees, shoppingMoney, cash: total - shoppingMoney };
}
