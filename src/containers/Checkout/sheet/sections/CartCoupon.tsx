import { useState } from 'react';
import { View } from 'react-native';
import { PinkDefaultButton, SectionHeading } from '@/components/CommerceSection';
import { DisabledTextInput } from '@/components/Form';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { t } from '@/store/texts';
import { c, font, layout } from '@/theme';
import { CouponSlidePopup } from '../coupons/CouponSlidePopup';
import type { SheetCoupons } from '../coupons/useCouponChoice';
import { getPromotionAppliedPrice } from '../model/coupons';
import { loadCoupons } from '../model/service';
import { CART_COUPON } from '../model/types';
import { section } from './styles';

export function OrderSheetCartCouponUI({
  coupons,
  productsPrice,
}: {
  coupons: SheetCoupons;
  productsPrice: number;
}) {
  const { orderSheetNo, applied } = coupons;
  const target = { couponType: CART_COUPON, targetId: Number(orderSheetNo) } as const;
  const { data: offered = [] } = useFreshRead(() => loadCoupons({ orderSheetNo, ...target }));
  const [isChoosing, setChoosing] = useState(false);
  const name = applied.cartCoupons[0]?.couponName;

  return (
    <View style={section.rows}>
      <SectionHeading heading={t('payment/cartCoupon')} />
      <View style={section.row}>
        <View style={layout.flex}>
          <DisabledTextInput
            showIcon={false}
            numberOfLines={1}
            label={name || t('payment/cartCoupon/placeholder', offered.length)}
            labelStyle={[font.baseM28, !name && c.gray_400]}
          />
        </View>
        <PinkDefaultButton label={t('payment/coupon/discount')} onPress={() => setChoosing(true)} />
      </View>
      {isChoosing && (
        <CouponSlidePopup
          coupons={coupons}
          {...target}
          targetPrice={getPromotionAppliedPrice(productsPrice, applied.productCoupons)}
          onClosePopup={() => setChoosing(false)}
        />
      )}
    </View>
  );
}
