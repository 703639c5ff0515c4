/*
 * Draws one row with a picture at the left and a column of texts at the right. The name and the
 * option with its count are there in every case; brand, state, price and the label at the bottom
 * appear only when they are given. The picture becomes a link when there is a handler for it.
 * Everything comes in through props, and the row keeps no state.
 */
import { Image, Pressable, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { bg, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { moneyWon } from '../product/formats';

interface OrderShippingProductItemProps {
  thumbnail?: { uri: string };
  productName: string;
  optionName: string;
  orderCount: number;
  /**
   * False when the product is sold without options; `optionName` is then ignored.
   */
  optionUsed: boolean;
  brandName?: string | null;
  /**
   * Left out or null hides the line. The check is against null and not for truth, so a price of 0
   * is still shown.
   */
  price?: number | null;
  productNameLines?: number;
  optionNameLines?: number;
  /** Above the name. */
  orderStatus?: string | null;
  bottomOrderStatusTypeLabel?: string | null;
  bottomTypeLabelStyle?: StyleProp<TextStyle>;
  /**
   * Counts only together with `bottomOrderStatusTypeLabel`, since the dot is drawn inside that
   * label's box.
   */
  showOrderStatusDot?: boolean;
  onClickThumbnail?: () => void;
  isSmall?: boolean;
}

/** An ordered option, as every order and claim shows it. */
export function OrderShippingProductItem({
  thumbnail,
  productName,
  optionName,
  orderCount,
  optionUsed,
  brandName,
  price = null,
  productNameLines = 1,
  optionNameLines = 1,
  orderStatus,
  bottomOrderStatusTypeLabel,
  bottomTypeLabelStyle,
  showOrderStatusDot = false,
  onClickThumbnail,
  isSmall = false,
}: OrderShippingProductItemProps) {
  // Made once, as it is used both inside the link and alone. `small` comes after `picture` and so
  // overrides its size and bottom margin; the grey ground fills the place when there is no
  // thumbnail.
  const picture = (
    <CachedImage
      source={thumbnail}
      style={[styles.picture, isSmall && styles.small, !thumbnail && bg.gray_10]}
    />
  );
  // With the option "Red" and a count of 2 this gives "Red 2"; without options, a fixed text takes
  // the place of the name. The unit `t('ea')` is added to either where it is rendered.
  const option = optionUsed
    ? `${optionName} ${toCommaNumber(orderCount)}`
    : `${t('product/option/nothing')} ${orderCount}`;
  // The `!!` before the texts below turns an empty string into false, because React Native takes
  // no bare string directly inside a `View`.
  return (
    <View style={styles.row}>
      {onClickThumbnail ? (
        <Pressable role="link" aria-label={productName} onPress={onClickThumbnail}>
          {picture}
        </Pressable>
      ) : (
        picture
      )}
      <View style={layout.flex}>
        {!!brandName && (
          <Text numberOfLines={1} style={styles.bold}>
            {brandName}
          </Text>
        )}
        {!!orderStatus && <Text style={styles.state}>{orderStatus}</Text>}
        <Text numberOfLines={productNameLines} style={styles.name}>
          {productName}
        </Text>
        <Text numberOfLines={optionNameLines} style={styles.option}>
          {option + t('ea')}
        </Text>
        {price !== null && (
          <Text numberOfLines={1} style={styles.bold}>
            {moneyWon(price)}
          </Text>
        )}
        {!!bottomOrderStatusTypeLabel && (
          <View style={styles.label}>
            <Text style={[styles.state, bottomTypeLabelStyle]}>{bottomOrderStatusTypeLabel}</Text>
            {showOrderStatusDot && <Image source={images.icon_red_dot} style={styles.dot} />}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Shared by the text styles below, which name it after the spread font so that it wins over a line
 * height the font may bring.
 */
const lineHeight = unit2x(20);

/**
 * `label` is only as wide as its text thanks to `alignSelf`. The dot is placed against that box,
 * and its negative `right` puts it just outside the end of the text instead of at the edge of the
 * column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', columnGap: unit2x(16) },
  picture: {
    ...layout.thumbBorder,
    width: unit2x(72),
    height: unit2x(72),
    marginBottom: unit2x(8),
    borderRadius: unit2x(5),
  },
  small: { width: unit2x(56), height: unit2x(56), marginBottom: 0 },
  bold: { ...font.baseB28, lineHeight, color: color.gray_800 },
  state: { ...font.baseB26, lineHeight, color: color.primary_pink },
  name: { ...font.baseR28, lineHeight, color: color.gray_800 },
  option: { ...font.baseR26, lineHeight, color: color.gray_400 },
  label: { alignSelf: 'flex-start', marginTop: unit2x(4) },
  dot: { position: 'absolute', top: 0, right: unit2x(-7), width: unit2x(5), height: unit2x(5) },
});
