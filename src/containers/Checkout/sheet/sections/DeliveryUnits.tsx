/*
 * Lists the ordered products by seller and delivery unit, with a switch for the maximum discount
 * and a popup for the coupon of one product. The units are merged with the applied product coupons
 * on each render, so a changed coupon shows up as soon as the props change. A press on a card's
 * coupon button stores that product in selected, which mounts the popup; closing the popup clears
 * it again.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { SectionHeading } from '@/components/CommerceSection';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CouponSlidePopup } from '../coupons/CouponSlidePopup';
import type { CouponSectionProps } from '../coupons/useCouponChoice';
import { MAX_DISCOUNT_COUPON_CASE, PRODUCT_COUPON } from '../model/constants';
import type { AppliedCoupons, DisplayProduct, SellerGroup } from '../model/types';
import { mapProductsAndCoupon } from '../parsers/OrderSheetDeliveryUnitParser';
import { DeliveryUnitCard } from './DeliveryUnitCard';
import { section } from './styles';

/** What a press on the switch stands for. */
const getMaxDiscountedApplyCase = (isApplied: boolean) =>
  isApplied ? MAX_DISCOUNT_COUPON_CASE.cancel : MAX_DISCOUNT_COUPON_CASE.apply;

interface DeliveryUnitsProps extends CouponSectionProps {
  onUpdateProductCoupons: (coupons: Partial<AppliedCoupons>) => void;
  /**
   * Used for the heading alone, and not checked against the products in orderSheetUnits.
   */
  productCount: number;
  orderSheetUnits: SellerGroup[];
  isAppliedMaxDiscountCoupon: boolean;
  onApplyMaxDiscountCoupon: (isOn: boolean) => void;
}

export function OrderSheetDeliveryUnitsUI({
  productCount,
  orderSheetUnits,
  isAppliedMaxDiscountCoupon: isOn,
  onApplyMaxDiscountCoupon,
  onUpdateProductCoupons,
  cancelMaxDiscountCoupon,
  onPopupReady,
  ...coupons
}: DeliveryUnitsProps) {
  // Doubles as the open state of the popup: undefined means closed. It keeps the product as it was
  // when pressed, which supplies the popup's target id and price.
  const [selected, setSelected] = useState<DisplayProduct>();
  // A product that is already selected stays, so a second press cannot swap the target under an
  // open popup.
  const saveSelectedProduct = useDebouncedPress((product: DisplayProduct) =>
    setSelected(selected ?? product),
  );
  // Asks for the opposite of the present state. With isOn false the case is apply, the comparison
  // holds and true is passed on; with isOn true the case is cancel and false is passed on.
  const toggle = useDebouncedPress(() =>
    onApplyMaxDiscountCoupon(getMaxDiscountedApplyCase(isOn) === MAX_DISCOUNT_COUPON_CASE.apply),
  );
  const unmountPopup = () => setSelected(undefined);

  // A product coupon picked by hand ends the maximum discount, so the flag is withdrawn together
  // with the update.
  function applyChangedCoupons(result: Partial<AppliedCoupons>) {
    onUpdateProductCoupons(result);
    cancelMaxDiscountCoupon({ isMaxDiscountCouponApplied: false });
  }

  // The seller is the React key of a group and the id that of a unit, so sellers must differ from
  // each other, and so must the ids within one seller.
  return (
    <View style={section.rows}>
      <View style={section.head}>
        <SectionHeading heading={t('payment/productList/heading', productCount)} />
        <Pressable role="switch" aria-label={t('payment/maxDiscount')} aria-checked={isOn} onPress={toggle}>
          <Image source={isOn ? images.maxDiscount_on : images.maxDiscount_off} style={styles.switch} />
        </Pressable>
      </View>
      <View style={styles.sellers}>
        {mapProductsAndCoupon(orderSheetUnits, coupons.appliedProductCoupons).map(
          ({ seller, deliveryUnits }) => (
            <View key={seller}>
              <Text style={[section.label, styles.seller]}>{seller}</Text>
              {deliveryUnits.map(({ id, deliveryFee, products }) => (
                <DeliveryUnitCard
                  key={id}
                  deliveryFee={deliveryFee}
                  products={products}
                  onShowCoupon={saveSelectedProduct}
                />
              ))}
            </View>
          ),
        )}
      </View>
      {selected && (
        <CouponSlidePopup
          {...coupons}
          couponType={PRODUCT_COUPON}
          targetId={selected.productId}
          targetPrice={selected.productPrice}
          onUpdateCoupons={applyChangedCoupons}
          onReady={onPopupReady}
          onClosePopup={unmountPopup}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  switch: { width: unit2x(120), height: unit2x(28) },
  seller: { marginBottom: unit2x(8) },
  sellers: { rowGap: unit2x(32) },
});
