/*
 * Draws one seller's share of the cart, from parcels down to products and their options.
 * Selection, handlers and the disabled flag come from the screen and travel down through rest
 * props, each level taking out what it uses. The delivery fee and the recommendation belong to the
 * parcel, the selection to the product. Product rows also enter their views in the shared `places`
 * map, through which the screen can scroll to one of them.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/CommerceSection';
import { CachedImage } from '@/components/Pictures';
import {
  productKeyOf,
  type CartDeliveryGroup,
  type CartProductEntry,
  type DeliveryAmtByGroup,
} from '@/entities/cart/convert';
import { moneyWon, toShopImage } from '@/entities/product/formats';
import { openProduct } from '@/entities/product/openProduct';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, layout, unit2x } from '@/theme';
import { CartProductOption } from './CartProductOption';
import type { CartFunction } from './cartState';
import { SelectionCheck } from './parts';
import type { AddedPair, Recommendation } from './recommendations';
import { RecommendItem } from './RecommendItem';
import { getDeliveryCondition, getStyleForInvalid } from './rules';

interface Controls {
  /**
   * Keys made by `productKeyOf`, not bare product numbers.
   */
  selectedProducts: readonly string[];
  cartFunction: CartFunction;
  disableButton: boolean;
  /** Where each product lies, by its key. */
  places: Map<string, View>;
}

interface GroupProps extends Controls {
  /**
   * Looked up by `deliveryGroupNo`.
   */
  deliveryAmt: DeliveryAmtByGroup;
  /**
   * One for the whole seller, though it is shown only beside the product it stems from.
   */
  recommendProduct?: Recommendation;
  onAddCart: (pair: AddedPair) => void;
}

/** All of one seller. */
export const CartItem = ({
  cartInfo,
  sellerName,
  ...group
}: GroupProps & { cartInfo: CartDeliveryGroup[]; sellerName: string }) => (
  <View>
    <Separator />
    <Text role="heading" style={styles.seller}>
      {sellerName}
    </Text>
    {cartInfo.map((deliveryGroup) => (
      <CartProduct key={deliveryGroup.deliveryGroupNo} deliveryGroup={deliveryGroup} {...group} />
    ))}
  </View>
);

/** What comes in one parcel. */
function CartProduct({
  deliveryGroup,
  deliveryAmt,
  recommendProduct,
  onAddCart,
  ...controls
}: GroupProps & { deliveryGroup: CartDeliveryGroup }) {
  const { products, deliveryGroupNo } = deliveryGroup;
  // May be undefined for a parcel without an entry; the fee then reads as 0.
  const condition = deliveryAmt[deliveryGroupNo];
  // Each parcel of the seller gets the same recommendation, and this search picks the one to show
  // it. With products 11 and 12 in one parcel, 13 in another and an origin of 13, only the second
  // parcel finds it and draws the extra item.
  const origin = products.find(({ productNo }) => productNo === recommendProduct?.origin);
  const recommend = recommendProduct?.recommend;
  // The recommended item is keyed by its product number, so a different recommendation mounts
  // afresh and takes over no state from the one before.
  return (
    <View style={styles.group}>
      {products.map((product) => (
        <CartProductItem key={productKeyOf(product)} product={product} {...controls} />
      ))}
      <View style={styles.row}>
        <Text style={styles.fee}>{t('delivery/amount')}</Text>
        <Text numberOfLines={1} style={styles.condition}>
          {getDeliveryCondition(condition)}
        </Text>
        <Text style={styles.fee}>{moneyWon(condition?.deliveryAmt ?? 0)}</Text>
      </View>
      {origin && recommend && (
        <RecommendItem
          key={recommend.baseInfo.productNo}
          originItem={origin}
          recommend={recommend}
          onPressCart={onAddCart}
        />
      )}
    </View>
  );
}

function CartProductItem({
  product,
  selectedProducts,
  places,
  ...controls
}: Controls & { product: CartProductEntry }) {
  // Serves both the selection and the `places` map, so a key that the screen gets elsewhere finds
  // the row only if it was made the same way.
  const key = productKeyOf(product);
  // Handed to the selection handler along with the key, which therefore learns the state before
  // the press.
  const isSelected = selectedProducts.includes(key);
  const open = useDebouncedPress(() => openProduct({ productId: product.productNo }), debounceDefaultTime());
  return (
    <View
      ref={(view) => {
        // React passes null when the view goes away, and removing the entry then keeps the map to
        // rows on the screen. As the callback is written inline, a new render may call it with
        // null and then with the view again, which leaves the entry as it was.
        if (view) places.set(key, view);
        else places.delete(key);
      }}
      role="group"
      aria-label={product.productName}
      style={styles.product}
    >
      <SelectionCheck
        label={product.productName}
        isSelected={isSelected}
        disabled={controls.disableButton}
        onPress={() => controls.cartFunction.onPressSingleSelection(key, isSelected)}
      />
      <View style={styles.lines}>
        <Pressable
          role="link"
          disabled={product.isInvalid}
          onPress={open}
          style={[styles.row, getStyleForInvalid(product.isInvalid)]}
        >
          <CachedImage source={toShopImage(product.thumbnail)} style={styles.picture} />
          <Text numberOfLines={2} style={styles.name}>
            {product.productName}
          </Text>
        </Pressable>
        {product.options.map((option) => (
          <CartProductOption
            key={option.optionNo}
            option={option}
            isHaveOption={product.optionUsed}
            {...controls}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  seller: { ...font.baseB32, padding: unit2x(16), color: color.gray_800 },
  group: { padding: unit2x(16), rowGap: unit2x(16), borderTopWidth: 1, borderTopColor: color.gray_50 },
  row: { ...layout.flexRow, columnGap: unit2x(10) },
  fee: { ...font.baseM26, color: color.gray_800 },
  condition: { ...font.baseR24, flex: 1, color: color.primary_pink },
  product: { flexDirection: 'row', alignItems: 'flex-start', columnGap: unit2x(10) },
  lines: { flex: 1, rowGap: unit2x(8) },
  picture: { ...layout.thumbBorder, width: unit2x(56), height: unit2x(56), borderRadius: unit2x(5) },
  name: { ...font.baseB28, flex: 1, lineHeight: unit2x(20), color: color.gray_800 },
});
