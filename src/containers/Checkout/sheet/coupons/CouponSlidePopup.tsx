import { useEffect, useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { NothingHere } from '@/components/Page';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { moneyWon } from '@/entities/product/formats';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { CouponKind, OrderSheetCoupon } from '../model/types';
import { CustomCouponCard } from './CustomCouponCard';
import { useCouponChoice, type SheetCoupons } from './useCouponChoice';

interface CouponSlidePopupProps {
  coupons: SheetCoupons;
  couponType: CouponKind;
  targetId: number;
  /** What the coupon is taken off. */
  targetPrice: number;
  onClosePopup: () => void;
}

const wording = {
  PRODUCT: {
    title: 'payment/selectCoupon',
    before: 'payment/coupon/productPrice',
    after: 'payment/discountedPrice',
  },
  CART: {
    title: 'payment/cartCoupon',
    before: 'order/totalAmount',
    after: 'productDetail/orderSheet/totalPrice',
  },
};

/** Opens by itself once its coupons have come. Each opening is a new one. */
export function CouponSlidePopup({
  coupons,
  couponType,
  targetId,
  targetPrice,
  onClosePopup,
}: CouponSlidePopupProps) {
  const sheet = useRef<SheetHandle>(null);
  const target = { orderSheetNo: coupons.orderSheetNo, couponType, targetId };
  const { list, chosen, pendingIssueNo, toggle, apply, unselect } = useCouponChoice(target, coupons, () =>
    sheet.current?.close(),
  );
  const onPressCoupon = useDebouncedPress((coupon: OrderSheetCoupon) => void toggle(coupon));
  const onApply = useDebouncedPress(apply);

  const isLoaded = list !== undefined;
  useEffect(() => {
    if (isLoaded) sheet.current?.open();
  }, [isLoaded]);

  const { title, before, after } = wording[couponType];
  const isPending = pendingIssueNo !== undefined;
  const discount = chosen?.discountedPrice ?? 0;
  return (
    <CustomModalize
      ref={sheet}
      aria-label={t(title)}
      withHandle={false}
      panGestureEnabled={false}
      modalTopOffset={unit2x(100)}
      onClosed={onClosePopup}
      additionalScrollViewProps={{ showsVerticalScrollIndicator: true }}
      HeaderComponent={
        <Text role="heading" style={styles.title}>
          {t(title)}
        </Text>
      }
      FooterComponent={
        <View>
          {!!list?.length && (
            <View style={styles.board}>
              <Column label={before} amount={targetPrice} />
              <Image source={images.icon_components_stepper_subtract} style={styles.sign} />
              <Column
                label="payment/paymentSummary/couponDiscount"
                amount={discount}
                isPink={discount !== 0}
              />
              <Image source={images.icon_components_stepper_equal} style={styles.sign} />
              <Column label={after} amount={targetPrice - discount} />
            </View>
          )}
          <ButtonBar>
            <BarButton
              look="pinkOutline"
              label={t('payment/noSelect')}
              disabled={isPending}
              onPress={unselect}
            />
            <BarButton label={t('payment/couponApply')} disabled={isPending} onPress={onApply} />
          </ButtonBar>
        </View>
      }
    >
      <View role="radiogroup" style={styles.list}>
        {list?.length === 0 && <NothingHere title={t('noCoupon')} />}
        {list?.map((item) => (
          <CustomCouponCard
            key={item.couponIssueNo}
            item={item}
            onPressCoupon={onPressCoupon}
            buttonDisabled={isPending}
            showSpinner={item.couponIssueNo === pendingIssueNo}
          />
        ))}
      </View>
    </CustomModalize>
  );
}

const Column = ({ label, amount, isPink }: { label: string; amount: number; isPink?: boolean }) => (
  <View style={styles.column}>
    <Text style={styles.label}>{t(label)}</Text>
    <Text style={[styles.amount, isPink && c.primary_pink]}>{moneyWon(amount)}</Text>
  </View>
);

const styles = StyleSheet.create({
  title: {
    ...font.baseB32,
    paddingTop: unit2x(32),
    paddingBottom: unit2x(22),
    textAlign: 'center',
    color: color.gray_800,
  },
  list: { paddingHorizontal: unit2x(16), paddingBottom: unit2x(16), rowGap: unit2x(16) },
  board: { ...layout.flexRow, paddingVertical: unit2x(12), backgroundColor: color.gray_10 },
  column: { flex: 1, alignItems: 'center', rowGap: unit2x(2) },
  sign: { width: unit2x(20), height: unit2x(20) },
  label: { ...font.baseR24, color: color.gray_400 },
  amount: { ...font.baseB30, color: color.gray_800 },
});
