/*
 * Draws a product's price in two forms. Price uses the discount that is already worked out in the
 * product's data, while PriceZone takes the original price and applies the rate of a matching
 * coupon to it. Both share the same styles, so the two forms look alike on the page.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { moneyWon } from '@/entities/product/formats';
import {
  getMatchingDiscountContextData,
  type MatchingEventContext,
} from '@/entities/product/matchingDiscount';
import { applyDiscount } from '@/entities/product/price';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ProductDetailData } from './detail';

/**
 * At a discount rate of 0 both the struck price and the percentage disappear, and the actual price
 * stands alone.
 */
export const Price = ({ originalPrice, actualPrice, discountRate }: ProductDetailData) => (
  <View>
    {discountRate > 0 && <Text style={styles.struck}>{moneyWon(originalPrice)}</Text>}
    <Text style={styles.price}>
      {discountRate > 0 && <Text style={styles.rate}>{`${discountRate}% `}</Text>}
      {moneyWon(actualPrice)}
    </Text>
  </View>
);

/** The price with the matching coupon that the person holds, or else with the best that there is. */
export function PriceZone({
  originalPrice,
  matchingContext,
}: {
  /**
   * The amount that the coupon's rate is applied to. It is shown struck through even when the rate
   * turns out to be 0.
   */
  originalPrice: number;
  matchingContext?: MatchingEventContext;
}) {
  // One reading of the context supplies the rate for the calculation, the percentage for display
  // and the coupon's text, so these three belong to the same coupon. An empty text hides the
  // notice.
  const { rate, discountPercent, notiText } = getMatchingDiscountContextData(matchingContext);
  return (
    <View>
      <View style={layout.flexRow}>
        <Text style={styles.struck}>{moneyWon(originalPrice)}</Text>
        <Image
          role="img"
          source={images.matching_deal_icon}
          aria-label={t('product/matchingDeal')}
          style={styles.badge}
        />
      </View>
      <Text style={styles.price}>
        {rate > 0 && <Text style={styles.rate}>{discountPercent}</Text>}
        {`${moneyWon(applyDiscount(originalPrice, rate))} `}
        {notiText !== '' && <Text style={styles.notice}>{`'${notiText}' ${t('price/applied/coupon')}`}</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  struck: { ...font.baseR28, lineHeight: unit2x(20), color: color.gray1, textDecorationLine: 'line-through' },
  badge: { width: unit2x(62), height: unit2x(18), marginLeft: unit2x(6) },
  price: { ...font.baseB44, lineHeight: unit2x(30), color: color.defaultFontColor },
  rate: { color: color.primary_pink },
  notice: { ...font.baseM24, color: color.primary_skyblue },
});
