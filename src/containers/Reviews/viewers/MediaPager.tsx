/*
 * Turns a list of media pages into a carousel. `ReviewMediaDetailItem` picks the player or the
 * zoomable photo for a page, and the scale a photo reports comes back as state that decides
 * whether the carousel may scroll. The playback state belongs to the caller, who hears of a page
 * change through `onIndexChange` and can draw over a page with `renderOver`.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { ImageZoomViewer, STANDARD_SCALE_VALUE } from '@/components/Zoom/ImageZoomViewer';
import { MediaPicture } from '@/entities/review/media/MediaTile';
import { layout, unit2x } from '@/theme';
import { ReviewShortMediaItem, type Playback } from './ReviewShortMediaItem';

export interface MediaPage {
  /** The photo, or the video's thumbnail. */
  uri: string;
  /**
   * Decides the kind of page: with it the page is a video, so callers leave it undefined for a
   * photo.
   */
  videoUrl?: string;
}

interface MediaPagerProps<Page> {
  pages: Page[];
  startIndex: number;
  playback: Playback;
  onIndexChange: (index: number) => void;
  renderOver?: (page: Page) => ReactNode;
}

interface ItemProps {
  item: MediaPage;
  playback: Playback;
  onScaleChange: (scale: number) => void;
}

const ReviewMediaDetailItem = ({ item: { uri, videoUrl }, playback, onScaleChange }: ItemProps) =>
  videoUrl ? (
    <ReviewShortMediaItem {...playback} videoUrl={videoUrl} thumbnailUrl={uri} />
  ) : (
    <ImageZoomViewer onScaleChange={onScaleChange}>
      <MediaPicture uri={uri} contentFit="contain" />
    </ImageZoomViewer>
  );

/** Photos to zoom into and a video to play, a page each. Fills its parent. */
export function MediaPager<Page extends MediaPage>({
  pages,
  startIndex,
  playback,
  onIndexChange,
  renderOver,
}: MediaPagerProps<Page>) {
  // The carousel needs a height in numbers, so it waits until this is above 0. A later layout of 0
  // keeps the old value, and the carousel stays mounted on its page.
  const [height, setHeight] = useState(0);
  const [scale, onScaleChange] = useState(1);
  // Given to every page but the one at index 0, so a video has to come first to get the real
  // playback.
  const idle = { ...playback, showVideoPlayer: false, videoPlay: false };

  return (
    <View style={layout.flex} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)}>
      {height > 0 && (
        <Carousel
          data={pages}
          loop={false}
          width={unit2x(360)}
          height={height}
          defaultIndex={startIndex}
          scrollEnabled={scale <= STANDARD_SCALE_VALUE}
          onIndexChange={onIndexChange}
          renderItem={({ item, index }) => (
            <View style={{ height }}>
              <ReviewMediaDetailItem
                item={item}
                playback={index === 0 ? playback : idle}
                onScaleChange={onScaleChange}
              />
              {renderOver?.(item)}
            </View>
          )}
        />
      )}
    </View>
  );
}
