/*
 * Draws the small picture labels of a product, over its picture and below its price. Both
 * components choose by their flags and hand a picture, a translated name and a size to one shared
 * Label, which scales the size to the screen. The flags come from the caller; nothing is read from
 * a product here.
 */
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * In units of the design; Label passes both through unit2x, so callers must not scale them first.
 */
type Size = readonly [width: number, height: number];

const Label = ({
  source,
  label,
  size: [width, height],
}: {
  source: ImageSourcePropType;
  /**
   * Read out in place of the picture, whose words a screen reader can't see.
   */
  label: string;
  size: Size;
}) => (
  <Image
    role="img"
    source={source}
    aria-label={label}
    style={{ width: unit2x(width), height: unit2x(height) }}
  />
);

/**
 * iconPositionStyle is applied last and so overrides the default offset of 8 from the top and
 * left.
 */
interface ProductStickerProps {
  onlyQuorvel?: boolean;
  isMatchingDiscount?: boolean;
  /** Where the labels lie over the picture. */
  iconPositionStyle?: StyleProp<ViewStyle>;
}

/** The labels over a product's picture. */
export const ProductSticker = ({
  onlyQuorvel,
  isMatchingDiscount,
  iconPositionStyle,
}: ProductStickerProps) => (
  <View style={[styles.row, styles.over, iconPositionStyle]}>
    {isMatchingDiscount && (
      <Label source={images.matching_deal_icon} label={t('product/matchingDeal')} size={[62, 18]} />
    )}
    {onlyQuorvel && <Label source={images.label_only} label={t('product/onlyHere')} size={[40, 16]} />}
  </View>
);

interface ProductBottomStickerProps {
  isSoldOut?: boolean;
  hasGift?: boolean;
  freeDelivery?: boolean;
  /** Smaller labels, for the narrow cards of the Pick. */
  isRankHome?: boolean;
}

/**
 * Both sets need the same keys, as one lookup picks the set: a gift label is 38 by 18, or 35 by 16
 * on a narrow card.
 */
const sizes = {
  normal: { gift: [38, 18], freeDelivery: [47, 18] },
  small: { gift: [35, 16], freeDelivery: [44, 16] },
} as const;

/** The labels below a product's price. Of a sold-out product nothing else matters. */
export function ProductBottomSticker({
  isSoldOut,
  hasGift,
  freeDelivery,
  isRankHome = false,
}: ProductBottomStickerProps) {
  // This size holds on narrow cards too.
  if (isSoldOut) return <Label source={images.label_soldOut} label={t('product/soldOut')} size={[43, 16]} />;
  const size = sizes[isRankHome ? 'small' : 'normal'];
  return (
    <View style={styles.row}>
      {hasGift && <Label source={images.label_gift} label={t('product/gift')} size={size.gift} />}
      {freeDelivery && (
        <Label
          source={images.label_freeDelivery}
          label={t('product/freeDelivery')}
          size={size.freeDelivery}
        />
      )}
    </View>
  );
}

/**
 * `right: 0` limits the width of the row, without which it would have no edge to wrap at. The two
 * labels need 62 + 4 + 40 = 106 units to stand side by side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(4) },
  // On a narrow card the second stands below the first.
  over: {
    position: 'absolute',
    top: unit2x(8),
    left: unit2x(8),
    right: 0,
    flexWrap: 'wrap',
    rowGap: unit2x(2),
  },
});
