/*
 * Draws a product as a row of picture, sticker, name and price. The price comes from a hook that
 * works out what this person would pay, not straight from the product, and the sale state decides
 * whether a price or the reason it can't be bought is shown.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { getUnbuyable, moneyWon } from '@/entities/product/formats';
import type { HomeProduct } from '@/entities/product/homeProducts';
import { useOwnHomePrice } from '@/entities/product/matchingOffers';
import { ProductSticker } from '@/entities/product/stickers';
import { color, font, unit2x } from '@/theme';

/**
 * Shows the price alone, or under the struck-out list price with the discount rate.
 */
function Prices({
  price,
  originalPrice,
  isUpTo,
}: Pick<HomeProduct, 'price' | 'originalPrice'> & { isUpTo: boolean }) {
  // A missing or zero list price leaves here too, which also keeps the division below from
  // dividing by zero.
  if (!originalPrice || originalPrice === price) return <Text style={styles.price}>{moneyWon(price)}</Text>;
  // The rate is rounded up and capped at 99, so a product that still costs something never reads
  // as 100% off. From 10,000 to 7,450 is 25.5%, shown as 26%; from 20,000 to 100 is 99.5%, which
  // would round to 100 and is held at 99. With `isUpTo` the first reads "~26%".
  const rate = Math.min(99, Math.ceil(((originalPrice - price) / originalPrice) * 100));
  return (
    <View>
      <Text style={styles.listPrice}>{moneyWon(originalPrice)}</Text>
      <Text style={styles.price}>
        <Text style={styles.rate}>{`${isUpTo ? '~' : ''}${rate}% `}</Text>
        {moneyWon(price)}
      </Text>
    </View>
  );
}

/** A product in one row. It takes no presses; wrap it in what does. */
export function ProductCard({ product }: { product: HomeProduct }) {
  // Once `standing` is 'gone' the matching discount sticker is dropped, even if the product is
  // still flagged for it.
  const { price, standing, isUpTo } = useOwnHomePrice(product);
  const { canBuy, unbuyableReason } = getUnbuyable({
    saleStatusType: product.saleState,
    soldout: product.soldOut,
  });
  // This is `false` for a product on sale, which React Native ignores in a style array.
  const faded = !canBuy && styles.faded;
  return (
    <View style={styles.row}>
      <CachedImage source={product.thumbnail} style={[styles.picture, faded]} />
      <ProductSticker
        isMatchingDiscount={product.isMatchingDiscount && standing !== 'gone'}
        iconPositionStyle={styles.sticker}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.name, faded]}>
          {product.name}
        </Text>
        {canBuy ? (
          <Prices price={price} originalPrice={product.originalPrice} isUpTo={isUpTo} />
        ) : (
          <Text style={styles.price}>{unbuyableReason}</Text>
        )}
      </View>
    </View>
  );
}

/**
 * Fading applies to the picture and the name but not to the reason, which has to stay readable.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  picture: { width: unit2x(88), height: unit2x(88), borderRadius: unit2x(5) },
  sticker: { top: unit2x(4), left: unit2x(4) },
  faded: { opacity: 0.25 },
  texts: { flex: 1, marginLeft: unit2x(14), justifyContent: 'center', rowGap: unit2x(6) },
  name: { ...font.baseR28, lineHeight: unit2x(20), color: color.defaultFontColor },
  listPrice: { ...font.baseR24, color: color.gray_400, textDecorationLine: 'line-through' },
  price: { ...font.baseB32, color: color.defaultFontColor },
  rate: { color: color.primary_pink },
});
