/*
 * Shows a picture link that leads to cosmetic matching. The picture depends on the skin type, but
 * the destination does not, and no type is passed along. The link's label is a translated text, as
 * the picture itself has no words for a screen reader.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { calculateTypeNo } from '@/entities/skinType/skinType';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getSkinTypeCosmeticGuide } from '@/store/urls/media';
import { color, unit2x } from '@/theme';

/**
 * Kept outside the component because it needs nothing from it, so the debounced hook gets the same
 * function on every render.
 */
const open = () => navigation.push('CosmeticMatching');

/** After the suggestions, the way to try any other cosmetic. */
export const MatchingBanner = ({ skinType }: { skinType: number }) => (
  <View style={styles.band}>
    <Pressable role="link" aria-label={t('cosmeticsMatching')} onPress={useDebouncedPress(open)}>
      <CachedImage
        source={{ uri: getSkinTypeCosmeticGuide(calculateTypeNo(skinType)) }}
        style={styles.picture}
      />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  band: { alignItems: 'center', paddingVertical: unit2x(40), backgroundColor: color.black3 },
  picture: { width: unit2x(330), height: unit2x(180), borderRadius: unit2x(14) },
});
