/*
 * Draws the two looks of an option chip: a pill with a shortened name, or a colour icon with a
 * tick over it. Both only display the selection they are given and handle no presses, so the
 * surrounding component must supply the pressable and its accessibility state.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { shortened } from '@/store/utils/text';
import { c, color, font, layout, unit2x } from '@/theme';
import { CosmeticOptionColorIcon, type CosmeticOptionColorIconProps } from './CosmeticOptionColorIcon';

interface CosmeticTextOptionsProps {
  /**
   * A missing title renders as an empty pill.
   */
  optionTitle?: string | null;
  isSelectedOption: boolean;
  /**
   * Applied after the base and chosen styles, so its values win over both.
   */
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
}

/** An option that has no colour to show. */
export const CosmeticTextOptions = ({
  optionTitle,
  isSelectedOption,
  customContainerStyle,
  customTextStyle,
}: CosmeticTextOptionsProps) => (
  <View style={[styles.chip, isSelectedOption && styles.chosen, customContainerStyle]}>
    <Text style={[font.baseR26, isSelectedOption ? c.white : c.gray_800, customTextStyle]}>
      {shortened(optionTitle ?? '', 9)}
    </Text>
  </View>
);

/** An option's colour, ticked when it is chosen. */
export function CosmeticColorOptions({
  isSelectedOption,
  ...icon
}: CosmeticOptionColorIconProps & { isSelectedOption: boolean }) {
  // With neither a colour code nor a colour image, the icon has no colour of its own to set off
  // the white tick, so a half-transparent black veil goes between them. The tick follows the
  // icon's size: an icon of 36 gets 12, one of 26 gets 10.
  const isDefaultColorChip = !icon.option.rgbCd && !icon.option.colorImg;
  return (
    <View>
      <CosmeticOptionColorIcon {...icon} />
      {isSelectedOption && (
        <View style={[styles.tick, layout.center, isDefaultColorChip && styles.veil]}>
          <Icon name="ic_12_white_checkmark" size={icon.size > 30 ? 12 : 10} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: unit2x(26),
    paddingHorizontal: unit2x(10),
    justifyContent: 'center',
    borderRadius: unit2x(13),
    borderWidth: 1,
    borderColor: color.gray_100,
    backgroundColor: color.white,
  },
  chosen: { borderColor: color.gray_800, backgroundColor: color.gray_800 },
  tick: { ...StyleSheet.absoluteFill, borderRadius: unit2x(20) },
  veil: { backgroundColor: 'rgba(0,0,0,0.5)' },
});
