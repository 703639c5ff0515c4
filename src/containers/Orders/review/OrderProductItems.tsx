/*
 * Renders the goods of an order as radio buttons for choosing which one to review. The parent owns
 * the selection and the list of reviewed ids; a press only reports the goods through
 * onClickProduct. Each row derives its state from those props on every render.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { OrderedGoods } from './useOrderProductReview';

interface OrderProductItemsProps {
  products: readonly OrderedGoods[];
  completedProductIds: readonly string[];
  /**
   * Compared by identity, so it must be the very object from products; a copy with the same id
   * would not show as selected.
   */
  selectedProduct?: OrderedGoods;
  /**
   * Applies to the whole list: when false, no row can be pressed, whether reviewed or not.
   */
  reviewableStatus: boolean;
  onClickProduct: (goods: OrderedGoods) => void;
}

export const OrderProductItems = ({
  products,
  completedProductIds,
  selectedProduct,
  reviewableStatus,
  onClickProduct,
}: OrderProductItemsProps) => (
  <View role="radiogroup" style={styles.box}>
    {products.map((goods, index) => {
      const isReviewed = completedProductIds.includes(goods.id);
      // A row can be pressed only while reviews are possible and its own is still to be written.
      // With reviewableStatus true and 'a' completed, 'a' is greyed and disabled while 'b' stays
      // open.
      const isOpen = reviewableStatus && !isReviewed;
      const isSelected = goods === selectedProduct;
      // Covers only goods without a review. A reviewed one shows the disabled mark even when it is
      // the selected one.
      const check = isSelected ? images.check_20_selected : images.check_20_unselected;
      return (
        <Pressable
          key={goods.id}
          role="radio"
          aria-checked={isSelected}
          disabled={!isOpen}
          onPress={() => onClickProduct(goods)}
          style={[styles.row, index > 0 && styles.further]}
        >
          <Image source={isReviewed ? images.check_20_disabled : check} style={styles.check} />
          <CachedImage
            source={{ uri: makeGoodsDefaultRepImage(goods.shopId, goods.goodsNo) }}
            style={styles.picture}
          />
          <Text numberOfLines={3} style={[styles.name, !isOpen && c.gray_400]}>
            {goods.goodsNm}
          </Text>
          {isReviewed && <Text style={styles.done}>{t('rozozaReview/reviewComplete')}</Text>}
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', borderWidth: 1, borderRadius: unit2x(8), borderColor: color.gray_100 },
  row: { ...layout.flexRow, height: unit2x(88), paddingHorizontal: unit2x(16), columnGap: unit2x(12) },
  further: { borderTopWidth: 1, borderTopColor: color.gray_50 },
  check: { width: unit2x(20), height: unit2x(20) },
  picture: { ...layout.thumbBorder, width: unit2x(56), height: unit2x(56) },
  name: { ...font.baseR28, flex: 1, lineHeight: unit2x(20), color: color.gray_800 },
  done: { ...font.baseM24, color: color.primary_pink },
});
