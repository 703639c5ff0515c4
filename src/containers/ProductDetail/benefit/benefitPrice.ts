/*
 * Works out the lowest price of one piece in won. `benefitCoupons` picks the best product coupon
 * and then the best cart coupon for what is left; the caller carries both values to
 * `getBenefitPriceData`, which takes off shopping money last. The order matters, as each step
 * counts on the remainder of the one before.
 */
import { MAX_POINT_LIMIT, MIN_POINT_LIMIT } from '@/api/shop/constants';
import type { CouponInfo } from '@/entities/coupon/coupon';
import { calculatePrice, ceilLastDigit } from '@/entities/product/price';

export type Offer = Pick<
  CouponInfo,
  | 'fixedAmt'
  | 'discountValue'
  | 'maxDiscountAmt'
  | 'minSalePrice'
  | 'endDate'
  | 'couponName'
  | 'isAvailableProductCoupon'
>;

/** The best coupon of a kind, with what it takes off in won. */
export type BenefitCoupon = { isShow: boolean; coupon: { discountValue: number; name: string } };

export const getHundredCutOff = (amount: number) => Math.min(Math.floor(amount / 100) * 100, MAX_POINT_LIMIT);

/**
 * A fixed amount is returned as it is, even above the price. A percentage is cut down to whole
 * tens, and without a maximum `Infinity` leaves it uncapped.
 */
function getMaxDiscount(price: number, { fixedAmt, discountValue, maxDiscountAmt }: Offer) {
  if (fixedAmt) return discountValue;
  return Math.min(Math.floor((price * discountValue) / 1000) * 10, maxDiscountAmt ?? Infinity);
}

/** Of two that are worth the same, the one that ends first. */
const couponSort = (price: number) => (a: Offer, b: Offer) =>
  getMaxDiscount(price, b) - getMaxDiscount(price, a) || (a.endDate ?? 0) - (b.endDate ?? 0);

export function getMaxBenefitCoupon(
  price: number,
  coupons: readonly Offer[] = [],
  accepts: (coupon: Offer) => boolean = () => true,
): BenefitCoupon {
  // `filter` makes a new array, so sorting leaves the caller's list in its order.
  const [best] = coupons
    .filter((coupon) => coupon.minSalePrice <= price && accepts(coupon))
    .sort(couponSort(price));
  return {
    isShow: Boolean(best),
    coupon: { discountValue: best ? getMaxDiscount(price, best) : 0, name: best?.couponName ?? '' },
  };
}

export function benefitCoupons(
  productCoupons: readonly Offer[],
  cartCoupons: readonly Offer[],
  price: number,
) {
  const productCoupon = getMaxBenefitCoupon(price, productCoupons);
  // Looks at whether there are product coupons at all, not whether one was chosen: one with too
  // high a minimum price still counts.
  const combines = (coupon: Offer) => productCoupons.length === 0 || Boolean(coupon.isAvailableProductCoupon);
  return {
    productCoupon,
    cartCoupon: getMaxBenefitCoupon(price - productCoupon.coupon.discountValue, cartCoupons, combines),
  };
}

/**
 * The minimum applies to what can be used, not to what is held. With 90 left to pay and 100 held,
 * the price stays 90.
 */
export function discountShoppingMoney(rest: number, held: number) {
  const usable = Math.min(rest, held);
  return usable < MIN_POINT_LIMIT ? 0 : getHundredCutOff(usable);
}

export const getCouponDiscountPrice = (price: number, productValue: number, cartValue: number) =>
  price - (productValue + cartValue);

export const maxBenefitPrice = (price: number, productValue: number, cartValue: number, money: number) =>
  Math.max(0, getCouponDiscountPrice(price, productValue, cartValue) - money);

export const benefitPriceRate = (basePrice: number, discount: number) =>
  calculatePrice(basePrice, discount).discountRate;

/**
 * With a base of 30,000, a price of 25,000 and coupons of 2000 and 1150, 21,850 is left; 3000 of
 * money brings it to 18,850. The rate is counted from the base price, so it includes the reduction
 * from 30,000 to 25,000, and it uses `lowest` before the last digit is rounded up.
 */
export function getBenefitPriceData(
  basePrice: number,
  price: number,
  productValue: number,
  cartValue: number,
  held: number,
) {
  const discountedShoppingMoney = discountShoppingMoney(
    getCouponDiscountPrice(price, productValue, cartValue),
    held,
  );
  const lowest = maxBenefitPrice(price, productValue, cartValue, discountedShoppingMoney);
  return {
    discountedShoppingMoney,
    benefitRate: benefitPriceRate(basePrice, basePrice - lowest),
    finalSalePrice: ceilLastDigit(lowest),
    showCartCoupon: cartValue > 0,
  };
}
