/*
 * Shows a guide's title as a button and, while it is open, the guide's texts beneath it. Whether
 * it is open is kept here, starts as closed, and is lost when the component is unmounted.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ReviewGuide } from '../input/useReviewCategorySource';

/** The rules of a kind of review, folded away under its button. */
export function MediaReviewPointGuide({ guide }: { guide?: ReviewGuide }) {
  // The state comes before the early return because React needs the same hooks in each render, and
  // `guide` may be undefined at first and come later.
  const [isOpen, setOpen] = useState(false);
  if (!guide) return null;
  // The texts serve as their own keys, so no two texts of one guide may be the same.
  return (
    <View style={styles.guide}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={layout.hitSlop}
        onPress={() => setOpen(!isOpen)}
        style={styles.guideTitle}
      >
        <Text style={[styles.small, styles.underlined]}>{guide.title}</Text>
        <Image
          source={isOpen ? images.ic_8_expand_more_close : images.ic_8_expand_more}
          style={styles.chevron}
        />
      </Pressable>
      {isOpen && guide.description.map((text) => <RichText key={text} text={text} style={styles.small} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  small: { ...font.baseR26, ...line2x(19), color: color.gray_400 },
  underlined: { textDecorationLine: 'underline' },
  guide: { paddingTop: unit2x(20), gap: unit2x(8), borderTopWidth: 1, borderTopColor: color.gray_100 },
  guideTitle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: unit2x(4) },
  chevron: { width: unit2x(8), height: unit2x(8) },
});
