/*
 * Shows the videos in a full-screen carousel and tracks which page has been snapped to. That index
 * makes one page current, and the others stay paused. When a video ends, its page reports its own
 * index, and the viewer either moves on or, after the last one, goes back with a short delay.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Carousel, type CarouselRef } from '@/components/Carousel';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import type { ScreenProps } from '@/components/screens';
import { orientation } from '@/platform/orientation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { color, isIPhoneX, unit2x, windowH } from '@/theme';
import { images } from '@/theme/images';
import { useTimer } from '@/video-player/controls/useTimer';
import { VideoCarousel, type VideoComment } from './VideoCarousel';

/**
 * Time between the end of the last video and leaving the screen.
 */
const CLOSING_DELAY = 500;

/** People's videos, one after the other over the whole screen. It closes after the last one. */
export default function VideoCommentsViewer({ route }: ScreenProps<'VideoCommentsViewer'>) {
  const { comments = [], idx = 0 } = route.params ?? {};
  const screen = useScreen();
  const carousel = useRef<CarouselRef>(null);
  // Follows `onSnapToItem`, so playback changes over once the carousel reports the new page,
  // whether it was swiped or moved by `next()`.
  const [videoIdx, setVideoIdx] = useState(comments[idx] ? idx : 0);
  const closing = useTimer();
  // `void` makes the effect return undefined; React would take any other result for a clean-up
  // function.
  useEffect(() => void orientation.lock('PORTRAIT'), []);

  // With three videos, the ends of 0 and 1 move the carousel on, and the end of 2 starts the
  // timer.
  function onVideoEnd(index: number) {
    if (index === comments.length - 1) closing.start(CLOSING_DELAY, () => screen.goBack());
    else carousel.current?.next();
  }

  const renderVideo = ({ item, index }: { item: VideoComment; index: number }) => (
    <VideoCarousel item={item} isCurrent={index === videoIdx} onVideoEnd={() => onVideoEnd(index)} />
  );

  // With no comments the carousel is left out, but the top bar stays, so the screen can still be
  // closed.
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle="light-content" />
      {comments.length > 0 && (
        <Carousel
          ref={carousel}
          data={comments}
          width={unit2x(360)}
          height={windowH()}
          defaultIndex={idx}
          renderWindowSize={3}
          onSnapToItem={setVideoIdx}
          renderItem={renderVideo}
        />
      )}
      <View style={styles.top}>
        <Image source={images.icon_play} style={styles.icon} />
        <Pressable role="button" aria-label={t('close')} onPress={() => screen.goBack()}>
          <Image source={images.icon_close_video} style={styles.icon} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The bar lies over the video. `box-none` leaves the space between its two icons open to touches
 * on the player.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.black2 },
  top: {
    position: 'absolute',
    top: unit2x(isIPhoneX() ? 39 : 25),
    left: unit2x(12),
    right: unit2x(12),
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  icon: { width: unit2x(40), height: unit2x(40) },
});
