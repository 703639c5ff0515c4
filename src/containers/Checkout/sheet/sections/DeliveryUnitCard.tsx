import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { NumberFormatWithLabel } from '@/components/Form';
import { CachedImage } from '@/components/Pictures';
import { attachCountUnit, moneyWon, toCommaNumber } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { DeliveryUnit, DisplayProduct } from '../model/types';

type OnShowCoupon = { onShowCoupon: (product: DisplayProduct) => void };

export const DeliveryUnitCard = ({
  deliveryFee,
  products,
  onShowCoupon,
}: Pick<DeliveryUnit, 'deliveryFee' | 'products'> & OnShowCoupon) => (
  <View style={styles.card}>
    {products.map((product, index) => (
      <ProductCardWithCoupon
        key={product.productId}
        product={product}
        morePaddingTop={index > 0}
        onShowCoupon={onShowCoupon}
      />
    ))}
    <NumberFormatWithLabel
      label="payment/productList/deliveryFee"
      numberFormatText="commerce/priceWon"
      numberValue={deliveryFee}
      containerStyle={styles.fee}
    />
  </View>
);

const ProductCardWithCoupon = ({
  product,
  morePaddingTop,
  onShowCoupon,
}: { product: DisplayProduct; morePaddingTop: boolean } & OnShowCoupon) => (
  <View role="group" aria-label={product.name} style={[styles.product, morePaddingTop && styles.further]}>
    <View style={styles.row}>
      <CachedImage source={product.thumbnail} style={styles.picture} />
      <View style={layout.flex}>
        <Text numberOfLines={2} style={styles.name}>
          {product.name}
        </Text>
        <Text style={styles.price}>{moneyWon(product.productPrice)}</Text>
      </View>
      <Pressable
        role="button"
        aria-label={t(product.isAppliedCoupon ? 'payment/coupon/change' : 'payment/coupon/choose')}
        hitSlop={unit2x(10)}
        onPress={() => onShowCoupon(product)}
      >
        <Image
          source={product.isAppliedCoupon ? images.updateCouponLabel : images.applidCouponLabel}
          style={styles.coupon}
        />
      </Pressable>
    </View>
    {product.options.map(({ optionId, optionName, optionCount }) => (
      <View key={optionId} style={styles.row}>
        <Text numberOfLines={1} style={[styles.option, styles.shrinks]}>
          {optionName}
        </Text>
        <Text style={styles.option}>{attachCountUnit(toCommaNumber(optionCount))}</Text>
      </View>
    ))}
    {product.isAppliedCoupon && (
      <View style={styles.discount}>
        <NumberFormatWithLabel
          label="payment/productPrice"
          numberFormatText="commerce/priceWon"
          numberValue={product.productPrice}
        />
        <NumberFormatWithLabel
          label="payment/paymentSummary/couponDiscount"
          numberFormatText="commerce/minusWon"
          numberValue={product.couponDiscountAmount}
          numberValueStyle={c.primary_pink}
        />
        <NumberFormatWithLabel
          label="payment/discountedPrice"
          numberFormatText="commerce/priceWon"
          numberValue={product.couponAppliedPrice}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: unit2x(5), borderColor: color.gray_100 },
  further: { paddingTop: unit2x(16) },
  product: {
    padding: unit2x(12),
    paddingBottom: unit2x(16),
    rowGap: unit2x(8),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
  },
  row: { ...layout.flexRow, columnGap: unit2x(8) },
  picture: { ...layout.thumbBorder, width: unit2x(56), height: unit2x(56), borderRadius: unit2x(5) },
  name: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_800 },
  price: { ...font.baseB28, marginTop: unit2x(8), color: color.gray_800 },
  coupon: { width: unit2x(68), height: unit2x(24) },
  option: { ...font.baseR24, color: color.gray_400 },
  shrinks: { flexShrink: 1 },
  discount: {
    marginTop: unit2x(8),
    padding: unit2x(12),
    rowGap: unit2x(6),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_10,
  },
  fee: { padding: unit2x(12) },
});
