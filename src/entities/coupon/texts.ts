/**
 * Korean wording for coupons and the messages about receiving them, looked up by key; `{0}` is
 * filled with an amount or a date.
 */
export const texts = {
  coupon: '쿠폰',
  cartCoupon: '장바구니 쿠폰',
  'expect/productCoupon': '상품 쿠폰',
  'coupon/minSalePrice': '{0}원 이상 구매 시',
  'coupon/maxDiscount': '최대 {0}원 할인',
  'coupon/endDate': '{0}까지',
  'matchingItem/showMore': '매칭할인 상품 보러 가기',
  'coupon/missing': '받지 못한 쿠폰이 있어요',
  'coupon/refused': '지금은 받을 수 없는 쿠폰이에요.',
  'coupon/retry': '잠시 후 다시 눌러 주세요.',
  'shopEventDetail/couponDownload/success': '쿠폰을 받았어요',
  'shopEventDetail/couponDownload/shortcut': '쿠폰함 가기',
};
