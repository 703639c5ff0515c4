/*
 * Lays out one coupon as a row: the extra part, the texts, then the right part. Texts without a
 * value are left out. Whether the coupon is a matching one decides three things together: the
 * badge, the square lower corners of the card, and the link row that joins on below.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { moneyWon } from '../product/formats';
import { openProduct } from '../product/openProduct';
import { isMatchingCoupon, type CouponInfo } from './coupon';

interface CouponItemProps {
  coupon: Pick<
    CouponInfo,
    | 'fixedAmt'
    | 'discountValue'
    | 'couponName'
    | 'minSalePrice'
    | 'maxDiscountAmt'
    | 'useEndYmdt'
    | 'matchingProductId'
  >;
  /** At the left. */
  extraComponent?: ReactNode;
  /**
   * Placed as it is, with no margin or wrapper, unlike extraComponent.
   */
  rightComponent?: ReactNode;
  /**
   * Comes last in the card's styles, so it wins over the frame and also over the squared corners.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the line with the least price. */
  couponPriceTextStyle?: StyleProp<TextStyle>;
  couponValueTextStyle?: StyleProp<TextStyle>;
  couponNameTextStyle?: StyleProp<TextStyle>;
  /**
   * Of the lines with the greatest discount and the end date; the line with the least price
   * doesn't take it.
   */
  bottomInfoTextStyle?: StyleProp<TextStyle>;
}

/** A coupon's card. Only the way to a matching coupon's product takes presses. */
export function CouponItem({
  coupon,
  extraComponent,
  rightComponent,
  containerStyle,
  couponPriceTextStyle,
  couponValueTextStyle,
  couponNameTextStyle,
  bottomInfoTextStyle,
}: CouponItemProps) {
  // The default only satisfies the type of openProduct. The link is drawn for an id of nine
  // characters alone, so an empty one never gets there.
  const { fixedAmt, discountValue, maxDiscountAmt, useEndYmdt, matchingProductId = '' } = coupon;
  const isMatching = isMatchingCoupon(coupon);
  const showProduct = useDebouncedPress(() => openProduct({ productId: matchingProductId }));
  const info = [styles.info, bottomInfoTextStyle];

  // The conditions are comparisons because React Native fails on a bare number or string outside a
  // Text, and a plain 0 or empty string before && would be drawn as one. A discountValue of 10
  // reads "10%", or goes through moneyWon when fixedAmt is set. The greatest discount is shown for
  // percentages only, where null means that there is none to tell.
  return (
    <View>
      <View style={[styles.card, isMatching && styles.continued, containerStyle]}>
        {extraComponent ? <View style={styles.extra}>{extraComponent}</View> : null}
        <View style={layout.flex}>
          <View style={layout.flexRow}>
            {discountValue > 0 && (
              <Text style={[styles.value, couponValueTextStyle]}>
                {fixedAmt ? moneyWon(discountValue) : `${toCommaNumber(discountValue)}%`}
              </Text>
            )}
            {isMatching && (
              <CachedImage
                role="img"
                source={images.matching_deal_icon}
                aria-label={t('product/matchingDeal')}
                style={styles.badge}
              />
            )}
          </View>
          <Text numberOfLines={2} style={[styles.name, couponNameTextStyle]}>
            {coupon.couponName}
          </Text>
          {coupon.minSalePrice > 0 && (
            <Text style={[styles.info, couponPriceTextStyle]}>
              {t('coupon/minSalePrice', toCommaNumber(coupon.minSalePrice))}
            </Text>
          )}
          {!fixedAmt && maxDiscountAmt !== null && (
            <Text style={info}>{t('coupon/maxDiscount', toCommaNumber(maxDiscountAmt))}</Text>
          )}
          {useEndYmdt !== '' && <Text style={info}>{t('coupon/endDate', useEndYmdt)}</Text>}
        </View>
        {rightComponent}
      </View>
      {isMatching && (
        <Pressable role="link" onPress={showProduct} style={styles.more}>
          <Text style={styles.moreText}>{t('matchingItem/showMore')}</Text>
          <CachedImage source={images.ic_12_next} style={styles.arrow} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * Shared by the card and the link row, so that together they look like one rounded box.
 */
const RADIUS = unit2x(8);
/**
 * Both the card and the link row spread this, which keeps their borders and backgrounds alike.
 * Without "as const" the direction and alignment would widen to string and no longer fit the style
 * types.
 */
const frame = {
  flexDirection: 'row',
  alignItems: 'center',
  borderWidth: 1,
  borderColor: color.gray_100,
  backgroundColor: color.white,
} as const;

/**
 * The link row has no upper border, since the card's lower one already divides the two; with both,
 * the line would be double. The continued style squares the corners where they meet.
 */
const styles = StyleSheet.create({
  card: { ...frame, padding: unit2x(18), borderRadius: RADIUS },
  continued: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  extra: { marginRight: unit2x(12) },
  value: { ...font.baseB40, lineHeight: unit2x(24), color: color.primary_pink },
  badge: { width: unit2x(62), height: unit2x(18), marginLeft: unit2x(5) },
  name: {
    ...font.baseB28,
    lineHeight: unit2x(20),
    marginTop: unit2x(10),
    marginBottom: unit2x(4),
    color: color.defaultFontColor,
  },
  info: { ...font.baseR24, lineHeight: unit2x(18), color: color.gray_400 },
  more: {
    ...frame,
    justifyContent: 'center',
    height: unit2x(42),
    borderTopWidth: 0,
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  moreText: { ...font.baseM26, color: color.gray_800 },
  arrow: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(2) },
});
