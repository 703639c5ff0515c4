/*
 * A bar with a reset and an apply button of equal width, which leaves all state and effects to its
 * caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { bg, c, color, font, isIPhoneX, unit2x } from '@/theme';

interface FilterButtonsProps {
  onReset: () => void;
  onApply: () => void;
  /**
   * False blocks the press and greys the button; reset stays usable.
   */
  canApply?: boolean;
}

export const FilterButtons = ({ onReset, onApply, canApply = true }: FilterButtonsProps) => (
  <View style={styles.bar}>
    <Pressable role="button" onPress={onReset} style={[styles.button, bg.gray_50]}>
      <Text style={[font.baseM28, c.gray_800]}>{t('initialization')}</Text>
    </Pressable>
    <Pressable
      role="button"
      disabled={!canApply}
      onPress={onApply}
      style={[styles.button, canApply ? bg.gray_800 : bg.gray_150]}
    >
      <Text style={[font.baseB28, c.white]}>{t('apply')}</Text>
    </Pressable>
  </View>
);

/**
 * The bar's height includes its padding: of 64 units, 10 above and 44 for the button leave about
 * 10 below, and of 84 about 30.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: unit2x(8),
    height: unit2x(isIPhoneX() ? 84 : 64),
    paddingTop: unit2x(10),
    paddingHorizontal: unit2x(15),
    borderTopWidth: 1,
    borderTopColor: color.gray_50,
  },
  button: {
    flex: 1,
    height: unit2x(44),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
