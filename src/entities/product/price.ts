import type { ProductRow } from '@/api/shop';

type PriceParts = Pick<
  ProductRow,
  'salePrice' | 'promotionText' | 'immediateDiscountAmt' | 'additionDiscountAmt'
>;

/** Prices end on 0; rounding is never to the shopper's surprise at the till. */
export const ceilLastDigit = (amount: number) => Math.ceil(amount / 10) * 10;

/** The rate that a shopper sees: rounded up, and never a full 100. */
export function getDiscountRate(price: number, actual: number) {
  if (!price) return 0;
  // Division puts some whole rates a hair above themselves, and they would go up by one.
  const rate = Number((((price - actual) / price) * 100).toFixed(3));
  return Math.min(99, Math.ceil(rate));
}

/** What a product costs now. Its promotion text holds the matching discount in per cent. */
export function getProductPrice(
  isMatchingDiscount: boolean,
  { salePrice, promotionText, immediateDiscountAmt, additionDiscountAmt }: PriceParts,
) {
  const matchingRate = isMatchingDiscount ? Number(promotionText) || 0 : 0;
  const discount = salePrice * (matchingRate / 100) + immediateDiscountAmt + additionDiscountAmt;
  const actualPrice = salePrice - discount;
  return {
    actualPrice: ceilLastDigit(actualPrice),
    discountRate: getDiscountRate(salePrice, actualPrice),
  };
}
