/*
 * Pins how a shop row becomes a product and how prices and shown rates are rounded. Prices go up
 * to the next ten and rates up to the next whole per cent.
 */
import type { FoundProduct } from '@/api/shop';
import { getDiscountRate, getProductPrice } from './price';
import { toProductFromSearchedProduct } from './product';

/**
 * The escaped name and the address without a protocol are there to be converted. The promotion
 * text must have no effect until the matching sticker is set.
 */
const row: FoundProduct = {
  productNo: 101,
  productName: '수분 크림 &amp; 세럼 &#39;듀오&#39;',
  imageUrls: ['//shop.example/101.jpg'],
  liked: true,
  brandNo: 7,
  brandNameKo: '소이담',
  stickerLabels: [],
  deliveryConditionType: 'CONDITIONAL',
  salePrice: 990,
  immediateDiscountAmt: 100,
  additionDiscountAmt: 0,
  promotionText: '7',
  isSoldOut: false,
};

test('a row of the shop becomes a product', () => {
  // 990 less 100 is 890, and 10.1 per cent shows as 11.
  expect(toProductFromSearchedProduct(row)).toEqual({
    productId: 101,
    thumbnail: { uri: 'https://shop.example/101.jpg' },
    isLiked: true,
    brandId: 7,
    brandName: '소이담',
    name: "수분 크림 & 세럼 '듀오'",
    isOnlyQuorvel: false,
    hasGift: false,
    isMatchingDiscount: false,
    isFreeDelivery: false,
    isMinPrice: false,
    originalPrice: 990,
    discountedPrice: 890,
    discountedRate: 11,
    isSoldOut: false,
  });
  // Now 7 per cent of 990, or 69.3, comes off as well: 820.7 becomes 830, and 17.1 per cent
  // becomes 18.
  expect(
    toProductFromSearchedProduct({
      ...row,
      imageUrls: [],
      stickerLabels: ['매칭할인', '무료배송', '증정품'],
    }),
  ).toMatchObject({
    thumbnail: undefined,
    isMatchingDiscount: true,
    isFreeDelivery: true,
    hasGift: true,
    discountedPrice: 830,
    discountedRate: 18,
  });
});

const price = { salePrice: 3000, promotionText: '57', immediateDiscountAmt: 0, additionDiscountAmt: 0 };
// In the second row 135 and 100 come off 900. The remaining 665 becomes 670, while the rate is
// taken before that rounding: 26.1 becomes 27.
test.each([
  [true, price, 1300, 57],
  [true, { ...price, salePrice: 900, promotionText: '15', immediateDiscountAmt: 100 }, 670, 27],
  [true, { ...price, promotionText: '' }, 3000, 0],
  [false, price, 3000, 0],
])('matching discount %s on %o', (isMatching, parts, actualPrice, discountRate) => {
  expect(getProductPrice(isMatching, parts)).toEqual({ actualPrice, discountRate });
});

// 14 guards against a floating-point hair that would round up to 15; 99 is the cap, and a price of
// 0 avoids the division.
test.each([
  [100, 70, 30],
  [1000, 999, 1],
  [300, 200, 34],
  [100, 86, 14],
  [100, 0, 99],
  [0, 0, 0],
])('%i sold for %i shows %i %%', (full, actual, rate) => {
  expect(getDiscountRate(full, actual)).toBe(rate);
});
