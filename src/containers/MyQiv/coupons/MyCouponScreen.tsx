/*
 * Shows the usable coupons under a line with their number and a link to the expired ones. The
 * count and the pages come from one hook, and the shared coupon page draws the header only once
 * the pages have data.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { CouponPage } from './CouponPage';
import { useCoupon } from './useCoupon';

function MyCouponHeader({ couponCount }: { couponCount: number }) {
  // Debounced, so that quick repeated taps don't push the expired screen several times.
  const showExpired = useDebouncedPress(() => navigation.push('ExpiredCoupon'));
  return (
    <View style={styles.header}>
      <Text style={styles.count}>{t('myHoldingsCoupon', couponCount)}</Text>
      <Pressable role="link" hitSlop={getHitslop(10, 10, 10, 10)} onPress={showExpired}>
        <Text style={styles.link}>{t('expired/coupon')}</Text>
      </Pressable>
    </View>
  );
}

export default function MyCouponScreen() {
  // The count is undefined until a first page has reported its total, and the header needs a
  // number, hence the 0.
  const { couponCount = 0, myCoupons } = useCoupon();
  return (
    <CouponPage
      title={t('myCoupon')}
      emptyTitle={t('empty/coupon/title')}
      header={<MyCouponHeader couponCount={couponCount} />}
      coupons={myCoupons}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: unit2x(20),
    paddingHorizontal: unit2x(15),
  },
  count: { ...font.baseB32, color: color.defaultFontColor },
  link: { ...font.baseR26, color: color.gray_400, textDecorationLine: 'underline' },
});
