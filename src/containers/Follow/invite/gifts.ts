/*
 * Turns coupon counts and delivery dates into what a gift card shows.
 */
import dayjs from 'dayjs';
import { getDotFormattedDate, serverTime } from '@/store/dates';
import { t } from '@/store/texts';
import { Cloudfront } from '@/store/urls/content';

/** There are stamps for one, two and three coupons. */
export const shownCount = (count: number) => Math.min(count, 3);

/**
 * Doesn't cap the count itself, so callers pass it through `shownCount` first; a 4 would name a
 * stamp that isn't there.
 */
export const getCouponImgUri = (count: number) =>
  `${Cloudfront}/event/inviteStamp/stamp/stamp_coupon_${count}x.webp`;

export const getCouponLength = (count: number) => t('myCoupon/couponLength', shownCount(count));

const getCouponResendDate = (date: Date) => t('myCoupon/canResendDate', getDotFormattedDate(date), '10');

/**
 * A start on 10 March at 12:00 gives 5 March as the date shown, up to and including 11 March at
 * 12:00.
 */
export function deliveryLine(deliveryStart: string | null, now = serverTime().valueOf()) {
  const start = dayjs(deliveryStart);
  const isBeforeDeliver = now <= start.add(1, 'day').valueOf();
  return isBeforeDeliver
    ? getCouponResendDate(start.subtract(5, 'day').toDate())
    : t('myCoupon/deliverComplete');
}
