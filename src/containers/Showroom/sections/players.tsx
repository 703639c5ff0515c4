/*
 * Plays two videos: a player with controls on top and a plain one in a pressable card below. The
 * fullscreen flag steers the player's style, the back handler and whether the lower part is
 * mounted, and it changes together with the orientation lock. A playback error swaps the upper
 * player for an error view.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/components/Animation';
import { CommonError } from '@/components/Loading';
import { Shelf } from '@/components/Shelf';
import { orientation } from '@/platform/orientation';
import { getVideoOutputUrl } from '@/store/urls/media';
import { layout, unit2x } from '@/theme';
import { DirectVideoPlayer, VideoPlayer } from '@/video-player';

export const title = '영상';

export function Content() {
  const [isFullscreen, setFullscreen] = useState(false);
  // Setting this unmounts the player, so clearing it through retry mounts a new one instead of
  // reusing the failed one.
  const [hasFailed, setFailed] = useState(false);
  // Drives only the card's video, as the upper player has a constant paused prop. aria-checked is
  // its inverse, so the switch reads as on while the video plays.
  const [isPaused, setPaused] = useState(false);

  // Serves both the player's exit control and the back button. Returning true follows React
  // Native's convention for a handled back press, which keeps the page open.
  function leaveFullscreen() {
    setFullscreen(false);
    void orientation.lock('PORTRAIT');
    return true;
  }
  useBackHandler(leaveFullscreen, isFullscreen);

  return (
    <View style={layout.flex}>
      {hasFailed ? (
        <CommonError error="badRequest" onRetry={() => setFailed(false)} />
      ) : (
        <VideoPlayer
          source={{ uri: getVideoOutputUrl('showroom.mp4') }}
          muted
          paused
          showOnStart
          showFullscreenButton
          isFullScreen={isFullscreen}
          seekColor="#f917f9"
          backgroundStyle={[styles.player, isFullscreen && styles.fullscreen]}
          onEnterFullscreen={() => {
            // The counterpart of leaveFullscreen, which undoes both steps. The lock is not
            // awaited, so the layout can change before the device has turned.
            setFullscreen(true);
            void orientation.lock('LANDSCAPE');
          }}
          onExitFullscreen={leaveFullscreen}
          onError={() => setFailed(true)}
        />
      )}
      {!isFullscreen && (
        <View style={styles.rest}>
          <Shelf name="DirectVideoPlayer">
            <Pressable
              aria-label="배경 영상"
              role="switch"
              aria-checked={!isPaused}
              onPress={() => setPaused(!isPaused)}
              style={styles.card}
            >
              <DirectVideoPlayer
                uri={getVideoOutputUrl('sample.mp4')}
                pauseVideo={isPaused}
                style={styles.card}
                resizeMode="cover"
              />
            </Pressable>
          </Shelf>
        </View>
      )}
    </View>
  );
}

/**
 * fullscreen follows player in the style array and so wins: height 'auto' cancels the fixed height
 * and flex: 1 takes the space freed by the lower part. The black background stays in both modes.
 */
const styles = StyleSheet.create({
  player: { height: unit2x(270), backgroundColor: '#000' },
  fullscreen: { flex: 1, height: 'auto' },
  rest: { paddingHorizontal: unit2x(15) },
  card: { width: unit2x(160), height: unit2x(220), borderRadius: unit2x(12) },
});
