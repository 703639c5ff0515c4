/*
 * Shows one suggested product under the cart product it goes with, and lets the person open it or
 * put it in the cart. The cart button runs `add` from `useAddRecommended`; when an option has to
 * be chosen, the option sheet rendered here takes over. Both ways end in the same `onAdded`, which
 * hands the pair of cart product and suggestion to the parent.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ProductCard } from '@/api/shop';
import { CachedImage } from '@/components/Pictures';
import { Portal } from '@/components/Portal';
import type { CartProductEntry } from '@/entities/cart/convert';
import { OrderSheetMaker } from '@/entities/cart/optionSheet/OrderSheetMaker';
import { toShopImage, unescapeText } from '@/entities/product/formats';
import { openProduct } from '@/entities/product/openProduct';
import { calculatePrice } from '@/entities/product/price';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CartCover } from './parts';
import type { AddedPair } from './recommendations';
import { useAddRecommended } from './useAddRecommended';

interface RecommendItemProps {
  /**
   * Supplies the small picture and the brand name in the title, and goes back to the parent in the
   * pair.
   */
  originItem: CartProductEntry;
  recommend: ProductCard;
  /** The product is in the cart by now. */
  onPressCart: (pair: AddedPair) => void;
}

export function RecommendItem({ originItem, recommend, onPressCart }: RecommendItemProps) {
  const { baseInfo, price } = recommend;
  const onAdded = () => onPressCart({ origin: originItem, recommend });
  const { optionSheet, isCovered, add } = useAddRecommended(recommend, onAdded);
  // Debounced, so that a quick double press doesn't open the product twice.
  const open = useDebouncedPress(() => openProduct({ productId: baseInfo.productNo }));
  // The percentage is left out at a rate of 0. The comparison is written in full because a bare
  // `discountRate &&` inside a Text would print that 0 in front of the price.
  const { actualPrice, discountRate } = calculatePrice(price.salePrice, price.immediateDiscountAmt);

  // The sheet stays mounted with the row and is steered by the props in `optionSheet`. The cover
  // goes through the portal because its absolute fill would otherwise span no more than the parent
  // view.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <CachedImage source={toShopImage(originItem.thumbnail)} style={styles.origin} />
        <Text numberOfLines={1} style={styles.title}>
          {t('cart/recommend/title', originItem.brandName)}
        </Text>
      </View>
      <View style={styles.row}>
        <Pressable role="link" onPress={open} style={[styles.row, layout.flex]}>
          <CachedImage source={toShopImage(baseInfo.listImageUrls)} style={styles.picture} />
          <View style={layout.flex}>
            <Text numberOfLines={1} style={styles.name}>
              {unescapeText(baseInfo.productName)}
            </Text>
            <Text style={styles.price}>
              {discountRate !== 0 && <Text style={c.primary_pink}>{`${discountRate}% `}</Text>}
              {toCommaNumber(actualPrice)}
            </Text>
          </View>
        </Pressable>
        <Pressable
          role="button"
          aria-label={t('cart/recommend/add')}
          onPress={() => void add()}
          style={styles.add}
        >
          <Image source={images.ic_20_w_cart} style={styles.icon} />
        </Pressable>
      </View>
      <OrderSheetMaker {...optionSheet} showToast={false} onClickCart={onAdded} />
      {isCovered && (
        <Portal>
          <CartCover />
        </Portal>
      )}
    </View>
  );
}

/**
 * Round shapes have a radius of half their side: 20 and 10 for the cart product's picture, 36 and
 * 18 for the button. Change the two together.
 */
const styles = StyleSheet.create({
  block: { rowGap: unit2x(10), paddingTop: unit2x(14), borderTopWidth: 1, borderTopColor: color.gray_50 },
  row: { ...layout.flexRow, columnGap: unit2x(8) },
  origin: { width: unit2x(20), height: unit2x(20), borderRadius: unit2x(10) },
  title: { ...font.baseM24, flex: 1, color: color.gray_400 },
  picture: { ...layout.thumbBorder, width: unit2x(48), height: unit2x(48), borderRadius: unit2x(5) },
  name: { ...font.baseR26, lineHeight: unit2x(20), color: color.gray_800 },
  price: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_800 },
  add: {
    ...layout.center,
    width: unit2x(36),
    height: unit2x(36),
    borderRadius: unit2x(18),
    backgroundColor: color.gray_800,
  },
  icon: { width: unit2x(20), height: unit2x(20) },
});
