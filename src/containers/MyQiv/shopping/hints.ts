import dayjs from 'dayjs';
import { serverTime } from '@/store/dates';

const DAY = 86_400_000;

type Time = string | null | undefined;
type ExpiryKind = 'money' | 'point' | 'coupon';

const endsWithin = (days: number, ends: Time[], now: number) =>
  ends.some((end) => {
    const left = dayjs(end ?? NaN).valueOf() - now;
    // What has ended already can't be saved any more.
    return left > 0 && left <= days * DAY;
  });

/** Which credit the one hint points at: money before points before coupons. */
export function expiringKind(
  ends: Record<ExpiryKind, Time[]>,
  now = serverTime().valueOf(),
): ExpiryKind | undefined {
  if (endsWithin(7, ends.money, now)) return 'money';
  if (endsWithin(7, ends.point, now)) return 'point';
  return endsWithin(1, ends.coupon, now) ? 'coupon' : undefined;
}

export const hasRecentConfirmation = (times: Time[], now = serverTime().valueOf()) =>
  times.some((time) => time && now - dayjs(time).valueOf() <= 7 * DAY);
