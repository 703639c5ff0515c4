/*
 * Draws one photo or video of a review as a pressable tile. MediaTile turns its entry into a
 * picture address with `pictureOf`, hands the remaining picture props to MediaPicture and lays
 * PlayCover on top for a video. MediaPicture remembers which address has finished loading and
 * keeps the placeholder above the picture until that is the current one.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CachedImage, type CachedImageProps, type RemoteImage } from '@/components/Pictures';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { makeReviewImageUrl, makeReviewVideoThumbnail } from '@/store/urls/media';
import { unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import type { ReviewMediaEntry } from '../record';

/**
 * A video stands in for itself as its thumbnail, so callers can show either kind of entry as a
 * plain picture.
 */
export const pictureOf = (entry: ReviewMediaEntry) =>
  entry.type === 'image' ? makeReviewImageUrl(entry.image) : makeReviewVideoThumbnail(entry.video);

export const openReviewMedia = (
  reviewUploadFiles: ReviewMediaEntry[],
  initItem: ReviewMediaEntry | undefined,
) => navigation.push('ReviewMediaDetail', { reviewUploadFiles, initItem });

/** Marks the picture under it as a video. */
export const PlayCover = ({ size, veil = 'rgba(59, 59, 59, 0.5)' }: { size: number; veil?: string }) => (
  <View style={[styles.cover, { backgroundColor: veil }]}>
    <Image source={images.icon_40_px_play} style={{ width: unit2x(size), height: unit2x(size) }} />
  </View>
);

interface MediaPictureProps extends Pick<CachedImageProps, 'contentFit' | 'onError' | 'onLoadEnd'> {
  uri: string;
  priority?: RemoteImage['priority'];
  placeholder?: PackagedImage;
}

/** Fills its parent, with a placeholder until it has loaded. */
export function MediaPicture({
  uri,
  priority,
  placeholder = images.icon_review_skeleton,
  onLoadEnd,
  ...props
}: MediaPictureProps) {
  // By address, because lists use their rows again.
  const [loaded, setLoaded] = useState<string>();
  return (
    <>
      <CachedImage
        {...props}
        source={{ uri, priority }}
        style={styles.fill}
        onLoadEnd={() => {
          // Keeps the address, not a flag: when a row goes from a.jpg to b.jpg, `loaded` is still
          // a.jpg, differs from `uri`, and the placeholder returns without any reset.
          setLoaded(uri);
          onLoadEnd?.();
        }}
      />
      {loaded !== uri && (
        <CachedImage source={placeholder} contentFit={props.contentFit} style={styles.fill} />
      )}
    </>
  );
}

/**
 * `uri` is left out because the tile derives it from `entry`.
 */
interface MediaTileProps extends Omit<MediaPictureProps, 'uri'> {
  entry: ReviewMediaEntry;
  style: StyleProp<ViewStyle>;
  playSize: number;
  /**
   * When left out, PlayCover's own default colour applies.
   */
  veil?: string;
  onPress: () => void;
}

/** A photo or a video of a review, to be pressed. */
export const MediaTile = ({ entry, style, playSize, veil, onPress, ...picture }: MediaTileProps) => (
  <Pressable
    role="button"
    aria-label={t(`review/media/${entry.type}`)}
    onPress={onPress}
    style={[styles.tile, style]}
  >
    <MediaPicture {...picture} uri={pictureOf(entry)} />
    {entry.type === 'video' && <PlayCover size={playSize} veil={veil} />}
  </Pressable>
);

/**
 * The picture and its placeholder both use `fill`, so they overlap exactly, and being absolute
 * they give the parent no size: the tile's `style` has to.
 */
const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
