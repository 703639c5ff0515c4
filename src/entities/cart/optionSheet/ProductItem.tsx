/*
 * Shows one pick as a card: product name, option path, a stepper for the count and the amount for
 * that count. It changes nothing itself; each press is handed to the parent, which updates the
 * picks and renders the card again.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { moneyWon } from '../../product/formats';
import { Stepper } from '../Stepper';
import type { BuyProduct } from './picks';

interface ProductItemProps {
  /**
   * Its price is for one piece, so the card multiplies: 1000 at a count of 3 shows 3000. An empty
   * option name, as a product without options has, leaves out the second line.
   */
  product: BuyProduct;
  /**
   * False for a product without options: its one pick is set when the sheet opens, and there is no
   * list to choose it from again.
   */
  isDeletable: boolean;
  onClickDelete: () => void;
  /**
   * Sent without a look at the stock. `addBuyCount` ignores a step beyond the limits, so the card
   * then simply keeps its count.
   */
  onClickIncrease: () => void;
  onClickDecrease: () => void;
}

/** The card of one pick. */
export const ProductItem = ({
  product,
  isDeletable,
  onClickDelete,
  onClickIncrease,
  onClickDecrease,
}: ProductItemProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={layout.flex}>
        <Text numberOfLines={2} style={styles.name}>
          {product.name}
        </Text>
        {product.option.name !== '' && (
          <Text numberOfLines={2} style={styles.option}>
            {product.option.name}
          </Text>
        )}
      </View>
      {isDeletable && (
        <Pressable role="button" aria-label={t('cart/remove')} hitSlop={unit2x(10)} onPress={onClickDelete}>
          <Image source={images.icon_close_12_black} style={styles.close} />
        </Pressable>
      )}
    </View>
    <View style={styles.foot}>
      <Stepper count={product.count} onSubtract={onClickDecrease} onAdd={onClickIncrease} />
      <Text style={styles.amount}>{moneyWon(product.price * product.count)}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: unit2x(12), rowGap: unit2x(10), borderRadius: unit2x(5), backgroundColor: color.gray_10 },
  head: { flexDirection: 'row', alignItems: 'flex-start', columnGap: unit2x(12) },
  foot: { ...layout.flexRow, justifyContent: 'space-between' },
  name: { ...font.baseM28, lineHeight: unit2x(20), color: color.gray_800 },
  option: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_400 },
  close: { width: unit2x(12), height: unit2x(12), margin: unit2x(4) },
  amount: { ...font.baseB30, color: color.gray_800 },
});
