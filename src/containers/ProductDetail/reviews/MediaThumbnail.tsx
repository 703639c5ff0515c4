/*
 * Draws one picture or video of a review in a rounded frame, with a play mark over videos.
 */
import { Image, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import type { ReviewMediaItem } from '@/entities/review/reviewWithLike';
import { layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const MediaThumbnail = ({
  item,
  width,
  height,
}: {
  item: ReviewMediaItem;
  /**
   * Both sizes are used as given, so callers scale them beforehand.
   */
  width: number;
  height: number;
}) => (
  <View style={[styles.frame, { width, height }]}>
    <CachedImage source={item.thumbnail} style={StyleSheet.absoluteFill} />
    {item.type === 'video' && (
      <View style={[layout.center, styles.veil]}>
        <Image source={images.icon_40_px_play} style={styles.play} />
      </View>
    )}
  </View>
);

/**
 * The picture is positioned absolutely and takes no room, which lets the veil's flex fill the
 * whole frame. Hiding the overflow cuts both to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: unit2x(5), overflow: 'hidden' },
  veil: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  play: { width: unit2x(40), height: unit2x(40) },
});
