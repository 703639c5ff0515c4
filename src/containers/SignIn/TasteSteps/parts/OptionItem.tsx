/*
 * Draws one option as a pill with an optional picture, a label on one line and a check mark. The
 * parent owns the selected flag; useSelectAnimation turns it into styles for the grey pill, the
 * outlined pill and the check mark. A press only calls back, and the look changes once the parent
 * passes a new flag.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { SignUpOptionItem } from '../model/options';
import { useSelectAnimation } from './motion';

interface OptionItemProps {
  item: SignUpOptionItem;
  isSelected: boolean;
  /** One of few, or any of several. */
  role: 'radio' | 'checkbox';
  /**
   * Given in design units: it goes through unit2x here, so callers pass the bare number.
   */
  width: number;
  onPress: () => void;
}

/** A choice as a pill, which grows out of its grey place once it is taken. */
export function OptionItem({ item, isSelected, role, width, onPress }: OptionItemProps) {
  const motion = useSelectAnimation(isSelected);
  const press = useDebouncedPress(onPress);
  const size = { width: unit2x(width) };
  // Later siblings are drawn on top: the grey pill, then the selected one, then the content. Both
  // pills are placed absolutely and take no part in the layout, so animating them moves neither
  // the label nor the neighbours.
  return (
    <Pressable
      role={role}
      aria-checked={isSelected}
      aria-label={item.name}
      onPress={press}
      style={[styles.cell, size]}
    >
      <Animated.View style={[styles.pill, styles.unselected, motion.unselected]} />
      <Animated.View style={[styles.pill, styles.selected, motion.selected]} />
      <View style={styles.content}>
        {item.colorImg && <CachedImage source={{ uri: item.colorImg }} style={styles.color} />}
        <Text numberOfLines={1} style={styles.label}>
          {item.name}
        </Text>
        <Animated.View style={[styles.check, motion.check]}>
          <Image source={images.ic_12_checkmark} style={styles.checkIcon} />
        </Animated.View>
      </View>
    </Pressable>
  );
}

/**
 * Half the height as radius gives the round ends, 30 of 60 for the pill and 15 of 30 for the
 * picture. The label takes the remaining width and so keeps the check mark at the right.
 */
const styles = StyleSheet.create({
  cell: { height: unit2x(60) },
  pill: { ...StyleSheet.absoluteFill, borderRadius: unit2x(30) },
  unselected: { backgroundColor: color.gray_10 },
  selected: { borderWidth: 1, borderColor: color.black, backgroundColor: color.white },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: unit2x(21) },
  color: { width: unit2x(30), height: unit2x(30), borderRadius: unit2x(15), marginRight: unit2x(10) },
  label: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_900, flex: 1 },
  check: { marginLeft: unit2x(4) },
  checkIcon: { width: unit2x(13), height: unit2x(13) },
});
