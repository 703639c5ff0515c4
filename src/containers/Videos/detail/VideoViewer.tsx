/*
 * Shows the video, or after a failure its still with a retry button. What the player reports
 * drives the movie timer, the error alert and the full-screen state. Full screen is handled by an
 * effect that locks landscape and whose cleanup turns everything back.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type Ref } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { RetryButton } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import { appState } from '@/platform/appState';
import { orientation } from '@/platform/orientation';
import { getYoutubeThumbnailVideoOnly } from '@/store/urls/content';
import { color, layout, unit } from '@/theme';
import { YouTubePlayerAdapter, type YouTubePlayerHandle } from '@/video-player';
import { startMovieTimer, stopMovieTimer } from '@/video-player/movieTimer';
import { activateFullScreenKeepAwake, deactivateFullScreenKeepAwake, showVideoErrorAlert } from './aids';

interface VideoViewerProps {
  ref: Ref<YouTubePlayerHandle>;
  videoId: string;
  start: number;
  /** Leaves the still in the player's place. */
  videoPlayError: boolean;
  onError: () => void;
  onRetry: () => void;
}

const HEIGHT = unit(404);
/**
 * Milliseconds to wait after asking for portrait before the height changes.
 */
const TURNING_TIME = 500;

function useFullscreen() {
  const [isFullscreen, onChangeFullscreen] = useState(false);
  // After the screen has turned back, the site's player lays itself out anew only when its height changes.
  const [nudge, setNudge] = useState(0);
  useEffect(() => {
    // Without a cleanup from this branch, the first render neither locks portrait nor changes the
    // height; that happens only after a real stretch in full screen.
    if (!isFullscreen) return undefined;
    void orientation.lock('LANDSCAPE');
    activateFullScreenKeepAwake();
    // Runs when full screen ends and also when the player goes away during it, so the app is not
    // left in landscape with its status bar hidden.
    return () => {
      deactivateFullScreenKeepAwake();
      StatusBar.setHidden(false);
      void orientation.lock('PORTRAIT');
      // Flips between 0 and 1, so the height goes to `HEIGHT + 1` after one return and back to
      // `HEIGHT` after the next. It differs each time but never creeps upwards.
      setTimeout(() => setNudge((old) => 1 - old), TURNING_TIME);
    };
  }, [isFullscreen]);
  return { isFullscreen, onChangeFullscreen, height: HEIGHT + nudge };
}

/** The page's player. It plays only while its page is in front, so two videos never sound together. */
export function VideoViewer({ ref, videoId, start, videoPlayError, onError, onRetry }: VideoViewerProps) {
  const isFocused = useIsFocused();
  const [isInForeground, setInForeground] = useState(true);
  const [playbackRate, setPlaybackRate] = useState(1);
  const { isFullscreen, onChangeFullscreen, height } = useFullscreen();

  // Every state but `active` counts as background, including the brief `inactive` on iOS.
  useEffect(() => appState.onChange((state) => setInForeground(state === 'active')), []);
  // The function itself is the cleanup: nothing happens on mount, and the timer stops on unmount.
  useEffect(() => stopMovieTimer, []);

  // Comes after all the hooks, as their order must not change. The player is unmounted here, so a
  // retry mounts a new one that begins at `start` again, while the chosen playback rate is kept in
  // this component.
  if (videoPlayError) {
    return (
      <View style={styles.still}>
        <CachedImage
          source={{ uri: getYoutubeThumbnailVideoOnly(videoId) }}
          style={StyleSheet.absoluteFill}
        />
        <RetryButton isDark onPress={onRetry} />
      </View>
    );
  }
  return (
    <View style={[styles.stage, isFullscreen && styles.fullscreen]}>
      <YouTubePlayerAdapter
        ref={ref}
        videoId={videoId}
        start={start}
        play={isFocused && isInForeground}
        style={{ height }}
        customControls
        simpleUI
        showControllerOptions={{ playBackRate: true }}
        playbackRate={playbackRate}
        onPlayBackRate={setPlaybackRate}
        onChangeState={(state) => (state === 'playing' ? startMovieTimer() : stopMovieTimer())}
        onChangeFullscreen={onChangeFullscreen}
        onError={() => {
          // Stopped here because `onError` leads to the still, and a removed player reports no
          // further state that could stop the timer. The alert is held back while another screen
          // is in front.
          stopMovieTimer();
          onError();
          if (isFocused) showVideoErrorAlert();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { backgroundColor: color.black },
  fullscreen: { height: unit(720) },
  still: {
    ...layout.center,
    width: unit(720),
    height: HEIGHT,
    borderRadius: unit(16),
    overflow: 'hidden',
  },
});
