/**
 * Korean wording of the coupon screens by text key; `{0}` takes the count.
 */
export const texts = {
  // Coupons
  myCoupon: '쿠폰함',
  myHoldingsCoupon: '보유 쿠폰 {0}장',
  'expired/coupon': '지난 쿠폰 보기',
  'expired/coupon/title': '지난 쿠폰',
  'empty/coupon/title': '쓸 수 있는 쿠폰이 없어요',
  'empty/expiredCoupon/title': '지난 쿠폰이 없어요',
};
