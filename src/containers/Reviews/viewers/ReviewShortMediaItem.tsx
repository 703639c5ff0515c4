/*
 * Shows one video as a stack of layers, where a later layer covers an earlier one: the player, a
 * full-size press area, then the poster or the fading button, the loading cover and the progress
 * bar. Whether it plays, how opaque the button is and how wide the bar is come from the parent
 * through Playback, and presses and progress go back through its callbacks. The one state kept
 * here is whether the player still has to show its first picture.
 */
import { useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { isProduction } from '@/config/environment';
import { MediaPicture } from '@/entities/review/media/MediaTile';
import type { VideoProgress } from '@/platform/video';
import { t } from '@/store/texts';
import { isAndroid } from '@/store/utils/platform';
import { color, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { DirectVideoPlayer } from '@/video-player/direct/DirectVideoPlayer';

/** What the pager around the video decides. */
export interface Playback {
  /**
   * Mounts the player. While false, neither the player nor its press area exists, so no progress
   * arrives.
   */
  showVideoPlayer: boolean;
  /**
   * Drives the player's pause flag, the button's icon and label, and on Android the poster.
   */
  videoPlay: boolean;
  /** The opacity of the play and pause button. */
  showViewControllerValue: Animated.Value;
  /**
   * A width in percent, such as '25%', so the bar needs no measuring of its parent.
   */
  currentProgressBar: Animated.AnimatedInterpolation<string>;
  onClickVideoPlayPause: () => void;
  onClickVideoScreen: () => void;
  /**
   * Takes the played share from 0 to 1; the end of the video reports exactly 1.
   */
  onChangeProgressBar: (fraction: number) => void;
  /** The video has loaded. */
  initChangeVideoPlayStatus: () => void;
}

/**
 * Turns the player's times into the share played: 3 seconds of a seekable 12 give 0.25. A zero
 * duration gives 1, which also avoids dividing by zero.
 */
function fractionOf({ currentTime, playableDuration, seekableDuration }: VideoProgress) {
  // Checked before the durations, because at the very start they may still be zero and would
  // otherwise fill the bar.
  if (currentTime === 0) return 0;
  return (!isAndroid() && playableDuration === 0) || seekableDuration === 0
    ? 1
    : currentTime / seekableDuration;
}

const hitSlop = getHitslop(10, 10, 10, 10);

/** A review's video with its poster, its one button and its progress. Fills its parent. */
export function ReviewShortMediaItem({
  videoUrl,
  thumbnailUrl,
  ...playback
}: Playback & { videoUrl: string; thumbnailUrl: string }) {
  const { videoPlay, showVideoPlayer } = playback;
  // One-way: the player's first ready picture clears it, and nothing sets it again while this
  // component stays mounted. Until then progress is ignored, the bar has no width and the fading
  // button is not drawn.
  const [isLoading, setLoading] = useState(true);
  // Built once and placed in either the poster layer or the fading layer; the two exclude each
  // other, so there is one button at a time.
  const button = (
    <Pressable
      role="button"
      aria-label={t(videoPlay ? 'player/pause' : 'player/play')}
      hitSlop={hitSlop}
      onPress={playback.onClickVideoPlayPause}
    >
      <Image source={videoPlay ? images.icon_40_px_hold : images.icon_40_px_play} style={styles.button} />
    </Pressable>
  );
  // On Android a paused video is hidden behind its poster. The button there is fully opaque and
  // does not follow showViewControllerValue.
  const showsPoster = isAndroid() && !videoPlay;

  return (
    <View style={styles.page}>
      {showVideoPlayer && (
        <>
          <DirectVideoPlayer
            uri={videoUrl}
            style={[styles.page, styles.cover]}
            resizeMode="contain"
            pauseVideo={!videoPlay}
            isMuted={isProduction()}
            isRepeat={false}
            onLayout={playback.initChangeVideoPlayStatus}
            onReadyForDisplay={() => setLoading(false)}
            onProgress={(progress) =>
              videoPlay && !isLoading && playback.onChangeProgressBar(fractionOf(progress))
            }
            onEnd={() => playback.onChangeProgressBar(1)}
          />
          <Pressable
            role="button"
            aria-label={t('review/media/video')}
            onPress={playback.onClickVideoScreen}
            style={styles.layer}
          />
        </>
      )}
      {showsPoster ? (
        <View style={[styles.layer, styles.cover]}>
          <MediaPicture uri={thumbnailUrl} contentFit="contain" />
          {button}
        </View>
      ) : (
        !isLoading && (
          <Animated.View
            style={[styles.layer, styles.controls, { opacity: playback.showViewControllerValue }]}
          >
            {button}
          </Animated.View>
        )
      )}
      {isLoading && showVideoPlayer && (
        <View style={[styles.layer, styles.cover]}>
          <LoadingWindow />
        </View>
      )}
      <Animated.View style={[styles.progress, { width: isLoading ? 0 : playback.currentProgressBar }]} />
    </View>
  );
}

/**
 * The controls layer uses box-none so that a press beside the button falls through to the press
 * area below, which toggles the controls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: unit2x(360) },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  cover: { backgroundColor: color.black },
  controls: { pointerEvents: 'box-none' },
  button: { width: unit2x(50), height: unit2x(50) },
  progress: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: unit2x(3),
    backgroundColor: color.primary_pink,
  },
});
