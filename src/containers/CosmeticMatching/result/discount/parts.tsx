import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import { Veil } from '@/entities/cosmetic/cardParts';
import { moneyWon } from '@/entities/product/formats';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { applyDiscount, getDiscountRate } from '@/entities/product/price';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';
import { Button, look } from '../../parts';
import type { DealActions } from './useDealActions';

export const DealPicture = ({
  item,
  size,
  onPress,
}: {
  item: MatchingEventItem;
  size: number;
  onPress: () => void;
}) => (
  <Pressable role="link" aria-label={item.name} onPress={onPress} style={styles.picture}>
    <CachedImage source={item.thumbnail} style={{ width: unit2x(size), height: unit2x(size) }} />
    <Veil />
  </Pressable>
);

/** Every product of the event has both. */
export const Stickers = () => (
  <View style={[look.row, styles.stickers]}>
    <Text style={styles.sticker}>{t('freeDelivery')}</Text>
    <Text style={styles.sticker}>
      <Text style={styles.mark}>{'N '}</Text>
      {t('commerce/cheapestPrice')}
    </Text>
  </View>
);

/** `rate`: the coupon's, which comes on top of the product's own discount; 0 without one. */
export function Prices({ item, rate }: { item: MatchingEventItem; rate: number }) {
  const finalPrice = applyDiscount(item.actualPrice, rate);
  const finalDiscountRate = getDiscountRate(item.originalPrice, finalPrice);
  return (
    <View style={styles.prices}>
      {finalDiscountRate > 0 && (
        <View style={look.ends}>
          <Text style={[look.text, c.gray_400]}>{t('commerce/originPrice')}</Text>
          <Text style={[look.text, styles.struck]}>{moneyWon(item.originalPrice)}</Text>
        </View>
      )}
      <View style={look.ends}>
        <Text style={[look.text, font.baseB28]}>
          {t(rate > 0 ? 'commerce/couponPrice/matchingDiscount' : 'commerce/sellingPrice')}
        </Text>
        <Text style={[font.baseB36, c.black3]}>
          {finalDiscountRate > 0 && <Text style={c.primary_pink}>{`${finalDiscountRate}% `}</Text>}
          {moneyWon(finalPrice)}
        </Text>
      </View>
    </View>
  );
}

export const BuyButtons = ({ cartTitle, actions }: { cartTitle: string; actions: DealActions }) => (
  <View style={styles.buttons}>
    <Button title={cartTitle} fill={color.black3} onPress={actions.onPressAddCart} style={layout.flex} />
    <Button
      title={t('matching/result/event/modal/pay')}
      fill={color.primary_pink}
      onPress={actions.onPressPurchase}
      style={layout.flex}
    />
    {actions.isBusy && <LoadingWindow size="small" />}
  </View>
);

const styles = StyleSheet.create({
  picture: { borderRadius: unit2x(8), overflow: 'hidden' },
  stickers: { columnGap: unit2x(4) },
  sticker: {
    ...font.baseM22,
    lineHeight: unit2x(18),
    paddingHorizontal: unit2x(5),
    borderRadius: unit2x(3),
    color: color.gray_700,
    backgroundColor: color.gray_50,
  },
  mark: { fontFamily: font.baseB24.fontFamily, color: '#12a150' },
  prices: { alignSelf: 'stretch', rowGap: unit2x(6) },
  struck: { color: color.gray_400, textDecorationLine: 'line-through' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', columnGap: unit2x(8) },
});
