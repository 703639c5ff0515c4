/** Prices and payment; "{0}" is the amount, already written with its separators. */
export const commerce = {
  'commerce/priceWon': '{0}원',
  'commerce/minusWon': '-{0}원',
  'payment/payButtonWithPrice': '{0}원 결제하기',
  'payment/address/search': '주소 찾기',
  'payment/address/findAddress': '주소 찾기',
  'payment/coupon/discount': '쿠폰 사용',
  'payment/point/spendAll': '모두 사용',
};
