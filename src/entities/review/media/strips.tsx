/*
 * Lays out a review's media in horizontal strips, as large tiles for cards and small ones for a
 * user's own list. ReviewCardMedia holds no state about the conversion: the parent passes
 * `isEndedConvert` and hears through callbacks when the progress bar runs out, or when a thumbnail
 * loads or fails. ReviewMediaList merges the file names into entries and gives the pressed one
 * back by type and name.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { RowStrip } from '@/components/RecyclingList/RowStrip';
import { t } from '@/store/texts';
import { color, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { fileNameOf, mergeReviewUploadFiles, type ReviewMediaEntry } from '../record';
import { MediaTile } from './MediaTile';
import { UploadProgressBar } from './UploadProgressBar';

/**
 * `reviewId` is passed on as the strip's owner.
 */
interface MediaStripProps {
  reviewId: number;
  bounces?: boolean;
  children: ReactNode;
}

/** A card's media side by side, from one edge of the screen to the other. */
export const MediaStrip = ({ reviewId, bounces = false, children }: MediaStripProps) => (
  <RowStrip owner={reviewId} bounces={bounces} style={styles.strip} contentContainerStyle={styles.tiles}>
    {children}
  </RowStrip>
);

/** A picture that is alone takes the card's whole width. */
export const largeTile = (count: number) => [styles.large, count === 1 && styles.alone];

interface ReviewCardMediaProps {
  item: ReviewMediaEntry;
  index: number;
  /**
   * Decides for a video between the progress bar (false) and the thumbnail tile (true).
   */
  isEndedConvert: boolean;
  /** The media open even while a video is being converted. */
  showOriginalImage?: boolean;
  onClickUploadFile: (item: ReviewMediaEntry, index: number) => void;
  onChangeConvert: () => void;
  onConverting: () => void;
  imageStyle?: StyleProp<ViewStyle>;
}

/**
 * The rest props in `on` are just the three callbacks; a prop added to the interface lands there
 * too unless it is taken out by name.
 */
export function ReviewCardMedia({
  item,
  index,
  isEndedConvert,
  showOriginalImage,
  imageStyle,
  ...on
}: ReviewCardMediaProps) {
  const press = () => {
    // This holds for photos as well: during a conversion their tiles ignore a press too, unless
    // `showOriginalImage` is set.
    if (showOriginalImage || isEndedConvert) on.onClickUploadFile(item, index);
  };
  const style = [styles.large, imageStyle];
  // Photos have nothing to convert, so they get neither of the load callbacks that the video tile
  // below is given.
  if (item.type === 'image') return <MediaTile entry={item} style={style} playSize={50} onPress={press} />;
  if (isEndedConvert) {
    return (
      <MediaTile
        entry={item}
        style={style}
        playSize={50}
        onPress={press}
        onError={on.onConverting}
        onLoadEnd={on.onChangeConvert}
      />
    );
  }
  // No thumbnail is requested in this state. The bar runs for 10 seconds by itself and then calls
  // `onChangeConvert`, whatever the real conversion is doing.
  return (
    <Pressable role="button" aria-label={t('review/video/converting')} onPress={press} style={style}>
      <Image source={images.icon_review_video_loading} style={styles.converting} />
      <UploadProgressBar autoFinish endTime={10_000} onChangeConvert={on.onChangeConvert} />
    </Pressable>
  );
}

interface ReviewMediaListProps {
  reviewId: number;
  reviewImages: readonly string[] | null;
  /**
   * Only the first is shown; with two videos and three photos the strip has four tiles.
   */
  videos: readonly string[];
  onClickReviewMedia: (type: ReviewMediaEntry['type'], name: string) => void;
}

/** The small tiles of a user's own list: the first video, then the photos. */
export const ReviewMediaList = ({
  reviewId,
  reviewImages,
  videos,
  onClickReviewMedia,
}: ReviewMediaListProps) => (
  <MediaStrip reviewId={reviewId}>
    {mergeReviewUploadFiles(reviewImages ?? [], videos.slice(0, 1)).map((entry, index) => (
      <MediaTile
        key={fileNameOf(entry)}
        entry={entry}
        style={styles.small}
        playSize={30}
        priority={getImagePriorityWithIndex(index)}
        placeholder={images.image_default_white}
        onPress={() => onClickReviewMedia(entry.type, fileNameOf(entry))}
      />
    ))}
  </MediaStrip>
);

/**
 * The strip's margin of -15 cancels the card's inset and the padding of 15 puts it back inside the
 * scrolled content, so tiles start in line with the card yet scroll to the edge.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: unit2x(-15), flexGrow: 0 },
  tiles: { paddingHorizontal: unit2x(15), gap: unit2x(8) },
  large: {
    width: unit2x(250),
    height: unit2x(250),
    borderRadius: unit2x(5),
    overflow: 'hidden',
    backgroundColor: color.gray_900,
  },
  alone: { width: unit2x(330) },
  small: { width: unit2x(80), height: unit2x(80), borderRadius: unit2x(5) },
  converting: { width: '100%', height: '100%' },
});
