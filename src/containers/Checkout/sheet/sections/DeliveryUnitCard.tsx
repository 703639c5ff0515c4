/*
 * Draws the products of one delivery unit as a single bordered box that ends with the delivery
 * fee. DeliveryUnitCard works out from each product's index which borders and padding it needs,
 * ProductCardWithCoupon turns those flags into styles and adds the price breakdown, and
 * ProductCard draws picture, name, price and options. The card keeps no state: a press on a coupon
 * button hands the product to onShowCoupon, and changed coupons arrive as new products.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { NumberFormatWithLabel } from '@/components/Form';
import { CachedImage } from '@/components/Pictures';
import { attachCountUnit, moneyWon } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { DeliveryUnit, DisplayProduct } from '../model/types';

/**
 * Receives the whole product, not just its id, so the receiver can read the price and the id
 * without a lookup.
 */
type OnShowCoupon = { onShowCoupon: (product: DisplayProduct) => void };

/**
 * The index decides the frame: with three products, the first gets the rounded top, the second and
 * third get more padding above, and the third gets the line below that parts it from the fee. A
 * single product is first and last at once. The coupon button comes after the card inside the same
 * group, so that its absolute position counts from that product's corner and it is drawn on top.
 */
export const DeliveryUnitCard = ({
  deliveryFee,
  products,
  onShowCoupon,
}: Pick<DeliveryUnit, 'deliveryFee' | 'products'> & OnShowCoupon) => (
  <View>
    {products.map((product, index) => (
      <View key={product.productId} role="group" aria-label={product.name}>
        <ProductCardWithCoupon
          product={product}
          showDiscountAmount={product.isAppliedCoupon}
          makeTopBorderRound={index === 0}
          morePaddingTop={index > 0}
          showDiscountContainerBorderBottom={index === products.length - 1}
        />
        <Pressable
          role="button"
          aria-label={t(product.isAppliedCoupon ? 'payment/coupon/change' : 'payment/coupon/choose')}
          hitSlop={unit2x(10)}
          onPress={() => onShowCoupon(product)}
          style={styles.couponButton}
        >
          <Image
            source={product.isAppliedCoupon ? images.updateCouponLabel : images.applidCouponLabel}
            style={styles.coupon}
          />
        </Pressable>
      </View>
    ))}
    <NumberFormatWithLabel
      label="payment/productList/deliveryFee"
      numberFormatText="commerce/priceWon"
      numberValue={deliveryFee}
      containerStyle={styles.fee}
    />
  </View>
);

/**
 * The flags are optional and a missing one counts as false, which leaves the plain side borders
 * and the default padding.
 */
interface ProductCardWithCouponProps {
  product: DisplayProduct;
  showDiscountAmount?: boolean;
  makeTopBorderRound?: boolean;
  morePaddingTop?: boolean;
  showDiscountContainerBorderBottom?: boolean;
}

/**
 * Later styles win in the array, so the flags must follow styles.product to change it. The
 * breakdown reads from top to bottom as product price, coupon discount with a minus, and price
 * after the coupon; the three values come ready from the product and are not calculated here.
 */
const ProductCardWithCoupon = ({
  product,
  showDiscountAmount,
  makeTopBorderRound,
  morePaddingTop,
  showDiscountContainerBorderBottom,
}: ProductCardWithCouponProps) => (
  <View
    style={[
      styles.product,
      makeTopBorderRound && styles.first,
      morePaddingTop && styles.further,
      showDiscountContainerBorderBottom && styles.last,
    ]}
  >
    <ProductCard product={product} />
    {showDiscountAmount && (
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

/**
 * Shows the price before any coupon, since the reduced one has its place in the breakdown. Options
 * are keyed by optionId, so an id must not occur twice within a product. A long option name is cut
 * to one line and gives way to the count, which does not shrink.
 */
const ProductCard = ({ product }: { product: DisplayProduct }) => (
  <View style={styles.lines}>
    <View style={styles.row}>
      <CachedImage source={product.thumbnail} style={styles.picture} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.name}>
          {product.name}
        </Text>
        <Text style={styles.price}>{moneyWon(product.productPrice)}</Text>
      </View>
    </View>
    {product.options.map(({ optionId, optionName, optionCount }) => (
      <View key={optionId} style={styles.row}>
        <Text numberOfLines={1} style={[styles.option, styles.shrinks]}>
          {optionName}
        </Text>
        <Text style={[styles.option, styles.count]}>{attachCountUnit(toCommaNumber(optionCount))}</Text>
      </View>
    ))}
  </View>
);

/**
 * Shared by the top corners of the first product and the bottom corners of the fee, which together
 * close the box.
 */
const radius = unit2x(5);
/**
 * Spread into both the products and the fee, so that the side lines run through from top to bottom
 * without a break.
 */
const sides = { borderLeftWidth: 1, borderRightWidth: 1, borderColor: color.gray_100 };

/**
 * The box has no frame of its own; its outline is put together from first, last, sides and fee.
 * The fee has no top border, because the line above it is the bottom border of the last product.
 */
const styles = StyleSheet.create({
  product: { ...sides, padding: unit2x(12), paddingBottom: unit2x(16), rowGap: unit2x(16) },
  first: { borderTopWidth: 1, borderTopLeftRadius: radius, borderTopRightRadius: radius },
  further: { paddingTop: unit2x(16) },
  last: { borderBottomWidth: 1 },
  lines: { rowGap: unit2x(8) },
  words: { width: unit2x(164) },
  couponButton: { position: 'absolute', top: unit2x(29), right: unit2x(12) },
  row: { ...layout.flexRow, columnGap: unit2x(8) },
  picture: { ...layout.thumbBorder, width: unit2x(56), height: unit2x(56), borderRadius: unit2x(5) },
  name: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_800 },
  price: { ...font.baseB28, marginTop: unit2x(8), color: color.gray_800 },
  coupon: { width: unit2x(68), height: unit2x(24) },
  option: { ...font.baseR24, color: color.gray_400 },
  shrinks: { flexShrink: 1 },
  count: { flexShrink: 0 },
  discount: {
    padding: unit2x(12),
    rowGap: unit2x(6),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_10,
  },
  fee: {
    ...sides,
    padding: unit2x(12),
    borderBottomWidth: 1,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
});
