/*
 * Draws the bar with the wish toggle and the buy button, and holds the order sheet that the button
 * opens. The wish is read from and pressed through productWishes, with the page's product as its
 * starting record. The sheet is opened by its ref, so the bar keeps no open state of its own.
 * Likes and cart clicks are logged with the whole page.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { OrderSheetMaker, type OptionSheetHandle } from '@/entities/cart/optionSheet/OrderSheetMaker';
import { productWishes } from '@/entities/product/wishes';
import { t } from '@/store/texts';
import { bottomSpace, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { logClickCart, logLike } from './logs';
import type { ProductPage } from './useProductPage';

export function BuyBar({ page }: { page: ProductPage }) {
  const { productId, product, matchingContext } = page;
  const sheet = useRef<OptionSheetHandle>(null);
  // The same object goes to use and to press, so the mark that is shown and the press that changes
  // it speak of the same product.
  const wish = { productId, isLiked: product.liked, record: product.record };
  const isWished = productWishes.use(wish);
  // The log waits for onTaken and is written when the wish is turned on; taking a wish back logs
  // nothing.
  const handleClickWish = () => productWishes.press(wish, { onTaken: (isOn) => isOn && logLike(page) });

  // A product that can't be bought keeps its button, but disabled and faded to a quarter, with the
  // reason as its text if there is one. Without a reason the usual label stays.
  return (
    <View style={styles.bar}>
      <ToggleMark
        label={t('product/wish')}
        isOn={isWished}
        on={images.ic_24_zzim_on}
        off={images.ic_24_zzim}
        size={24}
        onPress={handleClickWish}
        style={styles.wish}
      />
      <Pressable
        role="button"
        disabled={!product.canBuy}
        onPress={() => sheet.current?.open()}
        style={[styles.buy, !product.canBuy && styles.unbuyable]}
      >
        <Text style={styles.buyText}>{product.unbuyableReason ?? t('productDetail/buy')}</Text>
      </Pressable>
      <OrderSheetMaker
        ref={sheet}
        {...product.orderSheet}
        couponStanding={matchingContext.standing}
        onClickCart={() => logClickCart(page)}
      />
    </View>
  );
}

/**
 * Shared by the wish and the buy button so that their heights and corners agree. The const
 * assertion keeps 'center' a literal type; as a plain string it would not fit the style types.
 */
const button = {
  height: unit2x(48),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: unit2x(6),
} as const;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    columnGap: unit2x(8),
    paddingHorizontal: unit2x(15),
    paddingTop: unit2x(8),
    paddingBottom: unit2x(8) + bottomSpace,
    borderTopWidth: 1,
    borderTopColor: color.gray_50,
    backgroundColor: color.white,
  },
  wish: { ...button, width: unit2x(48), borderWidth: 1, borderColor: color.gray_100 },
  buy: { ...button, flex: 1, backgroundColor: color.gray_900 },
  unbuyable: { opacity: 0.25 },
  buyText: { ...font.baseB32, color: color.white },
});
