/*
 * Builds the product cards in four widths from one factory. `createCard` turns a set of measures
 * into styles and a memoized component, and each size is made once when the module loads. On
 * rendering, the price, the rate and the standing of the offer come from `useOwnProductPrice`, and
 * these decide on the stickers and on how the rate is written. The heart keeps its own state
 * through `useWish`.
 */
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ToggleMark } from '@/components/Animation/ToggleMark';
import { CachedImage, type RemoteImage } from '@/components/Pictures';
import { memo } from '@/platform/memo';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceLongTime, debounceShortTime } from '@/store/utils/debounce';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { useOwnProductPrice } from './matchingOffers';
import type { Product } from './product';
import { ProductBottomSticker, ProductSticker } from './stickers';
import { useWish } from './wishes';

export interface ProductCardProps {
  product: Product;
  onPressItem: (product: Product) => void;
  isShowLike?: boolean;
  /** The labels under the price. */
  isShowSticker?: boolean;
  /** Shows the rate as the most that can be had, even when it is 0. */
  isUpToRate?: boolean;
  /** Something else lies over the picture's top left, where the stickers would be. */
  isCornerTaken?: boolean;
  /** How soon the picture loads. */
  priority?: RemoteImage['priority'];
  /**
   * Applied after the card's own style, so it can change the card's width; the picture keeps its
   * side all the same.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * A component of its own, so that `useWish` runs only for cards that show the heart.
 */
function WishHeart({ product, inset }: { product: Product; inset: number }) {
  const [isWished, toggle] = useWish(product);
  return (
    <ToggleMark
      label={t('product/wish')}
      isOn={isWished}
      on={images.ic_24_zzim_on}
      off={images.ic_24_zzim_dark}
      size={20}
      owner={product.productId}
      onPress={toggle}
      style={[styles.heart, { right: inset, bottom: inset }]}
    />
  );
}

/** In points of the design. */
interface Look {
  width: number;
  heartInset: number;
  textTop: number;
  lineGap: number;
  brand: TextStyle;
  name: TextStyle;
  price: TextStyle;
  /**
   * The wait handed to `useDebouncedPress` for presses on the card.
   */
  wait: number;
}

/**
 * Has to be called outside rendering: every call makes a new component type, and React would mount
 * the card afresh each time.
 */
function createCard(look: Look) {
  // Scaled once and used for both sides of the square picture.
  const side = unit2x(look.width);
  const own = StyleSheet.create({
    card: { width: side },
    picture: { width: side, height: side, borderRadius: unit2x(5), overflow: 'hidden' },
    texts: { marginTop: unit2x(look.textTop), marginBottom: unit2x(4), rowGap: unit2x(look.lineGap) },
    brand: { ...look.brand, color: color.defaultFontColor },
    name: { ...look.name, color: color.gray_800 },
    rate: { ...look.price, flexShrink: 0, color: color.primary_pink },
    price: { ...look.price, flexShrink: 0, color: color.defaultFontColor },
  });

  return memo(function ProductCard({
    product,
    onPressItem,
    isShowLike = true,
    isShowSticker = true,
    isUpToRate = false,
    isCornerTaken = false,
    priority = 'normal',
    customContainerStyle,
  }: ProductCardProps) {
    const press = useDebouncedPress(() => onPressItem(product), look.wait);
    const { thumbnail, isMatchingDiscount } = product;
    // A standing of 'gone' takes away the sticker of a matching discount; with any other standing
    // it stays.
    const { price, rate, standing } = useOwnProductPrice(product);
    // An open offer writes its rate as an upper limit if the product has a matching discount or
    // `isUpToRate` is set: 30 becomes "~30%", otherwise "30%". A rate of 0 is left out, except
    // that `isUpToRate` with an open offer shows "~0%".
    const isOpen = standing === 'open';
    return (
      <Pressable role="link" onPress={press} style={[own.card, customContainerStyle]}>
        <View style={own.picture}>
          <CachedImage source={thumbnail && { ...thumbnail, priority }} style={StyleSheet.absoluteFill} />
          <View style={styles.veil} />
          {!isCornerTaken && (
            <ProductSticker
              onlyQuorvel={product.isOnlyQuorvel}
              isMatchingDiscount={isMatchingDiscount && standing !== 'gone'}
            />
          )}
          {isShowLike && <WishHeart product={product} inset={unit2x(look.heartInset)} />}
        </View>
        <View style={own.texts}>
          <Text numberOfLines={1} style={own.brand}>
            {product.brandName}
          </Text>
          <Text numberOfLines={1} style={own.name}>
            {product.name}
          </Text>
          <View style={styles.prices}>
            {(rate !== 0 || (isUpToRate && isOpen)) && (
              <Text
                style={own.rate}
              >{`${isOpen && (isMatchingDiscount || isUpToRate) ? '~' : ''}${toCommaNumber(rate)}%`}</Text>
            )}
            <Text style={own.price}>{toCommaNumber(price)}</Text>
          </View>
        </View>
        {isShowSticker && (
          <ProductBottomSticker
            isSoldOut={product.isSoldOut}
            hasGift={product.hasGift}
            freeDelivery={product.isFreeDelivery}
          />
        )}
      </Pressable>
    );
  });
}

/**
 * The plain numbers are design points that `createCard` scales. Text styles are copied as they
 * are, so a line height inside one has to be scaled here already.
 */
const small = {
  heartInset: 4,
  textTop: 8,
  lineGap: 2,
  brand: font.baseB24,
  name: font.baseM24,
  price: { ...font.baseB28, lineHeight: unit2x(16) },
  wait: debounceLongTime(),
};
const large = {
  heartInset: 8,
  textTop: 8,
  lineGap: 4,
  brand: font.baseB26,
  name: font.baseR26,
  price: { ...font.baseB32, lineHeight: unit2x(18) },
  wait: debounceLongTime(),
};

export const ProductCardW100 = createCard({ ...small, width: 100 });
export const ProductCardW104 = createCard({ ...small, width: 104 });
export const ProductCardW128 = createCard({ ...large, width: 128 });
/**
 * The values after the spread replace those of `large`: the heart sits closer to the corner, the
 * texts start lower, and presses use the short wait.
 */
export const ProductCardW156 = createCard({
  ...large,
  width: 156,
  heartInset: 7,
  textTop: 10,
  name: { ...font.baseR26, letterSpacing: unit2x(-0.2) },
  wait: debounceShortTime(),
});

/**
 * The veil is drawn after the picture and before the sticker and the heart, so it tints the
 * picture alone. Its last two hex digits are the opacity: 7 of 255, nearly 3%. The heart's right
 * and bottom come from its inset.
 */
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '#11111107' },
  heart: {
    position: 'absolute',
    width: unit2x(30),
    height: unit2x(30),
    borderRadius: unit2x(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  prices: { flexDirection: 'row', columnGap: unit2x(4) },
});
