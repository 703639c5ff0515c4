/*
 * Renders one pressable chip per option in a horizontal scroller. Each chip reports its layout to
 * `measure`, and `useChipInView` combines those positions with the index of the chosen option to
 * scroll after a delay. A press passes the option's `chasu` to `onClickOption`. The choice is not
 * stored here, so the highlight and the scroll position change only once the parent passes a new
 * `selectedOptionId`.
 */
import { Pressable, ScrollView, StyleSheet, type LayoutChangeEvent } from 'react-native';
import { font, getHitslop, unit2x } from '@/theme';
import { CosmeticColorOptions, CosmeticTextOptions } from './chips';
import { getIndex, type GoodsKey, type Option } from './rules';
import { useChipInView } from './useChipInView';

interface OptionChipsProps extends GoodsKey {
  options: readonly Option[];
  selectedOptionId: number;
  showOptionColorChip: boolean;
  /**
   * Called on each press, also when the pressed chip is already the chosen one.
   */
  onClickOption: (chasu: number) => void;
  isSmall?: boolean;
}

/** A row of all options, which follows the chosen one. */
export function OptionChips({ options, ...chip }: OptionChipsProps) {
  const { selectedOptionId, showOptionColorChip, isSmall } = chip;
  // `getIndex` gives -1 when no option matches, and the row then scrolls to its start. The offset
  // equals the row's left padding: the first chip lies at `unit2x(14)`, so its scroll target is 0,
  // and later chips stop at that same distance from the edge.
  const { row, measure } = useChipInView(getIndex(selectedOptionId, options), {
    viewOffset: unit2x(14),
    delay: isSmall ? 700 : 500,
  });
  // Applies to small rows only: 16 between colour chips, 10 between text chips. Large rows use 12
  // for both.
  const smallGap = showOptionColorChip ? 16 : 10;
  return (
    <ScrollView
      ref={row}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.chips, { gap: unit2x(isSmall ? smallGap : 12) }]}
    >
      {options.map((option, index) => (
        <OptionColorChipItem
          {...chip}
          key={option.chasu}
          option={option}
          onLayout={(event) => measure(index, event)}
        />
      ))}
    </ScrollView>
  );
}

interface OptionColorChipItemProps extends Omit<OptionChipsProps, 'options'> {
  option: Option;
  onLayout: (event: LayoutChangeEvent) => void;
}

function OptionColorChipItem({ shopId, goodsNo, option, isSmall, ...chip }: OptionColorChipItemProps) {
  // An id that matches no option leaves all chips unselected.
  const isSelected = option.chasu === chip.selectedOptionId;
  return (
    <Pressable
      role="radio"
      aria-label={option.colorNm}
      aria-checked={isSelected}
      hitSlop={getHitslop(10, 6, 10, 6)}
      onPress={() => chip.onClickOption(option.chasu)}
      onLayout={chip.onLayout}
    >
      {chip.showOptionColorChip ? (
        <CosmeticColorOptions
          shopId={shopId}
          goodsNo={goodsNo}
          option={option}
          size={isSmall ? 26 : 36}
          isSelectedOption={isSelected}
        />
      ) : (
        <CosmeticTextOptions
          optionTitle={option.colorNm}
          isSelectedOption={isSelected}
          customContainerStyle={!isSmall && styles.large}
          customTextStyle={!isSmall && font.baseR28}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chips: { alignItems: 'center', paddingHorizontal: unit2x(14) },
  large: { height: unit2x(34), borderRadius: unit2x(20) },
});
