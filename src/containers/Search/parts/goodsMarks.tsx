/*
 * Small marks that say something about a cosmetic: a flag that can be pressed, a sale badge and a
 * count of videos.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { RichText } from '@/components/RichText';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Tap } from './Tap';

/**
 * Lies over its parent at a fixed top of 4. The caller's style comes last in the array, so it sets
 * the horizontal place and may override the rest.
 */
export const MatchingFlag = ({ onPress, style }: { onPress: () => void; style: StyleProp<ViewStyle> }) => (
  <Tap
    aria-label={t('matching')}
    hitSlop={getHitslop(10, 10, 10, 10)}
    onPress={onPress}
    style={[styles.corner, style]}
  >
    <Image source={images.cosmetic_matching_flag} style={styles.flag} />
  </Tap>
);

export const OnSaleBadge = () => (
  <Image role="img" source={images.onSale} aria-label={t('search/onSale')} style={styles.onSale} />
);

/**
 * The comparison matters: a count of 0 gives false, which draws nothing, whereas `count &&` would
 * put a bare 0 into a View.
 */
export const VideoCount = ({ count }: { count: number }) =>
  count > 0 && (
    <View style={styles.videos}>
      <Image source={images.ic_etc_youtube} style={styles.player} />
      <RichText style={styles.count} text={t('youtube/review/count', count)} />
    </View>
  );

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: unit2x(4) },
  flag: { width: unit2x(26), height: unit2x(26) },
  onSale: { width: unit2x(36), height: unit2x(18) },
  videos: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(4) },
  player: { width: unit2x(12), height: unit2x(9) },
  count: { ...font.baseR24, color: color.gray_400 },
});
