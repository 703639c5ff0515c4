/*
 * Shows a sideways scrolling strip of pictures, one for each cosmetic, with a check on the
 * selected one. It keeps no state: a press only reports the index, and the check moves once the
 * parent passes that index back as `selectedIndex`.
 */
import { Image, Pressable, ScrollView, StyleSheet } from 'react-native';
import { CachedImage, type ImageSource } from '@/components/Pictures';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

interface GoodsSelectorProps {
  /**
   * A cosmetic is known by its position alone, which is also its React key, so equal names do no
   * harm. The parent has to read the reported index against this same order.
   */
  cosmetics: readonly { name: string; thumbnail: ImageSource }[];
  /**
   * Counts from 0: with three cosmetics, 1 marks the middle one. An index outside the list marks
   * none.
   */
  selectedIndex: number;
  /**
   * Also called when the selected picture is pressed again.
   */
  onSelectIndex: (index: number) => void;
}

/** Chooses whose reviews show, where a product holds several cosmetics. */
export const GoodsSelector = ({ cosmetics, selectedIndex, onSelectIndex }: GoodsSelectorProps) => (
  <ScrollView
    role="tablist"
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.strip}
  >
    {cosmetics.map(({ name, thumbnail }, index) => (
      <Pressable
        key={index}
        role="tab"
        aria-label={name}
        aria-selected={index === selectedIndex}
        onPress={() => onSelectIndex(index)}
      >
        <CachedImage source={thumbnail} style={styles.picture} />
        {index === selectedIndex && <Image source={images.check_20_selected} style={styles.check} />}
      </Pressable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { paddingHorizontal: unit2x(15), columnGap: unit2x(8) },
  picture: { width: unit2x(68), height: unit2x(68), borderRadius: unit2x(6) },
  check: { position: 'absolute', left: unit2x(4), bottom: unit2x(4), width: unit2x(20), height: unit2x(20) },
});
