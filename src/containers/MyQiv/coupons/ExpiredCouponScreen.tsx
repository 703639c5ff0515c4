/*
 * Shows the coupons that can't be used any more, greyed through isExpired, with a plain gap where
 * the usable list has its count.
 */
import { Blank } from '@/components/Layout';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { CouponPage } from './CouponPage';
import { useExpiredCoupon } from './useCoupon';

export default function ExpiredCouponScreen() {
  return (
    <CouponPage
      isExpired
      title={t('expired/coupon/title')}
      emptyTitle={t('empty/expiredCoupon/title')}
      header={<Blank size={unit2x(8)} />}
      coupons={useExpiredCoupon()}
    />
  );
}
