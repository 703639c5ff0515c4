/*
 * Draws the foot of the coupon sheet: a line of sums and two buttons. It keeps no state. The price
 * after the discount is worked out on each render from the two amounts passed in, so it follows
 * the chosen coupon by itself, and presses go straight to the callbacks.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { moneyWon } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { CouponKind } from '../model/constants';

interface FooterProps {
  couponType: CouponKind;
  originPrice: number;
  /**
   * Missing when no coupon is chosen. It then counts as 0, and the price before and after are the
   * same.
   */
  discountAmount?: number;
  /**
   * Hides only the sums; the buttons stay, so a sheet without coupons can still be left through
   * them.
   */
  showCalculationBoard: boolean;
  buttonDisabled: boolean;
  onCancel: () => void;
  onApply: () => void;
}

/**
 * These are text keys, not texts: `Column` translates them, so a label passed to it must not be
 * translated beforehand.
 */
const labels = {
  PRODUCT: { before: 'payment/coupon/productPrice', after: 'payment/discountedPrice' },
  CART: { before: 'order/totalAmount', after: 'productDetail/orderSheet/totalPrice' },
};

/**
 * For an `originPrice` of 30000 and a `discountAmount` of 5000 the columns read 30000, 5000 and
 * 25000. The discount turns pink only when it isn't 0.
 */
export const CouponSlidePopupFooter = ({
  couponType,
  originPrice,
  discountAmount = 0,
  showCalculationBoard,
  buttonDisabled,
  onCancel,
  onApply,
}: FooterProps) => (
  <View>
    {showCalculationBoard && (
      <View style={styles.board}>
        <Column label={labels[couponType].before} amount={originPrice} />
        <Image source={images.icon_components_stepper_subtract} style={styles.sign} />
        <Column
          label="payment/paymentSummary/couponDiscount"
          amount={discountAmount}
          isPink={discountAmount !== 0}
        />
        <Image source={images.icon_components_stepper_equal} style={styles.sign} />
        <Column label={labels[couponType].after} amount={originPrice - discountAmount} />
      </View>
    )}
    <ButtonBar>
      <BarButton
        look="pinkOutline"
        label={t('payment/noSelect')}
        disabled={buttonDisabled}
        onPress={onCancel}
      />
      <BarButton label={t('payment/couponApply')} disabled={buttonDisabled} onPress={onApply} />
    </ButtonBar>
  </View>
);

/**
 * Used above its definition, which works because it is read only when the footer renders, after
 * the module has run.
 */
const Column = ({ label, amount, isPink }: { label: string; amount: number; isPink?: boolean }) => (
  <View style={styles.column}>
    <Text style={styles.label}>{t(label)}</Text>
    <Text style={[styles.amount, isPink && c.primary_pink]}>{moneyWon(amount)}</Text>
  </View>
);

const styles = StyleSheet.create({
  board: { ...layout.flexRow, paddingVertical: unit2x(12), backgroundColor: color.gray_10 },
  column: { flex: 1, alignItems: 'center', rowGap: unit2x(2) },
  sign: { width: unit2x(20), height: unit2x(20) },
  label: { ...font.baseR24, color: color.gray_400 },
  amount: { ...font.baseB30, color: color.gray_800 },
});
