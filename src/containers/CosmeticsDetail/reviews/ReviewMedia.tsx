/*
 * Shows a review's files in a square carousel with a page counter and a button that opens the
 * current page enlarged. The page number is kept as row state under the review's id, while each
 * entry keeps its own playing state. A video entry moves between a progress bar, a thumbnail with
 * a play cover, and the player. Leave to play comes down from the list, and a press on the cover
 * reports up to it.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getImagePriorityWithIndex } from '@/api/media/images';
import { Carousel } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';
import { Icon } from '@/components/Pictures/Icon';
import { useRowState } from '@/components/RecyclingList/rowState';
import { isProduction } from '@/config/environment';
import { openReviewMedia, pictureOf, PlayCover } from '@/entities/review/media/MediaTile';
import { UploadProgressBar } from '@/entities/review/media/UploadProgressBar';
import type { ReviewMediaEntry } from '@/entities/review/record';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { getVideoOutputUrl } from '@/store/urls/media';
import { color, font, layout, unit2x } from '@/theme';
import { DirectVideoPlayer } from '@/video-player';
import { FastImageWithColorPlaceholder } from '../header/FastImageWithColorPlaceholder';
import type { useVideoConversion } from './useVideoConversion';

/**
 * The carousel's pages and the entries inside them share this side, so they must change together.
 */
const SIDE = unit2x(360);

type VideoProps = ReturnType<typeof useVideoConversion> & {
  /** This review's video may play now. */
  isFocusVideoItem: boolean;
  /**
   * Called on a press of the play cover, before the entry starts its player.
   */
  onClickVideo: () => void;
};

/** A review's video and photos, a page each. The video plays only while its page shows. */
export function ReviewMedia({
  reviewId,
  entries,
  isFocusVideoItem,
  ...video
}: VideoProps & { reviewId: number; entries: ReviewMediaEntry[] }) {
  // The key holds the review id, so a row that is reused for another review doesn't take over its
  // page. The page is then cut to the entries that are left: a stored 3 with 2 entries gives 1,
  // shown as 2/2. `entries` needs at least one item, as an empty list would give -1.
  const [chosen, setPage] = useRowState(`page/${reviewId}`, 0);
  // Its writer may have taken some away.
  const page = Math.min(chosen, entries.length - 1);
  const enlarge = useDebouncedPress(() => openReviewMedia(entries, entries[page]));
  // Leave to play is narrowed to the first page. Turning from page 0 to page 1 makes it false, and
  // the entry answers by stopping its video.
  const reviewMediaRenderItem = (entry: { item: ReviewMediaEntry; index: number }) => (
    <ReviewCardMedia
      {...video}
      item={entry.item}
      index={entry.index}
      isFocusVideoItem={isFocusVideoItem && page === 0}
    />
  );
  return (
    <View>
      <Carousel
        data={entries}
        width={SIDE}
        height={SIDE}
        defaultIndex={page}
        onIndexChange={setPage}
        renderItem={reviewMediaRenderItem}
      />
      {entries.length > 1 && (
        <View style={[styles.pages, layout.center]}>
          <Text style={styles.page}>{`${page + 1}/${entries.length}`}</Text>
        </View>
      )}
      <Pressable
        role="button"
        aria-label={t('cosmetics/review/enlarge')}
        hitSlop={layout.largeHitSlop}
        onPress={() => enlarge()}
        style={[styles.enlarge, layout.center]}
      >
        <Icon name="ic_etc_full_dark" size={12} tintColor={color.white} />
      </Pressable>
    </View>
  );
}

/**
 * Picks one of four views in a fixed order: photo, pending conversion, player, cover. The state
 * hooks stand above these returns because React needs them to run in the same order at every
 * drawing.
 */
function ReviewCardMedia({
  item,
  index,
  isFocusVideoItem,
  ...video
}: VideoProps & { item: ReviewMediaEntry; index: number }) {
  const [isPlaying, setPlaying] = useState(false);
  // The leave to play follows the press a drawing later: only its end stops the video.
  const [wasFocused, setWasFocused] = useState(isFocusVideoItem);
  // State is set while drawing, so React draws again at once with the new values; without the
  // comparison this would never end. After a press, `isPlaying` is true while the leave is still
  // false, and nothing changes. The leave then turns true and is only remembered. When it turns
  // false again, the video stops.
  if (wasFocused !== isFocusVideoItem) {
    setWasFocused(isFocusVideoItem);
    if (!isFocusVideoItem) setPlaying(false);
  }

  if (item.type === 'image') {
    return (
      <FastImageWithColorPlaceholder
        source={{ uri: pictureOf(item), priority: getImagePriorityWithIndex(index, 1) }}
        style={styles.entry}
      />
    );
  }
  // The thumbnail is not mounted during the wait, so it can't report another failure. The bar gets
  // `onChangeConvert`, which ends the wait.
  if (!video.isEndedConvert) {
    return (
      <View style={styles.entry}>
        <Icon name="icon_review_video_loading" label={t('cosmetics/review/videoPending')} size={360} />
        <UploadProgressBar autoFinish endTime={10_000} onChangeConvert={video.onChangeConvert} />
      </View>
    );
  }
  // The end of the video brings back the cover, from which it can be started again.
  if (isPlaying) {
    return (
      <DirectVideoPlayer
        uri={getVideoOutputUrl(item.video)}
        isMuted={isProduction()}
        isRepeat={false}
        onEnd={() => setPlaying(false)}
        style={[styles.entry, styles.dark]}
      />
    );
  }
  // A thumbnail that fails to load starts the wait through `onConverting`, which moves this entry
  // to the progress bar.
  return (
    <Pressable
      role="button"
      aria-label={t('review/media/video')}
      style={[styles.entry, styles.dark]}
      onPress={() => {
        video.onClickVideo();
        setPlaying(true);
      }}
    >
      <CachedImage
        source={{ uri: pictureOf(item) }}
        contentFit="contain"
        style={styles.entry}
        onError={video.onConverting}
        onLoadEnd={video.onChangeConvert}
      />
      <PlayCover size={50} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  entry: { width: SIDE, height: SIDE },
  dark: { backgroundColor: color.black },
  pages: {
    position: 'absolute',
    top: unit2x(15),
    right: unit2x(15),
    height: unit2x(18),
    paddingHorizontal: unit2x(7),
    borderRadius: unit2x(9),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  page: { ...font.baseR24, color: color.white },
  enlarge: {
    position: 'absolute',
    right: unit2x(12),
    bottom: unit2x(12),
    width: unit2x(28),
    height: unit2x(28),
    borderRadius: unit2x(14),
    backgroundColor: 'rgba(34,34,34,0.5)',
  },
});
