/*
 * Draws the simple pieces of the cart screen, from the check boxes and totals to the cover shown
 * while it is busy. Apart from the running state of a check box and the dismissal of the floating
 * notice they hold nothing themselves: counts, prices and callbacks come in as props. A press on a
 * check box starts the change at once and follows its promise, while a deletion has to be
 * confirmed first.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { CartPrice } from '@/api/shop';
import { SectionCard, SectionHeading, Separator } from '@/components/CommerceSection';
import { CheckBox, NumberFormatWithLabel } from '@/components/Form';
import { LoadingWindow, ActivitySpinner } from '@/components/Loading';
import { NothingHere } from '@/components/Page';
import { emphasised } from '@/entities/order/ReviewPointRows';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { confirmDeletion } from './useCartProductOption';

interface SelectionCheckProps {
  label: string;
  /**
   * Decides on the visible text alone; `label` is the accessible name either way.
   */
  showsLabel?: boolean;
  isSelected: boolean;
  disabled: boolean;
  /**
   * The promise should settle no sooner than the change is done, since the spinner follows it.
   */
  onPress: () => Promise<unknown>;
}

/** Spins until the new selection is priced. */
export function SelectionCheck({ label, showsLabel, isSelected, disabled, onPress }: SelectionCheckProps) {
  // A running box is disabled, so it can't start a second change; other boxes stay open to presses
  // unless their own `disabled` is set.
  const [isRunning, run] = useBusyCallback(onPress);
  const press = useDebouncedPress(() => void run());
  return (
    <Pressable
      role="checkbox"
      aria-label={label}
      aria-checked={isSelected}
      disabled={disabled || isRunning}
      hitSlop={unit2x(10)}
      onPress={press}
      style={styles.check}
    >
      {isRunning ? (
        <ActivitySpinner size={unit2x(20)} color={color.primary_pink} />
      ) : (
        <CheckBox pink selected={isSelected} />
      )}
      {showsLabel && <Text style={styles.all}>{label}</Text>}
    </Pressable>
  );
}

interface CartHeaderProps {
  /**
   * Compared with `totalProductCount` for the check mark: 3 of 3 shows it, 2 of 3 doesn't. Both
   * have to count the same thing.
   */
  selectedProductCount: number;
  totalProductCount: number;
  /**
   * Blocks the selection of all as well as the deletion.
   */
  disableButton: boolean;
  onPressAllSelection: () => Promise<unknown>;
  /**
   * Called after the person has confirmed; with a count of 0 the press does nothing and no
   * question appears.
   */
  onPressSelectionDeletion: () => unknown;
}

export const CartHeader = (header: CartHeaderProps) => (
  <View style={styles.header}>
    <SelectionCheck
      label={t('selection/all')}
      showsLabel
      isSelected={header.selectedProductCount === header.totalProductCount}
      disabled={header.disableButton}
      onPress={header.onPressAllSelection}
    />
    <Pressable
      role="button"
      disabled={header.disableButton}
      onPress={() => header.selectedProductCount > 0 && confirmDeletion(header.onPressSelectionDeletion)}
      style={styles.delete}
    >
      <Text style={styles.deleteText}>{t('deletion/selection')}</Text>
    </Pressable>
  </View>
);

/**
 * Shared by the three amounts; the number of products has a format of its own.
 */
const won = { numberFormatText: 'commerce/priceWon' };

/**
 * The cart state starts with an empty `totalPrice`, so each amount falls back to 0 until a price
 * has come. `emphasised` is spread last, so its props win over any of the same name before it.
 */
export const CartFooter = ({ totalPrice, count }: { totalPrice: Partial<CartPrice>; count: number }) => (
  <>
    <Separator />
    <SectionCard styles={styles.footer}>
      <SectionHeading heading={t('account/amount')} />
      <NumberFormatWithLabel label="order/count" numberFormatText="commerce/count" numberValue={count} />
      <NumberFormatWithLabel label="order/totalAmount" {...won} numberValue={totalPrice.buyAmt ?? 0} />
      <NumberFormatWithLabel
        label="delivery/totalAmount"
        {...won}
        numberValue={totalPrice.totalDeliveryAmt ?? 0}
      />
      <NumberFormatWithLabel
        label="account/totalAmount"
        {...won}
        numberValue={totalPrice.totalAmt ?? 0}
        {...emphasised}
      />
    </SectionCard>
  </>
);

export function CartFloating() {
  // Kept in the component alone: once closed, the notice stays away until it is mounted anew.
  const [isShown, setShown] = useState(true);
  if (!isShown) return null;
  return (
    <View style={styles.floating}>
      <Text style={styles.floatingText}>{t('cart/floating')}</Text>
      <Pressable role="button" aria-label={t('close')} hitSlop={unit2x(10)} onPress={() => setShown(false)}>
        <Image source={images.ic_24_close_white} style={styles.close} />
      </Pressable>
    </View>
  );
}

export const CartEmpty = () => <NothingHere title={t('cart/empty')} />;

/**
 * Fills its parent, not the screen by itself, so it has to be placed high enough in the tree;
 * `RecommendItem` uses a portal for that.
 */
export const CartCover = () => (
  <View style={styles.cover}>
    <LoadingWindow />
  </View>
);

/**
 * The floating notice is 40 high and sits 10 above the bottom, so it takes up the lowest 50 units.
 * The footer's bottom padding of 72 leaves 22 clear above it where both end at the same edge; a
 * higher notice needs more padding.
 */
const styles = StyleSheet.create({
  check: { ...layout.flexRow, columnGap: unit2x(8) },
  all: { ...font.baseM28, color: color.gray_800 },
  header: {
    ...layout.flexRow,
    justifyContent: 'space-between',
    height: unit2x(52),
    paddingHorizontal: unit2x(16),
  },
  delete: {
    paddingVertical: unit2x(5),
    paddingHorizontal: unit2x(10),
    borderWidth: 1,
    borderRadius: unit2x(5),
    borderColor: color.gray_150,
  },
  deleteText: { ...font.baseM24, color: color.gray_800 },
  footer: { rowGap: unit2x(14), paddingBottom: unit2x(72) },
  floating: {
    ...layout.flexRow,
    position: 'absolute',
    left: unit2x(16),
    right: unit2x(16),
    bottom: unit2x(10),
    height: unit2x(40),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(5),
    backgroundColor: color.black1,
  },
  floatingText: { ...font.baseM24, flex: 1, color: color.white },
  close: { width: unit2x(18), height: unit2x(18) },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(128, 128, 128, 0.5)' },
});
