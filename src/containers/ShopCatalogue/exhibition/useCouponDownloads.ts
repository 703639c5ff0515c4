import type { CouponInfo } from '@/entities/coupon/coupon';
import { logDownloadCoupon, showCouponDownloadToast } from '@/entities/coupon/downloaded';
import { downloadCoupon, downloadEventCoupon } from '@/entities/coupon/service';
import { FIRST_ORDER_COUPON_ID } from '@/entities/product/constants';
import { useBusy } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useScreen, type Screen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import type { ShopEventDetail } from './model';

function celebrate(coupons: Partial<CouponInfo>[], screen: Screen) {
  screen.whenBack(showCouponDownloadToast);
  logDownloadCoupon(coupons, 'ShopEvent');
}

export function useCouponDownloads({ eventNo, hasOrderHistory }: ShopEventDetail) {
  const screen = useScreen();
  const [isRunning, whileRunning] = useBusy();

  const one = (couponNo: number) =>
    whileRunning(async () => {
      const result = await downloadCoupon(couponNo);
      if (result.success) celebrate([result.response], screen);
    });

  function first(couponNo: number) {
    if (hasOrderHistory && couponNo === FIRST_ORDER_COUPON_ID) alertWithOK(t('alert/failed/firstCoupon'));
    else one(couponNo);
  }

  function all() {
    if (eventNo === 0) return;
    whileRunning(async () => {
      const result = await downloadEventCoupon(eventNo);
      if (!result.success) return;
      if (result.response.length > 0) celebrate(result.response, screen);
      else screen.whenBack(() => alertWithOK(result.failCoupons?.failMessage ?? t('shopEvent/noCoupon')));
    });
  }

  return {
    isRunning,
    downloadOne: useDebouncedPress(one),
    downloadFirst: useDebouncedPress(first),
    downloadAll: useDebouncedPress(all),
  };
}
