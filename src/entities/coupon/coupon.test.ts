import type { MemberCoupon } from '@/api/shop';
import { convertCouponInfo, isMatchingCoupon } from './coupon';

test.each([
  ['찰떡궁합/123456789', '찰떡궁합', true],
  ['찰떡궁합/123456789/더', '찰떡궁합', true],
  ['찰떡궁합/12345678', '찰떡궁합', false],
  ['123456789', '', false],
])('a coupon given for "%s"', (reason, text, isMatching) => {
  const coupon = convertCouponInfo({ reason } as MemberCoupon);
  expect([coupon.matchingCouponText, isMatchingCoupon(coupon)]).toEqual([text, isMatching]);
});
