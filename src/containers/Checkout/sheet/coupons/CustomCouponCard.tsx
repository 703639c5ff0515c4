/*
 * Draws one coupon as a radio button. The coupon's status decides whether it looks chosen, used
 * elsewhere or unavailable, and the parent's two flags add the waiting state. The card holds no
 * choice of its own: a press hands the whole coupon back, and the new look comes with the next
 * `item`.
 */
import { Image, Pressable, StyleSheet } from 'react-native';
import { ActivitySpinner } from '@/components/Loading';
import { CouponItem } from '@/entities/coupon/CouponItem';
import { t } from '@/store/texts';
import { c, color, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { OrderSheetCoupon } from '../model/types';
import { isChosen } from '../parsers/OrderSheetCouponParser';

interface CustomCouponCardProps {
  item: OrderSheetCoupon;
  onPressCoupon: (coupon: OrderSheetCoupon) => void;
  /**
   * Set on all cards while any coupon is being tried, whereas `showSpinner` is set only on the one
   * being tried.
   */
  buttonDisabled: boolean;
  showSpinner: boolean;
}

/**
 * Spread into the card only for an unavailable coupon. One used on another target keeps its text
 * colours and gets a grey background and a label instead.
 */
const greyed = {
  couponPriceTextStyle: c.gray6,
  couponValueTextStyle: c.gray6,
  couponNameTextStyle: c.gray6,
  bottomInfoTextStyle: c.gray6,
};

/**
 * The spinner takes the place of the icon at the same size, so the card doesn't shift while it
 * waits.
 */
const SelectIcon = ({ isSelected, showSpinner }: { isSelected: boolean; showSpinner: boolean }) =>
  showSpinner ? (
    <ActivitySpinner size={unit2x(20)} color={color.primary_pink} />
  ) : (
    <Image
      source={isSelected ? images.check_20_unselected_pink : images.radio_button_default}
      style={styles.icon}
    />
  );

export function CustomCouponCard({
  item,
  onPressCoupon,
  buttonDisabled,
  showSpinner,
}: CustomCouponCardProps) {
  // A chosen card stays pressable, because a second tap is how the choice is taken away.
  const isSelected = isChosen(item);
  const isElsewhere = item.couponStatus === 'useInOtherTarget';
  const isUnavailable = item.couponStatus === 'unavailable';
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      disabled={buttonDisabled || isElsewhere || isUnavailable}
      onPress={() => onPressCoupon(item)}
    >
      <CouponItem
        coupon={item}
        extraComponent={<SelectIcon isSelected={isSelected} showSpinner={showSpinner} />}
        containerStyle={[isSelected && styles.selected, isElsewhere && styles.elsewhere]}
        {...(isUnavailable && greyed)}
      />
      {isElsewhere && (
        <Image
          role="img"
          source={images.appliedInOtherProduct}
          aria-label={t('payment/coupon/inOtherProduct')}
          style={styles.label}
        />
      )}
    </Pressable>
  );
}

/**
 * `label` is positioned absolutely, so it lies over the card's corner without moving its content.
 */
const styles = StyleSheet.create({
  icon: { width: unit2x(20), height: unit2x(20) },
  selected: { borderWidth: unit2x(1.5), borderColor: color.primary_pink, backgroundColor: '#fff6ff' },
  elsewhere: { backgroundColor: color.gray_50 },
  label: { position: 'absolute', top: unit2x(22), right: unit2x(22), width: unit2x(78), height: unit2x(18) },
});
