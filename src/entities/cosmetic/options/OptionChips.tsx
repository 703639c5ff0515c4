import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { font, getHitslop, unit2x } from '@/theme';
import { CosmeticColorOptions, CosmeticTextOptions } from './chips';
import type { GoodsKey, Option } from './rules';
import { useChipInView } from './useChipInView';

interface OptionChipsProps extends GoodsKey {
  options: readonly Option[];
  selectedOptionId: number;
  showOptionColorChip: boolean;
  onClickOption: (chasu: number) => void;
  isSmall?: boolean;
}

/** A row of all options, which follows the chosen one. */
export function OptionChips({
  options,
  selectedOptionId,
  showOptionColorChip,
  onClickOption,
  isSmall,
  ...goods
}: OptionChipsProps) {
  const { row, measure } = useChipInView(selectedOptionId, { inset: unit2x(14), delay: isSmall ? 700 : 500 });
  const smallGap = showOptionColorChip ? 16 : 10;
  return (
    <ScrollView
      ref={row}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.chips, { gap: unit2x(isSmall ? smallGap : 12) }]}
    >
      {options.map((option) => {
        const isSelected = option.chasu === selectedOptionId;
        return (
          <Pressable
            key={option.chasu}
            role="radio"
            aria-label={option.colorNm}
            aria-checked={isSelected}
            hitSlop={getHitslop(10, 6, 10, 6)}
            onPress={() => onClickOption(option.chasu)}
            onLayout={(event) => measure(option.chasu, event)}
          >
            {showOptionColorChip ? (
              <CosmeticColorOptions
                {...goods}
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
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  chips: { alignItems: 'center', paddingHorizontal: unit2x(14) },
  large: { height: unit2x(34), borderRadius: unit2x(20) },
});
