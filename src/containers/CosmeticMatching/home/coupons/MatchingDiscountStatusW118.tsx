/*
 * Draws one coupon product as a card with two separate presses: the upper part opens the product,
 * the button below starts the matching. The price and its discount come from useOwnItemPrice. The
 * look of the button, and whether it can be pressed at all, follow from the status of the item
 * through one table.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import { Names, Veil } from '@/entities/cosmetic/cardParts';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { useOwnItemPrice } from '@/entities/product/matchingOffers';
import { openProduct } from '@/entities/product/openProduct';
import { ProductSticker } from '@/entities/product/stickers';
import { useItemMatching } from '@/entities/product/useItemMatching';
import { memo } from '@/platform/memo';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { c, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Icon, look } from '../../parts';

/**
 * Also fills the arrow in the header of the coupon section.
 */
export const DEAL_BLUE = '#56B0F8';

/**
 * The fill is more than a colour: StatusButton disables a button that has none. So `issued` and
 * `soldOut` take no press, and a new status needs a fill here if it is to take one.
 */
const buttons = {
  onGoing: { label: 'matchingDiscount/issue', fill: DEAL_BLUE },
  unqualified: { label: 'matchingDiscount/issue', fill: color.black6 },
  issued: { label: 'matchingDiscount/issue/done', fill: undefined },
  soldOut: { label: 'matchingDiscount/firstComeFirstGet', fill: undefined },
};

/** A product at its best price for this person, and the way to its coupon. */
export const MatchingDiscountStatusW118 = memo(function MatchingDiscountStatusW118({
  item,
}: {
  item: MatchingEventItem;
}) {
  // `standing` decides how the rate reads: 'open' puts it into the range text, otherwise a rate of
  // 20 reads '20%'. A rate of 0 leaves the price alone. 'gone' turns the discount off in the
  // sticker.
  const { price, rate, standing } = useOwnItemPrice(item);
  return (
    <View style={styles.card}>
      <Pressable role="link" onPress={useDebouncedPress(() => openProduct(item))} style={layout.flex}>
        <View>
          <CachedImage source={item.thumbnail} style={styles.picture} />
          <Veil />
          <ProductSticker isMatchingDiscount={standing !== 'gone'} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.price}>
            {rate > 0 && (
              <Text style={c.primary_pink}>
                {`${standing === 'open' ? t('matchingDiscount/eventItem/range', rate) : `${rate}%`} `}
              </Text>
            )}
            {toCommaNumber(price)}
          </Text>
          <Names brandName={item.brandName} name={item.name} lines={1} />
        </View>
      </Pressable>
      <StatusButton item={item} />
    </View>
  );
});

/**
 * A component of its own, so a change of isBusy renders the button again and not the whole card.
 */
function StatusButton({ item }: { item: MatchingEventItem }) {
  // For `issued` there is no fill: the ground turns gray_50, the text gray_400, and a check mark
  // stands before the label.
  const { label, fill } = buttons[item.status];
  const [isBusy, match] = useItemMatching(item, { eventItem: item });
  return (
    <Pressable
      role="button"
      disabled={!fill}
      onPress={useDebouncedPress(() => void match())}
      style={[look.row, styles.button, { backgroundColor: fill ?? color.gray_50 }]}
    >
      {item.status === 'issued' && <Icon source={images.check} size={16} />}
      <Text style={fill ? [font.baseB24, c.white] : [font.baseM24, c.gray_400]}>{t(label)}</Text>
      {isBusy && <LoadingWindow size="small" />}
    </Pressable>
  );
}

/**
 * The size is fixed at 118 by 230, and the loading shapes of the coupon section repeat it, so the
 * two change together. The upper part takes the room that is left, which keeps the button at the
 * bottom edge.
 */
const styles = StyleSheet.create({
  card: {
    width: unit2x(118),
    height: unit2x(230),
    borderRadius: unit2x(8),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  picture: { width: unit2x(118), height: unit2x(118) },
  texts: { rowGap: unit2x(2), margin: unit2x(8), marginBottom: 0 },
  price: { ...font.baseB28, lineHeight: unit2x(19), color: color.black3 },
  button: {
    height: unit2x(30),
    justifyContent: 'center',
    columnGap: unit2x(1),
    margin: unit2x(8),
    marginTop: 0,
    borderRadius: unit2x(5),
  },
});
