/*
 * Lists a cosmetic's options as radio rows in a scroll view. The choice belongs to the parent: a
 * press only reports the row's `chasu`, and the mark moves once `currentOption` comes back
 * changed. The list hook gets the number of rows, the current option and each row's measured
 * layout, and supplies the scroll view's ref and its bouncing.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { CosmeticOptionColorIcon } from '@/entities/cosmetic/options/CosmeticOptionColorIcon';
import { OptionTexts, useOptionList } from '@/entities/cosmetic/options/optionList';
import type { ReviewOptionRow } from '@/entities/review/record';
import { unit2x } from '@/theme';

export interface ReviewOptionFilterProps {
  shopId: number;
  goodsNo: number;
  optionList: readonly ReviewOptionRow[];
  /** 0: all options. */
  currentOption: number;
  /**
   * Governs the colour icon for all rows at once; the texts are shown either way.
   */
  showOptionColorChip: boolean;
  /**
   * Also called when the row that is already checked is pressed.
   */
  onChangeCosmeticOption: (chasu: number) => void;
}

export function ReviewOptionFilter({
  shopId,
  goodsNo,
  optionList,
  currentOption,
  showOptionColorChip,
  onChangeCosmeticOption,
}: ReviewOptionFilterProps) {
  // The hook's `list` must be the ref of this very scroll view, and `measure` takes rows by
  // `chasu`, not by their place in the list.
  const { list, measure, bounces } = useOptionList(optionList.length, currentOption);
  // A row is checked when its `chasu` equals `currentOption`, so with 0 nothing is checked unless
  // the list itself holds a row of 0. The `chasu` is also the key and must be unique.
  return (
    <ScrollView ref={list} nestedScrollEnabled bounces={bounces} contentContainerStyle={styles.list}>
      {optionList.map((option) => (
        <Pressable
          key={option.chasu}
          role="radio"
          aria-checked={option.chasu === currentOption}
          style={styles.row}
          onPress={() => onChangeCosmeticOption(option.chasu)}
          onLayout={(event) => measure(option.chasu, event)}
        >
          <Icon
            name={option.chasu === currentOption ? 'check_20_selected' : 'check_20_unselected'}
            size={20}
          />
          {showOptionColorChip && (
            <CosmeticOptionColorIcon shopId={shopId} goodsNo={goodsNo} option={option} size={38} />
          )}
          <OptionTexts option={option} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: unit2x(10) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(12),
    paddingHorizontal: unit2x(20),
    paddingVertical: unit2x(12),
  },
});
