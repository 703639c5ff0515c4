/*
 * Checks how a coupon's note is read, what a coupon still is to a person, and what downloadCoupons
 * reports when the shop fails. The shop's module is replaced by mocks, so nothing here reaches a
 * server.
 */
import * as shop from '@/api/shop';
import { makeErrorHandler, makeStatusErrorHandler } from '@/api/shop/result';
import { convertCouponInfo, isMatchingCoupon, standingOf } from './coupon';
import { downloadCoupons } from './service';

jest.mock('@/api/shop', () => ({ downloadCoupon: jest.fn(), findCoupons: jest.fn() }));

// The part after the first slash must have nine characters, and a further part is ignored. With
// eight the text is still kept, but the coupon doesn't match. Without a slash both parts stay
// empty, even if the note itself is nine digits long.
test.each([
  ['찰떡궁합/123456789', '찰떡궁합', true],
  ['찰떡궁합/123456789/더', '찰떡궁합', true],
  ['찰떡궁합/12345678', '찰떡궁합', false],
  ['123456789', '', false],
])('a coupon given for "%s"', (reason, text, isMatching) => {
  const coupon = convertCouponInfo({ reason } as shop.MemberCoupon);
  expect([coupon.matchingCouponText, isMatchingCoupon(coupon)]).toEqual([text, isMatching]);
});

const [unused, used] = [
  { used: false, endsAt: null },
  { used: true, endsAt: null },
];
/**
 * Long past, so the result doesn't depend on the day of the run.
 */
const ended = { used: false, endsAt: '2020-01-01 00:00:00' };
// A usable copy wins over everything else; only without one does it matter whether the coupon can
// be fetched.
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

test('a coupon counts as received when it came though the shop failed, not when it was held before', async () => {
  // Keeps the time limit in downloadCoupons from running out, so the first look at the held
  // coupons wins the race.
  jest.useFakeTimers();
  // These copies have neither a used mark nor an end, which makes them usable.
  const copies = (...couponNos: number[]) =>
    makeErrorHandler({ items: couponNos.map((couponNo) => ({ couponNo, couponName: 'a coupon' })) });
  jest.mocked(shop.downloadCoupon).mockResolvedValue(makeStatusErrorHandler(500));
  // The order matters: the first answer is what the person held before the press, the second what
  // they hold after both downloads failed. Coupon 1 is in both and isn't counted; coupon 2 is only
  // in the second, so it came with this press. Nothing is missing then, so there is no reason to
  // tell and nothing to retry.
  jest
    .mocked(shop.findCoupons)
    .mockResolvedValueOnce(copies(1) as never)
    .mockResolvedValueOnce(copies(1, 2) as never);
  expect(await downloadCoupons([1, 2])).toEqual({
    issued: [{ couponId: 2, couponName: 'a coupon' }],
    reasons: [],
    canRetry: false,
  });
});
