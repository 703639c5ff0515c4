/*
 * Checks the choice of coupons and the final sums with small made-up offers, each of which changes
 * only the fields that matter to it.
 */
import {
  benefitCoupons,
  getBenefitPriceData,
  getHundredCutOff,
  getMaxBenefitCoupon,
  type Offer,
} from './benefitPrice';

const offer = (couponName: string, own: Partial<Offer>): Offer => ({
  couponName,
  fixedAmt: false,
  discountValue: 0,
  maxDiscountAmt: null,
  minSalePrice: 0,
  endDate: 20260110,
  isAvailableProductCoupon: true,
  ...own,
});
const rate = offer('rate', { discountValue: 10, maxDiscountAmt: 2000 });
const fixed = offer('fixed', {
  fixedAmt: true,
  discountValue: 2000,
  minSalePrice: 25_000,
  endDate: 20260109,
});
const cart = offer('cart', { discountValue: 5 });
const alone = offer('alone', { discountValue: 50, isAvailableProductCoupon: false });

// Both product coupons are worth 2000, as 10% of 25,000 is 2500 but capped. `fixed` is listed
// second, so only its earlier end makes it win. The cart coupon takes 5% of the remaining 23,000,
// which is 1150.
test('of equal coupons the one that ends first wins, and the cart coupon counts on the rest', () => {
  expect(benefitCoupons([rate, fixed], [alone, cart], 25_000)).toMatchObject({
    productCoupon: { coupon: { name: 'fixed', discountValue: 2000 } },
    cartCoupon: { coupon: { name: 'cart', discountValue: 1150 } },
  });
  // 7% of 12,345 is 864.15, cut down to whole tens.
  expect(getMaxBenefitCoupon(12_345, [offer('', { discountValue: 7 })]).coupon.discountValue).toBe(860);
});

test('any product coupon, even one out of reach, shuts out cart coupons that stand alone', () => {
  expect(benefitCoupons([fixed], [alone], 10_000).cartCoupon.isShow).toBe(false);
  expect(benefitCoupons([], [alone], 10_000).cartCoupon.isShow).toBe(true);
});

// In the second row 8999 is rounded up to 9000, and a rate just over 10 becomes 11. In the last
// the coupon exceeds the price, which stops at 0.
test.each([
  [30_000, 25_000, 2000, 1150, 4780, 18_850, 38],
  [9999, 9999, 1000, 0, 0, 9000, 11],
  [30_000, 27_000, 0, 0, 0, 27_000, 10],
  [1090, 1090, 1000, 0, 150, 90, 92],
  [3000, 3000, 5000, 0, 500, 0, 99],
])(
  '%i sold for %i less %i, %i and money of %i',
  (base, price, product, cartValue, held, finalSalePrice, benefitRate) => {
    expect(getBenefitPriceData(base, price, product, cartValue, getHundredCutOff(held))).toMatchObject({
      finalSalePrice,
      benefitRate,
    });
  },
);
