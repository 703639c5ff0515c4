/*
 * Checks the shop's arithmetic without the app: first what a set of items costs under given terms,
 * then what comes back when the lines of one purchase are claimed in turn.
 */
import type { Coupon } from '../world/shop/coupons';
import { deliveryGroups } from '../world/shop/partners';
import { price, refundOf, sum, type Refund, type RefundCause, type Terms } from './pricing';

/**
 * Picked by position, so reordering the delivery groups would change what these names mean.
 */
const [free, above30, , above50] = deliveryGroups;
const item = (productId: number, unitPrice: number, group = above30!, count = 1) => ({
  productId,
  optionId: productId,
  unitPrice,
  count,
  group,
});
/**
 * With amount at 0 the rate applies; any other amount takes precedence over it.
 */
const coupon = (own: Partial<Coupon>) =>
  ({ amount: 0, rate: 0, maxAmount: 50_000, minPrice: 0, isCombinable: true, ...own }) as Coupon;
const on = (productId: number, own: Partial<Coupon>) => new Map([[productId, coupon(own)]]);

// In the first case 25,000 less 2,000 is 23,000, of which 5% is 1,150; taking off that and 3,000
// leaves 18,850.
test.each<[string, ReturnType<typeof item>[], Terms, number]>([
  [
    'coupons one after the other',
    [item(1, 25_000, free)],
    { productCoupons: on(1, { amount: 2000 }), cartCoupon: coupon({ rate: 5 }), shoppingMoney: 3000 },
    18_850,
  ],
  ['a fee for each parcel', [item(1, 10_000), item(2, 10_000), item(3, 10_000, above50)], {}, 35_500],
  [
    'free from the amount on, before coupons',
    [item(1, 15_000, above30, 2)],
    { cartCoupon: coupon({ amount: 1000 }) },
    29_000,
  ],
  ['an island', [item(1, 60_000, above50)], { zipCode: '63001' }, 63_000],
  ['a coupon above the price', [item(1, 1000, free)], { productCoupons: on(1, { amount: 5000 }) }, 0],
  [
    'a cart coupon that stands alone',
    [item(1, 20_000, free)],
    { productCoupons: on(1, { amount: 1000 }), cartCoupon: coupon({ amount: 5000, isCombinable: false }) },
    19_000,
  ],
])('%s', (_, items, terms, toPay) => {
  expect(price(items, terms).totals.paymentAmt).toBe(toPay);
});

/** Claims the lines one by one. */
function refundsOf(causes: RefundCause[]) {
  const terms = {
    productCoupons: on(1, { amount: 1500 }),
    cartCoupon: coupon({ amount: 1000 }),
    shoppingMoney: 2900,
    zipCode: '',
  };
  const { lines, totals } = price([item(1, 17_770), item(2, 13_330), item(3, 9990, above50)], terms);
  const refunds: Refund[] = [];
  // Each claim sees the lines not yet claimed and the refunds so far, as refundOf requires.
  for (const [index, cause] of causes.entries())
    refunds.push(refundOf({ ...terms, lines, kept: lines.slice(index), refunds }, [lines[index]!], cause));
  return {
    paid: totals.paymentAmt,
    fees: refunds.map(({ delivery }) => delivery),
    cash: sum(refunds, ({ cash }) => cash),
    money: sum(refunds, ({ shoppingMoney }) => shoppingMoney),
  };
}

test.each<[RefundCause[], number[], number]>([
  [['cancel', 'cancel', 'cancel'], [-2500, 2500, 3000], 0],
  [['BUYER', 'BUYER', 'BUYER'], [-2500, -2500, -3000], 11_000],
  [['SELLER', 'SELLER', 'SELLER'], [0, 0, 3000], 0],
  [['SELLER', 'cancel', 'cancel'], [0, 0, 3000], 0],
])('claims %j settle delivery as %j and leave the shop %i won', (causes, fees, kept) => {
  const refunded = refundsOf(causes);
  expect(refunded).toMatchObject({ fees, cash: refunded.paid - kept, money: 2900 });
});
