/*
 * Downloads an exhibition's coupons one by one or all at once and tells the reader the outcome.
 * The requests run through the same whileRunning, so one isRunning serves all three actions. A
 * result without success ends quietly here, with neither toast nor log.
 */
import { logDownloadCoupon, showCouponDownloadToast, tellDownloaded } from '@/entities/coupon/downloaded';
import { downloadCoupon, downloadEventCoupon } from '@/entities/coupon/service';
import { FIRST_ORDER_COUPON_ID } from '@/entities/product/constants';
import { tellRefusal } from '@/shared/toasts';
import { useBusy } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import type { ShopEventDetail } from './model';

const PLACE = 'ShopEvent';

export function useCouponDownloads({
  eventNo,
  hasOrderHistory,
  firstCoupons,
  eventCoupons,
}: ShopEventDetail) {
  const screen = useScreen();
  const [isRunning, whileRunning] = useBusy();

  const one = (couponNo: number) =>
    whileRunning(async () => {
      const result = await downloadCoupon(couponNo);
      if (!result.success) return;
      screen.whenBack(showCouponDownloadToast);
      logDownloadCoupon([result.response], PLACE);
    });

  // A reader who has ordered before gets an alert for the first-order coupon, and no request is
  // sent. Any other coupon goes the usual way.
  function first(couponNo: number) {
    if (hasOrderHistory && couponNo === FIRST_ORDER_COUPON_ID) alertWithOK(t('alert/failed/firstCoupon'));
    else one(couponNo);
  }

  function all() {
    if (eventNo === 0) return;
    whileRunning(async () => {
      // Takes in the coupon that stands apart, which convertShopEventCoupons has removed from
      // eventCoupons.
      const offered = [...firstCoupons, ...(eventCoupons ?? [])];
      const result = await downloadEventCoupon(
        eventNo,
        offered.map(({ couponNo }) => couponNo),
      );
      if (!result.success) return;
      const { response: issued, reasons, isComplete } = result;
      // The request can succeed without issuing a coupon. The first reason is told then, or a
      // general text if there is none.
      if (issued.length === 0) {
        tellRefusal(screen, reasons[0] ?? t('shopEvent/noCoupon'));
        return;
      }
      // Reasons are passed on when some coupons were refused, and dropped when the download is
      // complete.
      tellDownloaded(screen, issued, isComplete ? [] : reasons);
      logDownloadCoupon(issued, PLACE);
    });
  }

  return {
    isRunning,
    downloadOne: useDebouncedPress(one),
    downloadFirst: useDebouncedPress(first),
    downloadAll: useDebouncedPress(all),
  };
}
