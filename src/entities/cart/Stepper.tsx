/*
 * Draws a count between a subtract and an add button. It keeps no number itself: a press only
 * calls back, and the display changes when the parent passes a new `count`. While `busy` is given
 * it replaces the number, but the buttons stay active unless they are switched off as well.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface StepperProps {
  count: number;
  /** Stands in the count's place. */
  busy?: ReactNode;
  onSubtract: () => void;
  onAdd: () => void;
  /**
   * Limits such as the smallest count or the stock are up to the parent; without these two both
   * buttons work at any count.
   */
  canSubtract?: boolean;
  canAdd?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Stepper = ({
  count,
  busy,
  onSubtract,
  onAdd,
  canSubtract = true,
  canAdd = true,
  style,
}: StepperProps) => (
  <View style={[layout.flexRow, style]}>
    <Pressable role="button" aria-label={t('count/subtract')} disabled={!canSubtract} onPress={onSubtract}>
      <Image source={images.icon_components_stepper_subtract} style={styles.step} />
    </Pressable>
    <View style={styles.box}>{busy || <Text style={styles.count}>{count}</Text>}</View>
    <Pressable role="button" aria-label={t('count/add')} disabled={!canAdd} onPress={onAdd}>
      <Image source={images.icon_components_stepper_add} style={styles.step} />
    </Pressable>
  </View>
);

/**
 * `minWidth` keeps the box from shrinking around a short number, so the buttons don't shift
 * between 9 and 10; a wider count can still stretch it.
 */
const styles = StyleSheet.create({
  step: { width: unit2x(28), height: unit2x(28) },
  box: {
    ...layout.center,
    minWidth: unit2x(38),
    height: unit2x(28),
    marginHorizontal: unit2x(4),
    borderWidth: 1,
    borderRadius: unit2x(4),
    borderColor: color.gray_100,
    backgroundColor: color.white,
  },
  count: { ...font.baseM28, color: color.gray_800 },
});
