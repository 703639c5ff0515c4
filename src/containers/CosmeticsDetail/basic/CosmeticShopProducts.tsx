/*
 * Loads the shop products for the given ids and shows them as a row of cards that scrolls
 * sideways. A skeleton of the same height holds the place during the load, and the section
 * disappears if nothing is on sale. Each card works out its own price, and a tap goes through one
 * debounced handler shared by the row.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Band } from '@/components/Layout';
import { ScaleRect, Skeleton } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import { moneyWon } from '@/entities/product/formats';
import type { HomeProduct } from '@/entities/product/homeProducts';
import { useOwnHomePrice } from '@/entities/product/matchingOffers';
import { getDiscountRate } from '@/entities/product/price';
import { ProductSticker } from '@/entities/product/stickers';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { debounceShortTime } from '@/store/utils/debounce';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import { fadeIn } from '../header/fadeIn';
import { fetchOnSale, openShopProduct, saleTitle } from '../model/products';

/**
 * The caller cuts productIds to length and decides on the button, so nothing here tells whether
 * more products exist. The log object is passed on untouched when a product is opened.
 */
interface ShopProductsProps {
  productIds: readonly number[];
  showMoreButton: boolean;
  onClickMoreButton: () => void;
  log: object;
}

/** Where the cosmetic is on sale. Without any product it takes no room. */
export function CosmeticShopProducts({
  productIds,
  showMoreButton,
  onClickMoreButton,
  log,
}: ShopProductsProps) {
  // An empty list of ids makes the second argument false, as there is nothing to ask for.
  const { data: products, isLoading } = useLoad(() => fetchOnSale(productIds), productIds.length > 0);
  // One debounced handler serves all the cards, so quick taps on two neighbours are held back
  // together, not card by card.
  const open = useDebouncedPress(
    (product: HomeProduct) => openShopProduct(product, log),
    debounceShortTime(),
  );
  // Once loading is over, a missing result and an empty one are treated alike. The band belongs to
  // the section, so it has to go as well, or a stray divider would remain.
  if (!isLoading && !products?.length) return null;
  return (
    <>
      <Band />
      {products ? (
        <Animated.View style={[styles.block, fadeIn]}>
          <Text role="heading" style={styles.title}>
            {saleTitle(products)}
          </Text>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
            {products.map((product) => (
              <CosmeticProductHorizontalItem
                key={product.id}
                product={product}
                onClickProductItem={() => open(product)}
              />
            ))}
            {showMoreButton && (
              <Pressable role="button" onPress={onClickMoreButton} style={[styles.more, layout.center]}>
                <Text style={[font.baseM26, c.gray_700]}>{t('readMore')}</Text>
              </Pressable>
            )}
          </ScrollView>
        </Animated.View>
      ) : (
        <CosmeticsProductsLoader />
      )}
    </>
  );
}

/**
 * The height must stay equal to that of styles.block, 148, so that what follows doesn't move when
 * the products replace the skeleton. The second block starts at 300, which is 15 + 270 + 15, and
 * runs on to 570, so it hints at a row that goes on past the edge.
 */
const CosmeticsProductsLoader = () => (
  <Skeleton height={unit2x(148)} backgroundColor="#f3f3f3" foregroundColor="#dbdbdb" speed={1}>
    <ScaleRect x={15} y={20} width={270} height={108} rx={5} />
    <ScaleRect x={300} y={20} width={270} height={108} rx={5} />
  </Skeleton>
);

/**
 * A component of its own because the price comes from a hook, and hooks can't be called inside a
 * map whose length may change.
 */
function CosmeticProductHorizontalItem({
  product,
  onClickProductItem,
}: {
  product: HomeProduct;
  onClickProductItem: () => void;
}) {
  const { name, originalPrice, thumbnail, isMatchingDiscount, soldOut } = product;
  // The price can differ from originalPrice, and the rate is shown only if it is lower. With a
  // rate of 25 the text is '25% ', or '~25% ' when isUpTo is set. The sticker loses its matching
  // discount as soon as standing is 'gone', whatever the product itself says. A product that is
  // sold out shows neither rate nor price.
  const { price, standing, isUpTo } = useOwnHomePrice(product);
  // This is false for a product in stock, which a style array skips. The picture and the name
  // fade, but the words that say it is sold out keep their full strength.
  const faded = soldOut && styles.faded;
  return (
    <Pressable role="link" onPress={onClickProductItem} style={styles.card}>
      <CachedImage source={thumbnail} style={[styles.thumbnail, faded]} />
      <ProductSticker
        isMatchingDiscount={isMatchingDiscount && standing !== 'gone'}
        iconPositionStyle={styles.sticker}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.name, faded]}>
          {name}
        </Text>
        <Text style={[font.baseB28, c.gray_850]}>
          {!soldOut && originalPrice > price && (
            <Text
              style={c.primary_pink}
            >{`${isUpTo ? '~' : ''}${getDiscountRate(originalPrice, price)}% `}</Text>
          )}
          {soldOut ? t('soldOut') : moneyWon(price)}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The block's height is fixed, so its parts have to fit: 18 of padding, 20 for the title, 10 of
 * gap and 82 for a card make 130, which leaves 18 below the cards, as much as above the title.
 */
const styles = StyleSheet.create({
  block: { height: unit2x(148), paddingTop: unit2x(18), gap: unit2x(10) },
  title: { ...font.baseB30, ...line2x(20), color: color.gray_850, marginLeft: unit2x(15) },
  row: { alignItems: 'flex-start', gap: unit2x(10), paddingHorizontal: unit2x(15) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: unit2x(276),
    height: unit2x(82),
    overflow: 'hidden',
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  thumbnail: { width: unit2x(82), height: unit2x(82) },
  faded: { opacity: 0.25 },
  sticker: { position: 'absolute', top: unit2x(4), left: unit2x(4) },
  texts: { flex: 1, gap: unit2x(4), paddingHorizontal: unit2x(12) },
  name: { ...font.baseR26, ...line2x(18), color: color.gray_850 },
  more: {
    width: unit2x(80),
    height: unit2x(80),
    borderRadius: unit2x(40),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
});
