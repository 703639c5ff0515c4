/*
 * Draws the parts of the image selector that show an asset: the large preview and the grid cell
 * with its mark. Both use the same still, which takes a video or a photo and differs only in how
 * it is fitted: whole in the preview, cropped in the grid. Nothing here keeps state; what is
 * chosen and previewed comes in as props from ImageSelector.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { isVideoAsset, type LibraryAsset } from '@/components/PhotoAlbums/library';
import { CachedImage } from '@/components/Pictures';
import { playDuration } from '@/store/dates';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { VideoStill } from '../parts/ChosenFiles';

export const viewHeight = unit2x(250);

/**
 * The key gives each video its own VideoStill, so a view that is handed another asset starts
 * afresh and doesn't carry over the previous video's state.
 */
const Still = ({ asset, fit }: { asset: LibraryAsset; fit: 'cover' | 'contain' }) =>
  isVideoAsset(asset) ? (
    <VideoStill key={asset.uri} uri={asset.uri} resizeMode={fit} />
  ) : (
    <CachedImage source={{ uri: asset.uri }} contentFit={fit} style={StyleSheet.absoluteFill} />
  );

/**
 * Keyed by URI, so another photo mounts a new view while the old one leaves. The old one fades out
 * in 100 ms and the new one waits just as long before its own 100 ms, so they follow each other
 * and don't overlap.
 */
export const ReviewImageViewer = ({ photo }: { photo?: LibraryAsset }) => (
  <View style={styles.viewer}>
    {photo && (
      <Animated.View
        key={photo.uri}
        entering={FadeIn.duration(100).delay(100)}
        exiting={FadeOut.duration(100)}
        style={StyleSheet.absoluteFill}
      >
        <Still asset={photo} fit="contain" />
      </Animated.View>
    )}
  </View>
);

interface SelectIconProps {
  /** A chosen photo's place, from 1. */
  index?: number;
  /**
   * True only for a chosen video, which gets a tick in place of a number.
   */
  isSelectVideo: boolean;
}

/**
 * A chosen video comes without an index, as ImageSelector numbers photos only. Its mark therefore
 * has the empty style, with the tick drawn over it.
 */
const SelectIcon = ({ index, isSelectVideo }: SelectIconProps) => (
  <View style={[styles.mark, index === undefined ? styles.empty : styles.numbered]}>
    {isSelectVideo ? (
      <Image source={images.check_selected} style={styles.check} />
    ) : (
      <Text style={styles.number}>{index}</Text>
    )}
  </View>
);

/**
 * The rest props hold exactly the index and isSelectVideo, which go on to SelectIcon unchanged.
 * Either of them makes the cell count as checked, since a photo has only the first and a video
 * only the second.
 */
export function AssetCell({
  asset,
  onPress,
  ...mark
}: SelectIconProps & { asset: LibraryAsset; onPress: () => void }) {
  const isVideo = isVideoAsset(asset);
  return (
    <Pressable
      role="checkbox"
      aria-label={t(isVideo ? 'mediaReviewInput/input/status/video' : 'mediaReviewInput/input/status/photo')}
      aria-checked={mark.isSelectVideo || mark.index !== undefined}
      android_ripple={{ foreground: true }}
      onPress={onPress}
      style={styles.cell}
    >
      <Still asset={asset} fit="cover" />
      <View style={[styles.frame, isVideo && styles.veil]}>
        {isVideo && <Text style={styles.duration}>{playDuration(asset.playableDuration ?? 0)}</Text>}
      </View>
      <SelectIcon {...mark} />
    </Pressable>
  );
}

/**
 * The mark's radius is half its 20 units, which makes it a circle, and the tick has the same size
 * so that it fills it.
 */
const styles = StyleSheet.create({
  viewer: { height: viewHeight, overflow: 'hidden', backgroundColor: color.black1 },
  cell: { width: unit2x(110), height: unit2x(110), marginBottom: unit2x(8), alignSelf: 'center' },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 1, borderColor: color.alpha_5 },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.1)' },
  duration: {
    ...font.numberR24,
    position: 'absolute',
    right: unit2x(3),
    bottom: unit2x(3),
    color: color.white,
  },
  mark: {
    margin: unit2x(5),
    width: unit2x(20),
    height: unit2x(20),
    borderRadius: unit2x(10),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  empty: { borderWidth: 1, borderColor: color.gray_150, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  numbered: { backgroundColor: color.primary_pink },
  number: { ...font.baseB24, color: color.white },
  check: { width: unit2x(20), height: unit2x(20) },
});
