/*
 * Shows the coupon applied to the whole cart, or a hint in its place, and opens a popup to choose
 * another. The offered coupons are loaded here to put their number into the hint, while the popup
 * receives the order sheet number and the applied coupons through the spread props. A choice
 * travels up through onUpdateCartCoupons, and the new name comes back down in appliedCartCoupons.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PinkDefaultButton, SectionHeading } from '@/components/CommerceSection';
import { DisabledTextInput } from '@/components/Form';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { c, font, layout } from '@/theme';
import { OrderSheetCouponHandler } from '../controllers/OrderSheetCouponHandler';
import { CouponSlidePopup } from '../coupons/CouponSlidePopup';
import type { CouponSectionProps } from '../coupons/useCouponChoice';
import { CART_COUPON } from '../model/constants';
import type { AppliedCoupons, OrderSheetCoupon } from '../model/types';
import { parseOrderSheetCoupons } from '../parsers/OrderSheetCouponParser';
import { section } from './styles';

export interface CartCouponProps extends CouponSectionProps {
  productsPrice: number;
  onUpdateCartCoupons: (coupons: Partial<AppliedCoupons>) => void;
}

/**
 * Here discountedPrice is the amount a coupon takes off, not the price left over: 30000 with
 * coupons of 2000 and 1000 gives 27000. An empty list gives the price back, and nothing stops the
 * result at zero.
 */
const getPromotionAppliedPrice = (price: number, productCoupons: readonly OrderSheetCoupon[]) =>
  productCoupons.reduce((left, { discountedPrice }) => left - discountedPrice, price);

export function OrderSheetCartCouponUI({
  productsPrice,
  onUpdateCartCoupons,
  cancelMaxDiscountCoupon,
  onPopupReady,
  ...coupons
}: CartCouponProps) {
  const { orderSheetNo, appliedProductCoupons, appliedCartCoupons } = coupons;
  const { data: offered } = useLoad(() => new OrderSheetCouponHandler(orderSheetNo).getOrderSheetCoupons());
  const [isChoosing, setChoosing] = useState(false);
  // Undefined when no cart coupon is applied, and the label then shows the hint in gray.
  const name = appliedCartCoupons[0]?.couponName;
  // Before the load has answered there is nothing to count, so the hint is the text without a
  // number.
  const hint = offered
    ? t('payment/cartCoupon/placeholder', parseOrderSheetCoupons(CART_COUPON, offered).length)
    : t('payment/cartCoupon/choose');

  return (
    <View style={section.rows}>
      <SectionHeading heading={t('payment/cartCoupon')} />
      <View style={section.row}>
        <View style={layout.flex}>
          <DisabledTextInput
            showIcon={false}
            numberOfLines={1}
            label={name || hint}
            labelStyle={[font.baseM28, !name && c.gray_400]}
          />
        </View>
        <PinkDefaultButton label={t('payment/coupon/discount')} onPress={() => setChoosing(true)} />
      </View>
      {isChoosing && (
        <CouponSlidePopup
          {...coupons}
          couponType={CART_COUPON}
          targetId={Number(orderSheetNo)}
          onReady={onPopupReady}
          onUpdateCoupons={(result) => {
            // Both calls are needed: the first hands over the choice, the second withdraws the
            // maximum discount flag, which would otherwise stay on beside a coupon chosen by hand.
            onUpdateCartCoupons(result);
            cancelMaxDiscountCoupon({ isMaxDiscountCouponApplied: false });
          }}
          targetPrice={getPromotionAppliedPrice(productsPrice, appliedProductCoupons)}
          onClosePopup={() => setChoosing(false)}
        />
      )}
    </View>
  );
}
