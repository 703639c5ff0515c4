import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { SectionHeading } from '@/components/CommerceSection';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CouponSlidePopup } from '../coupons/CouponSlidePopup';
import type { SheetCoupons } from '../coupons/useCouponChoice';
import { mapProductsAndCoupon } from '../model/parser';
import { PRODUCT_COUPON, type DisplayProduct, type SellerGroup } from '../model/types';
import { DeliveryUnitCard } from './DeliveryUnitCard';
import { section } from './styles';

interface DeliveryUnitsProps {
  coupons: SheetCoupons;
  productCount: number;
  orderSheetUnits: SellerGroup[];
  isAppliedMaxDiscountCoupon: boolean;
  onApplyMaxDiscountCoupon: (isOn: boolean) => void;
}

export function OrderSheetDeliveryUnitsUI({
  coupons,
  productCount,
  orderSheetUnits,
  isAppliedMaxDiscountCoupon: isOn,
  onApplyMaxDiscountCoupon,
}: DeliveryUnitsProps) {
  const [selected, setSelected] = useState<DisplayProduct>();
  const saveSelectedProduct = useDebouncedPress((product: DisplayProduct) =>
    setSelected(selected ?? product),
  );
  const toggle = useDebouncedPress(() => onApplyMaxDiscountCoupon(!isOn));

  return (
    <View style={section.rows}>
      <View style={section.head}>
        <SectionHeading heading={t('payment/productList/heading', productCount)} />
        <Pressable role="switch" aria-label={t('payment/maxDiscount')} aria-checked={isOn} onPress={toggle}>
          <Image source={isOn ? images.maxDiscount_on : images.maxDiscount_off} style={styles.switch} />
        </Pressable>
      </View>
      <View style={styles.sellers}>
        {mapProductsAndCoupon(orderSheetUnits, coupons.applied.productCoupons).map(
          ({ seller, deliveryUnits }) => (
            <View key={seller} style={section.close}>
              <Text style={section.label}>{seller}</Text>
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
          coupons={coupons}
          couponType={PRODUCT_COUPON}
          targetId={selected.productId}
          targetPrice={selected.productPrice}
          onClosePopup={() => setSelected(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  switch: { width: unit2x(120), height: unit2x(28) },
  sellers: { rowGap: unit2x(32) },
});
