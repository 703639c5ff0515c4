/*
 * Previews the files picked for a review in a horizontal strip of square tiles. An image is drawn
 * from its path, a video as a still frame under a play sign. The list belongs to the caller: a
 * press on a tile's remove button only reports the file, and the tile goes when a shorter list
 * comes in.
 */
import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { PlayCover } from '@/entities/review/media/MediaTile';
import { VideoView, type VideoHandle } from '@/platform/video';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** The first frame of a video on the phone. Fills its parent. */
export function VideoStill({ uri, resizeMode = 'cover' }: { uri: string; resizeMode?: 'cover' | 'contain' }) {
  // Needed for the seek in onLoad. The player is paused from the start, so moving it to 0 once the
  // video has loaded asks for the opening frame without playing.
  const player = useRef<VideoHandle>(null);
  return (
    <View style={styles.still}>
      <VideoView
        ref={player}
        source={{ uri }}
        paused
        muted
        resizeMode={resizeMode}
        style={styles.fill}
        onLoad={() => player.current?.seek(0)}
      />
    </View>
  );
}

/** The photos and the video that will go with a review, each with a button that takes it out. */
export const ChosenFiles = <File extends { type: 'image' | 'video'; path: string }>({
  files,
  onRemove,
}: {
  /**
   * Paths serve as React keys and so must differ within the list. An empty list renders nothing,
   * not even the strip.
   */
  files: readonly File[];
  /**
   * Gets the same object that was in `files`, so the caller can compare by reference.
   */
  onRemove: (file: File) => void;
}) =>
  files.length > 0 && (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tiles}
    >
      {files.map((file) => (
        <View key={file.path} style={styles.tile}>
          {file.type === 'image' ? (
            <CachedImage source={{ uri: file.path }} style={styles.fill} />
          ) : (
            <>
              <VideoStill uri={file.path} />
              <PlayCover size={30} />
            </>
          )}
          <Pressable
            role="button"
            aria-label={t(`reviewInput/remove/${file.type}`)}
            onPress={() => onRemove(file)}
            style={styles.remove}
          >
            <Image source={images.icon_rozoza_review_photo_remove} style={styles.cross} />
          </Pressable>
        </View>
      ))}
    </ScrollView>
  );

/**
 * A ScrollView grows by default, and flexGrow 0 keeps the strip at the height of its tiles. The
 * still takes no touches, and the tile's hidden overflow cuts the picture and the remove button to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tiles: { gap: unit2x(9) },
  tile: {
    width: unit2x(102),
    height: unit2x(102),
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.alpha_5,
    overflow: 'hidden',
  },
  still: { ...StyleSheet.absoluteFill, pointerEvents: 'none', backgroundColor: color.black1 },
  fill: { width: '100%', height: '100%' },
  remove: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: unit2x(22),
    height: unit2x(22),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  cross: { width: unit2x(12), height: unit2x(12) },
});
