/*
 * Draws one product as a card with a thumbnail, a brand picture and two lines of text, and acts as
 * a checkbox. The selection lives with the caller: a press is only reported, and the new state
 * comes back as a prop. That prop swaps the check picture at once and drives one shared progress
 * value, from which both the dip of the card and the fade of its frame are taken, so the two stay
 * in step.
 */
import { useEffect } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { SignUpProductItem } from '../model/options';

interface ProductItemProps {
  item: SignUpProductItem;
  isSelected: boolean;
  onPress: () => void;
}

/** The card dips for a moment when it is taken or left. */
export function ProductItem({ item, isSelected, onPress }: ProductItemProps) {
  const press = useDebouncedPress(onPress);
  // Progress of the selection: 0 is left, 1 is taken. It starts at 0 even for a card that mounts
  // selected, so such a card plays the change once on mounting.
  const p = useSharedValue(0);
  useEffect(() => {
    p.set(withTiming(isSelected ? 1 : 0, { duration: 300, easing: Easing.inOut(Easing.cubic) }));
  }, [isSelected, p]);
  // Both ends map to full size and the middle to 0.8, so the dip looks the same in either
  // direction: progress 0.25 gives 0.9, 0.5 gives 0.8, and 0.75 gives 0.9 again.
  const dip = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(p.get(), [0, 0.5, 1], [1, 0.8, 1]) }],
  }));
  // The frame is mounted all the time and lies over the thumbnail; only its opacity changes, so
  // the border never shifts the layout.
  const appear = useAnimatedStyle(() => ({ opacity: p.get() }));

  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={`${item.brandName} ${item.productName} ${item.optionName}`.trim()}
      onPress={press}
      style={styles.cell}
    >
      <Animated.View style={[styles.card, dip]}>
        <CachedImage source={item.thumbnail} style={styles.thumbnail} />
        <View style={[styles.thumbnail, styles.shade]} />
        <Animated.View style={[styles.thumbnail, styles.frame, appear]} />
        <Image
          source={isSelected ? images.check_20_selected : images.radio_button_default}
          style={styles.check}
        />
        <View style={styles.row}>
          <CachedImage source={item.brandImage} contentFit="contain" style={styles.brand} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={[styles.text, font.baseB26]}>
              {item.brandName}
            </Text>
            <Text numberOfLines={1} style={[styles.text, font.baseR26]}>
              {item.productName}
            </Text>
          </View>
        </View>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { width: '50%', height: unit2x(234), alignItems: 'center' },
  card: { width: unit2x(157) },
  thumbnail: { width: unit2x(157), height: unit2x(158), borderRadius: 5 },
  shade: { position: 'absolute', backgroundColor: 'rgba(7, 17, 17, 0.03)' },
  frame: { position: 'absolute', borderWidth: 1, borderColor: color.black },
  check: { position: 'absolute', top: unit2x(7), left: unit2x(7), width: unit2x(20), height: unit2x(20) },
  row: { flexDirection: 'row', marginTop: unit2x(10) },
  brand: {
    width: unit2x(36),
    height: unit2x(36),
    borderRadius: unit2x(18),
    borderWidth: 1,
    borderColor: color.alpha_5,
  },
  texts: { width: unit2x(111), marginLeft: unit2x(10), gap: unit2x(3) },
  text: { lineHeight: unit2x(18), color: color.black3 },
});
