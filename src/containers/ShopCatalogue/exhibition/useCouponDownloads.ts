import { useState } from 'react';
import type { CouponInfo } from '@/entities/coupon/coupon';
import { logDownloadCoupon, showCouponDownloadToast } from '@/entities/coupon/downloaded';
import { downloadCoupon, downloadEventCoupon } from '@/entities/coupon/service';
import { FIRST_ORDER_COUPON_ID } from '@/entities/product/constants';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import useSingleRun from '@/store/hooks/useSingleRun';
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
  const [isRunning, setRunning] = useState(false);
  const { withSingleRun } = useSingleRun();

  function whileRunning<Result>(request: Promise<Result>) {
    setRunning(true);
    return request.finally(() => setRunning(false));
  }

  async function one(couponNo: number) {
    const result = await whileRunning(downloadCoupon(couponNo));
    if (result.success) celebrate([result.response], screen);
  }

  async function first(couponNo: number) {
    if (hasOrderHistory && couponNo === FIRST_ORDER_COUPON_ID) alertWithOK(t('alert/failed/firstCoupon'));
    else await one(couponNo);
  }

  async function all() {
    if (eventNo === 0) return;
    const result = await whileRunning(downloadEventCoupon(eventNo));
    if (!result.success) return;
    if (result.response.length > 0) celebrate(result.response, screen);
    else screen.whenBack(() => alertWithOK(result.failCoupons?.failMessage ?? t('shopEvent/noCoupon')));
  }

  return {
    isRunning,
    downloadOne: useDebouncedPress(withSingleRun(one)),
    downloadFirst: useDebouncedPress(withSingleRun(first)),
    downloadAll: useDebouncedPress(withSingleRun(all)),
  };
}
