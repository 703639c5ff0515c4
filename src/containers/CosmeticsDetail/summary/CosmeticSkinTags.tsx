/*
 * Shows a cosmetic's skin tags as one pressable row leading to its ingredients, and a separate
 * picture button for matching. Both can draw the dividing line, and the flag on the tags decides
 * which of them does.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import type { Efficacy } from '@/entities/cosmetic/efficacy';
import { SkinColorTag } from '@/entities/cosmetic/SkinColorTag';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';

interface SkinTagsProps {
  skinTags: readonly Efficacy[];
  /** The matching button follows, and draws the line under both. */
  isPossibleSkinMatching: boolean;
  onClickIngredientButton: () => void;
}

/**
 * The whole row is the press target, not just the word at its end. The line is drawn here only
 * when no matching button follows; otherwise it would run between the two, and the button draws it
 * instead.
 */
export const CosmeticSkinTags = ({
  skinTags,
  isPossibleSkinMatching,
  onClickIngredientButton,
}: SkinTagsProps) => (
  <Pressable
    role="button"
    onPress={onClickIngredientButton}
    style={[styles.row, !isPossibleSkinMatching && styles.ruled]}
  >
    <SkinColorTag skinTags={skinTags} tagContainerStyle={styles.tag} />
    <View style={styles.more}>
      <Text style={[font.baseR24, c.gray_700]}>{t('ingredient')}</Text>
      <Icon name="ic_8_expand_more" size={8} />
    </View>
  </Pressable>
);

/**
 * The title is part of the picture, so the label is what a screen reader has to read out.
 */
export function CosmeticsMatchingButton({ onPress }: { onPress: () => void }) {
  // A quick second tap should not trigger the matching again.
  const press = useDebouncedPress(onPress);
  return (
    <Pressable
      role="button"
      aria-label={t('cosmetics/matching/button/title/2')}
      onPress={() => press()}
      style={[styles.matching, styles.ruled]}
    >
      <Icon name="cosmeticMatchingBtn" size={[300, 46]} />
    </Pressable>
  );
}

/**
 * `ruled` is shared so that the line looks the same whichever of the two draws it.
 */
const styles = StyleSheet.create({
  ruled: { borderBottomWidth: 1, borderBottomColor: color.gray_50 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(6),
    height: unit2x(50),
  },
  tag: { height: unit2x(18), borderRadius: 0 },
  more: { flexDirection: 'row', alignItems: 'center', gap: unit2x(3), height: unit2x(20) },
  matching: { alignItems: 'center', paddingBottom: unit2x(15) },
});
