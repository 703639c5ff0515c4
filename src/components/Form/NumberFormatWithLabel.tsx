/*
 * Draws a translated label at the left of a row and one or more formatted amounts at its right,
 * with an info icon beside the label on request.
 */
import { Image, StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Blank } from '../Layout';

interface NumberFormatWithLabelProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** Translation keys: of the label, and of the pattern around each number. */
  label: string;
  /**
   * Applied to each number by itself and not to the joined text, so a unit in the pattern is
   * repeated with each amount.
   */
  numberFormatText: string;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * A single number is wrapped and flattened into a list of one, so both forms take the same path.
   * [1000, 2000] gives two amounts with " / " between them, 1000 gives one without a separator,
   * and an empty list gives an empty text.
   */
  numberValue: number | readonly number[];
  numberValueStyle?: StyleProp<TextStyle>;
  /**
   * The icon is a plain picture beside the label and takes no press of its own.
   */
  showIcon?: boolean;
}

/** A label and its amount, or several amounts, at the two ends of a row. */
export const NumberFormatWithLabel = ({
  containerStyle,
  label,
  labelStyle,
  numberValue,
  numberFormatText,
  numberValueStyle,
  showIcon = false,
}: NumberFormatWithLabelProps) => (
  <View style={[styles.row, containerStyle]}>
    <View style={styles.label}>
      <Text style={[styles.labelText, labelStyle]}>{t(label)}</Text>
      {showIcon && (
        <>
          <Blank horizontal size={unit2x(10)} />
          <Image source={images.ic_24_info_gray} style={styles.icon} />
        </>
      )}
    </View>
    <Text style={[styles.value, numberValueStyle]}>
      {[numberValue]
        .flat()
        .map((value) => t(numberFormatText, toCommaNumber(value)))
        .join(' / ')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: unit2x(12), height: unit2x(12) },
  labelText: { ...font.baseM28, lineHeight: unit2x(20), color: color.gray_400 },
  value: { ...font.baseR30, lineHeight: unit2x(20), color: color.gray_800 },
});
