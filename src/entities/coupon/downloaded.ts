/*
 * Follows up a download of coupons with an analytics event and with messages to the person. The
 * event gets one list per property, and the messages put the reasons for missing coupons before
 * the toast of success.
 */
import { logEvent } from '@/api/logging/analytics';
import { commonToast, showToast, tellRefusal } from '@/shared/toasts';
import navigation, { getCurrentRouteName } from '@/store/navigation';
import type { Screen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import type { CouponInfo } from './coupon';

/**
 * Any other type finds no name here and is logged as null.
 */
const typeNames = new Map<unknown, string>([
  ['PRODUCT', 'product'],
  ['CART', 'cart'],
]);

/**
 * Without a place, the route that is current at the time of the call is taken.
 */
export function logDownloadCoupon(
  coupons: readonly Partial<CouponInfo>[],
  place = getCurrentRouteName().currentRouteName,
) {
  // Values keep the places of their coupons, so the lists can be read side by side. Ids 7 and
  // undefined give [7, null], while a column with no value at all, or an empty list of coupons,
  // gives a single null. A 0 stays 0.
  const column = (read: (coupon: Partial<CouponInfo>) => unknown) => {
    const values = coupons.map((coupon) => read(coupon) ?? null);
    return values.every((value) => value === null) ? null : values;
  };
  logEvent('download_coupon_complete', {
    coupon_name: column(({ couponName }) => couponName),
    coupon_id: column(({ couponId }) => couponId),
    coupon_limit: column(({ minSalePrice }) => minSalePrice),
    coupon_value: column(({ discountValue }) => discountValue),
    coupon_type: column(({ type }) => typeNames.get(type)),
    place,
  });
}

/** Says that coupons have arrived, and offers the way to them. */
export const showCouponDownloadToast = (bottomOffset?: number) =>
  showToast(
    commonToast({
      title: 'shopEventDetail/couponDownload/success',
      buttonTitle: 'shopEventDetail/couponDownload/shortcut',
      onPress: () => navigation.push('MyCoupon'),
      bottomOffset,
    }),
  );

/** Says why some of several coupons are `missing`, and then that the others have arrived. */
export function tellDownloaded(
  screen: Screen,
  issued: readonly unknown[],
  missing: readonly string[],
  bottomOffset?: number,
) {
  // Does nothing when no coupon came, so both ways below can use it without asking.
  const celebrate = () => issued.length > 0 && showCouponDownloadToast(bottomOffset);
  // With nothing missing the toast only waits for the screen to be back. Otherwise celebrate is
  // handed to the alert, which lists one reason per line, so that the two messages don't compete.
  if (missing.length === 0) screen.whenBack(celebrate);
  else
    tellRefusal(screen, t('coupon/missing'), () =>
      oneButtonAlert(t('coupon/missing'), missing.join('\n'), t('ok'), celebrate),
    );
}
