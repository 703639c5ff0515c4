import type { MemberCoupon } from '@/api/shop';
import { convertCouponInfo, isMatchingCoupon, standingOf } from './coupon';

test.each([
  ['찰떡궁합/123456789', '찰떡궁합', true],
  ['찰떡궁합/123456789/더', '찰떡궁합', true],
  ['찰떡궁합/12345678', '찰떡궁합', false],
  ['123456789', '', false],
])('a coupon given for "%s"', (reason, text, isMatching) => {
  const coupon = convertCouponInfo({ reason } as MemberCoupon);
  expect([coupon.matchingCouponText, isMatchingCoupon(coupon)]).toEqual([text, isMatching]);
});

const [unused, used] = [
  { used: false, endsAt: null },
  { used: true, endsAt: null },
];
const ended = { used: false, endsAt: '2020-01-01 00:00:00' };
test.each([
  ['the person lacks and can fetch', [], true, 'open'],
  ['the person lacks and can not fetch', [], false, 'gone'],
  ['was used', [used], false, 'gone'],
  ['has ended', [ended], false, 'gone'],
  ['was used once and is held again', [used, unused], false, 'held'],
  ['was used and can be fetched again', [used], true, 'open'],
])('a coupon that %s', (_, own, canBeFetched, standing) =>
  expect(standingOf(own, canBeFetched)).toBe(standing),
);
