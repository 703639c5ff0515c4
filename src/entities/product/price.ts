import type { FoundProduct } from '@/api/shop';

type PriceParts = Pick<
  FoundProduct,
  'salePrice' | 'promotionText' | 'immediateDiscountAmt' | 'additionDiscountAmt'
>;

/** Prices end on 0; rounding is never to the shopper's surprise at the till. */
export const ceilLastDigit = (amount: number) => Math.ceil(amount / 10) * 10;
export const floorLastDigit = (amount: number) => Math.floor(amount / 10) * 10;

/** The rate that a shopper sees: rounded up, and never a full 100. */
export function getDiscountRate(price: number, actual: number) {
  if (!price) return 0;
  // Division puts some whole rates a hair above themselves, and they would go up by one.
  const rate = Number((((price - actual) / price) * 100).toFixed(3));
  return Math.min(99, Math.ceil(rate));
}

/** The price after a discount in won, not rounded. */
export function calculatePrice(price: number, discount: number) {
  const actualPrice = price - discount;
  return { actualPrice, discountRate: getDiscountRate(price, actualPrice) };
}

/** The price after a discount in per cent. */
export const applyDiscount = (price: number, rate: number) => ceilLastDigit((price * (100 - rate)) / 100);

/** What a product costs now. Its promotion text holds the matching discount in per cent. */
export function getProductPrice(
  isMatchingDiscount: boolean,
  { salePrice, promotionText, immediateDiscountAmt, additionDiscountAmt }: PriceParts,
) {
  const matchingRate = isMatchingDiscount ? Number(promotionText) || 0 : 0;
  const discount = salePrice * (matchingRate / 100) + immediateDiscountAmt + additionDiscountAmt;
  const { actualPrice, discountRate } = calculatePrice(salePrice, discount);
  return { actualPrice: ceilLastDigit(actualPrice), discountRate };
}
