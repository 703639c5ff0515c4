/*
 * Draws a shop product with its rank, price, stickers and heart, in one of two sizes. The two
 * exported wrappers settle the size and build the press handler, so that the card itself knows
 * nothing of the ranking it stands in. A press goes through the debounce to `onPressItem`, with
 * the product and its rank, and from there to the detail screen and the click event. The heart has
 * a press of its own and leaves the card's alone.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { Separator } from '@/components/Layout';
import { useOwnProductPrice } from '@/entities/product/matchingOffers';
import { type Product } from '@/entities/product/product';
import { ProductBottomSticker, ProductSticker } from '@/entities/product/stickers';
import { useWish } from '@/entities/product/wishes';
import { memo } from '@/platform/memo';
import { cosmeticLikeParams } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceLongTime } from '@/store/utils/debounce';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { SelectedSubCate } from '../categories/useRankCategory';
import { GoodsPicture } from '../cosmetics/parts';
import { useOpenProduct } from './useOpenProduct';

interface ProductCardProps {
  product: Product;
  rankNumber: number;
  /**
   * The rank goes along because the click event reports it, and the product doesn't hold it.
   */
  onPressItem: (product: Product, rankNumber: number) => void;
  /** Narrower, as the strips of the Pick hold it. */
  isRankHome?: boolean;
  isShowLike?: boolean;
  priority?: 'low' | 'normal';
}

const openWishes = () => navigation.push('ZZimProducts');

/**
 * `useWish` hands over its `toast` function, and the callback fills it with the text and a press
 * that opens the wishes. That press has its own debounce, apart from the card's.
 */
function WishHeart({ product }: { product: Product }) {
  const showWishes = useDebouncedPress(openWishes, debounceLongTime());
  const [isWished, handleClickProductLike] = useWish(product, (toast) =>
    toast(cosmeticLikeParams({ title: t('addToMyShoppingZzim'), onPress: showWishes })),
  );
  return (
    <ToggleMark
      label={t('rank/wish')}
      isOn={isWished}
      on={images.ic_24_zzim_on}
      off={images.ic_24_zzim}
      size={18}
      owner={product.productId}
      hitSlop={getHitslop(10, 10, 10, 10)}
      onPress={handleClickProductLike}
    />
  );
}

/** A shop product in its ranking. */
const ProductRankCard = memo(function ProductRankCard({
  product,
  rankNumber,
  onPressItem,
  isRankHome = false,
  isShowLike = true,
  priority = 'normal',
}: ProductCardProps) {
  // Without the debounce a quick second press would push the detail screen and log the click
  // again.
  const press = useDebouncedPress(() => onPressItem(product, rankNumber), debounceLongTime());
  // Both style sheets must keep the same keys (card, picture, rankRow, line, name), as the card
  // below reads them from whichever is chosen.
  const size = isRankHome ? home : shop;
  const { isMatchingDiscount } = product;
  // `standing` matters for matching discounts: 'gone' takes their sticker away, and 'open' puts
  // "~" before the rate. A rate of 15 then reads "~15%", and otherwise "15%". A rate of 0 draws no
  // text, and the price stands alone.
  const { price, rate, standing } = useOwnProductPrice(product);
  return (
    <Pressable role="link" onPress={press} style={size.card}>
      <View>
        <GoodsPicture isFilled uri={product.thumbnail?.uri ?? ''} priority={priority} style={size.picture} />
        <ProductSticker
          onlyQuorvel={product.isOnlyQuorvel}
          isMatchingDiscount={isMatchingDiscount && standing !== 'gone'}
        />
      </View>
      <View style={size.rankRow}>
        <Text style={styles.rank}>{rankNumber}</Text>
        {isShowLike && <WishHeart product={product} />}
      </View>
      <Separator thickness={StyleSheet.hairlineWidth} color={color.gray_150} customStyle={size.line} />
      <Text numberOfLines={1} style={styles.brand}>
        {product.brandName}
      </Text>
      <Text numberOfLines={2} style={[styles.name, size.name]}>
        {product.name}
      </Text>
      <View style={styles.prices}>
        {rate !== 0 && (
          <Text
            style={styles.rate}
          >{`${isMatchingDiscount && standing === 'open' ? '~' : ''}${toCommaNumber(rate)}%`}</Text>
        )}
        <Text style={styles.price}>{toCommaNumber(price)}</Text>
      </View>
      <ProductBottomSticker
        isSoldOut={product.isSoldOut}
        hasGift={product.hasGift}
        freeDelivery={product.isFreeDelivery}
        isRankHome={isRankHome}
      />
    </Pressable>
  );
});

/**
 * Callers can't pass the handler or the size, since the wrappers below decide both.
 */
type PlacedProductProps = Omit<ProductCardProps, 'onPressItem' | 'isRankHome'> & {
  selectedSubCate: SelectedSubCate;
};

/**
 * `selectedSubCate` is taken out for the handler and isn't passed to the card. The handler stays
 * the same function while the categories do, so it gives the memoized card no reason to draw
 * again.
 */
export function ShoppingRankItem({ selectedSubCate, ...card }: PlacedProductProps) {
  const goToProductDetail = useOpenProduct('shopping', selectedSubCate);
  return <ProductRankCard {...card} onPressItem={goToProductDetail} />;
}

/**
 * The same card in its narrow size. Its presses are logged as 'rankHome', which keeps them apart
 * from those of the shop's own ranking.
 */
export function ProductRankHomeCard({ selectedSubCate, ...card }: PlacedProductProps) {
  const goToProductDetail = useOpenProduct('rankHome', selectedSubCate);
  return <ProductRankCard {...card} isRankHome onPressItem={goToProductDetail} />;
}

/**
 * Shared by both sizes, which add their own margin. `as const` keeps 'row' and the others as
 * literal types; as plain strings they wouldn't fit a style.
 */
const rankRow = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;

/**
 * The name has room for two lines, 40 = 2 × 20, so that cards side by side stay level when one
 * name is short. Its line height replaces the 18 of `styles.name`, because `size.name` comes later
 * in the style array.
 */
const shop = StyleSheet.create({
  card: { width: unit2x(158), paddingBottom: unit2x(20) },
  picture: { width: unit2x(158), height: unit2x(158), borderRadius: unit2x(5) },
  rankRow: { ...rankRow, marginTop: unit2x(10) },
  line: { marginTop: unit2x(4), marginBottom: unit2x(8) },
  name: { height: unit2x(40), marginBottom: unit2x(4), lineHeight: unit2x(20) },
});

/**
 * Here the name takes the height of its text, and the line height of 18 from `styles.name` stays.
 */
const home = StyleSheet.create({
  card: { width: unit2x(140), marginBottom: unit2x(40) },
  picture: { width: unit2x(140), height: unit2x(168), borderRadius: unit2x(4) },
  rankRow: { ...rankRow, marginTop: unit2x(7) },
  line: { marginTop: unit2x(6), marginBottom: unit2x(8) },
  name: { marginBottom: unit2x(10) },
});

const styles = StyleSheet.create({
  rank: { ...font.baseB32, color: color.black3 },
  brand: { ...font.baseB26, color: color.black3 },
  name: { ...font.baseR26, marginTop: unit2x(4), lineHeight: unit2x(18), color: color.gray_800 },
  prices: { flexDirection: 'row', columnGap: unit2x(4), marginBottom: unit2x(6) },
  rate: { ...font.baseB30, color: color.primary_pink },
  price: { ...font.baseB30, color: color.black3 },
});
