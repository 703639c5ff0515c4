/*
 * Draws one option of a cart product: its name, a stepper for the count, the price and a button to
 * remove it. The hook supplies the handlers and tells whether this option's count is being
 * changed. The option's validity and stock, together with the cart's common lock, become a few
 * flags that decide which buttons react and what looks invalid.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { ActivitySpinner } from '@/components/Loading';
import type { CartOptionEntry } from '@/entities/cart/convert';
import { Stepper } from '@/entities/cart/Stepper';
import { moneyWon } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { CartFunction } from './cartState';
import { getStyleForInvalid, isInExcess } from './rules';
import { useCartProductOption } from './useCartProductOption';

interface CartProductOptionProps {
  option: CartOptionEntry;
  cartFunction: CartFunction;
  /**
   * False puts a fixed text in place of the option's name.
   */
  isHaveOption: boolean;
  disableButton: boolean;
}

export function CartProductOption({
  option,
  cartFunction,
  isHaveOption,
  disableButton,
}: CartProductOptionProps) {
  const { isCountLoading, handleAddCount, handleSubtractCount, handleRemoveOption } = useCartProductOption(
    option,
    cartFunction,
  );
  const { isInvalid, stockCount } = option;
  // Exceeding the stock is the one invalid state that leaves the minus working. The plus is off
  // for any invalid option.
  const isExcess = isInExcess(option);
  // Too many of something can be mended by the minus.
  const isStuck = isInvalid && !isExcess;
  // The common lock spares the stepper whose own count is loading, so it can be pressed on while
  // the steppers of other options wait. The remove button doesn't have this exception.
  const isLocked = disableButton && !isCountLoading;
  // Needs both the flag and an empty stock. The sold-out text then replaces the price and is left
  // out of the invalid styling, which an otherwise invalid option's price does get.
  const isSoldOut = option.soldOut && stockCount === 0;

  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text numberOfLines={2} style={[styles.name, getStyleForInvalid(isInvalid)]}>
          {isHaveOption ? option.name : t('product/option/nothing')}
        </Text>
        <Pressable
          role="button"
          aria-label={t('cart/remove')}
          disabled={disableButton}
          hitSlop={unit2x(12)}
          onPress={handleRemoveOption}
        >
          <Image source={images.ic_12_delete} tintColor={color.gray_400} style={styles.remove} />
        </Pressable>
      </View>
      <View style={styles.row}>
        <Stepper
          count={option.count}
          busy={isCountLoading && <ActivitySpinner size={unit2x(16)} color={color.gray_400} />}
          canSubtract={!isStuck && !isLocked}
          canAdd={!isInvalid && !isLocked}
          onSubtract={handleSubtractCount}
          onAdd={handleAddCount}
          style={getStyleForInvalid(isStuck)}
        />
        <Text style={[styles.price, getStyleForInvalid(isInvalid && !isSoldOut)]}>
          {isSoldOut ? t('soldOut') : moneyWon(option.price)}
        </Text>
      </View>
      {isExcess && <Text style={styles.excess}>{t('cart/excess/stock', stockCount)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: unit2x(12), rowGap: unit2x(10), borderRadius: unit2x(5), backgroundColor: color.gray_10 },
  row: { ...layout.flexRow, justifyContent: 'space-between', columnGap: unit2x(12) },
  name: { ...font.baseR26, flex: 1, lineHeight: unit2x(18), color: color.gray_700 },
  remove: { width: unit2x(12), height: unit2x(12), margin: unit2x(3) },
  price: { ...font.baseB30, color: color.gray_800 },
  excess: { ...font.baseR24, color: color.primary_pink },
});
