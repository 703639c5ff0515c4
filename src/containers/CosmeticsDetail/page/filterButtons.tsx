/*
 * Provides the pill-shaped button that opens a filter, and a version of it for the color option.
 * The second looks up the current option in the detail and turns it into the text and icon of the
 * first. Neither changes the filter: a press only calls the handler it was given.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { CosmeticOptionColorIcon } from '@/entities/cosmetic/options/CosmeticOptionColorIcon';
import { getCurrentOption } from '@/entities/cosmetic/options/rules';
import { t } from '@/store/texts';
import { shortened } from '@/store/utils/text';
import { bd, color, font, unit2x } from '@/theme';
import type { Detail } from './useNewCosmetics';

interface FilterButtonProps {
  text: string;
  icon?: ReactNode;
  /**
   * Darkens the border alone; left out, it counts as not set.
   */
  isSet?: boolean;
  onPress: () => void;
}

export const FilterButton = ({ text, icon, isSet, onPress }: FilterButtonProps) => (
  <Pressable role="button" onPress={onPress} style={[styles.button, isSet ? bd.gray_850 : bd.gray_100]}>
    {icon}
    <Text style={styles.text}>{text}</Text>
    <Icon name="ic_8_expand_more" size={8} />
  </Pressable>
);

interface ColorFilterTabProps {
  detail: Detail;
  currentOptionId: number;
  onClickColorOptionsPopup: () => void;
}

/** Names the option that a list shows, and opens the choice. */
export function NewCosmeticsColorFilterTab({
  detail,
  currentOptionId,
  onClickColorOptionsPopup,
}: ColorFilterTabProps) {
  const { cosmetics, options, cosmeticOptionStates } = detail;
  // A product without options has nothing to choose from, so no button is drawn.
  if (options.length === 0) return null;
  // With no match, the button shows the general text and the gradient icon. An option without a
  // `colorNm` gets the general text too, but keeps its own icon if `showOptionColor` allows one.
  const option = getCurrentOption(options, currentOptionId);
  return (
    <FilterButton
      text={option?.colorNm ? shortened(option.colorNm, 12) : t('searchText20')}
      onPress={onClickColorOptionsPopup}
      icon={
        option ? (
          cosmeticOptionStates.showOptionColor && (
            <CosmeticOptionColorIcon
              shopId={cosmetics.shopId}
              goodsNo={cosmetics.goodsNo}
              option={option}
              size={16}
            />
          )
        ) : (
          <Icon name="icon_color_gradient" size={16} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(4),
    height: unit2x(34),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(5),
    borderWidth: 1,
  },
  text: { ...font.baseR26, color: color.gray_850 },
});
