/*
 * Draws a saved product as a pressable card: the picture, the brand, the name and, if there is
 * one, the chosen option. It keeps no data of its own and hands the whole product back on a press.
 * Sizes come in as design points and are scaled here, so callers pass unscaled numbers.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { CachedImage } from '@/components/Pictures';
import type { Cosmetics } from '@/entities/cosmetic/record';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { color, font, layout, line2x, unit2x } from '@/theme';

interface CosmeticsSavedCardProps {
  /**
   * Returned unchanged to onPress, so the parent needs no lookup by id.
   */
  cosmetics: Cosmetics;
  /** Of the picture's area, in points of the design. */
  width?: number;
  /**
   * Applies to the picture's area alone; the texts below add to the card's height, and so does an
   * option line.
   */
  height?: number;
  /**
   * The position in the list, from which the loading priority of the pictures is worked out.
   */
  index?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: (cosmetics: Cosmetics) => void;
}

export function CosmeticsSavedCard({
  cosmetics,
  width = 100,
  height = 130,
  index = 0,
  containerStyle,
  onPress,
}: CosmeticsSavedCardProps) {
  const { thumbnail, brandName, name, option } = cosmetics;
  const priority = getImagePriorityWithIndex(index);
  // Debounced, so that quick repeated taps do not open the product several times.
  const press = useDebouncedPress(() => onPress(cosmetics));
  // The width comes after containerStyle and wins over a width set there. The option's image goes
  // before its color, and a name alone shows without a dot. The double negation matters, since a
  // bare empty string outside a Text is an error in React Native.
  return (
    <Pressable role="link" onPress={press} style={[styles.card, containerStyle, { width: unit2x(width) }]}>
      <View style={[styles.area, { height: unit2x(height) }]}>
        <CachedImage source={{ ...thumbnail, priority }} contentFit="contain" style={styles.picture} />
        <View style={styles.veil} />
      </View>
      <Text numberOfLines={1} style={styles.brand}>
        {brandName}
      </Text>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {!!(option?.name || option?.image || option?.color) && (
        <View style={styles.option}>
          {option.image ? (
            <CachedImage source={{ ...option.image, priority }} style={[styles.dot, layout.thumbBorder]} />
          ) : (
            !!option.color && <View style={[styles.dot, { backgroundColor: option.color }]} />
          )}
          <Text numberOfLines={1} style={styles.optionName}>
            {option.name}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The picture is a square of 85% of the area's width: at the default 100 by 130 it measures 85 by
 * 85 and is centred. The veil lies over it as a faint tint that sets a white picture off from a
 * white page.
 */
const styles = StyleSheet.create({
  card: { marginBottom: unit2x(24) },
  area: { ...layout.center, marginBottom: unit2x(8), borderRadius: unit2x(5), overflow: 'hidden' },
  picture: { width: '85%', aspectRatio: 1, borderRadius: unit2x(5) },
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(17,17,17,0.02)' },
  brand: { ...font.baseB26, ...line2x(16), margin: unit2x(2), color: color.black3 },
  name: { ...font.baseR26, ...line2x(16), paddingLeft: unit2x(2), color: color.black3 },
  option: { ...layout.flexRow, height: unit2x(30), gap: unit2x(4), paddingLeft: unit2x(2) },
  dot: { width: unit2x(10), height: unit2x(10), borderRadius: unit2x(5) },
  optionName: { ...font.baseR24, ...line2x(16), flexShrink: 1, color: color.gray3 },
});
