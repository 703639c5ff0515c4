/*
 * Joins the platform's video view with the app's controls and holds the state both need: paused,
 * muted, resize mode, fullscreen, loading and length. Events of the video view update that state
 * first and then go on to the outside callbacks. `useFading` decides when controls and veil show,
 * and `useSeeking` filters progress reports and carries out drags. Presses on the controls come
 * back here, change the state and restart or stop the timers that hide the controls.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { LoadingSpinner } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import { VideoView, type VideoHandle } from '@/platform/video';
import { useOnMount } from '@/store/hooks/timing';
import { windowW } from '@/theme';
import { useDoubleClickHandler } from '../controls/doubleClick';
import { useTimer } from '../controls/useTimer';
import { Controls } from './Controls';
import type { VideoPlayerProps } from './types';
import { useFading } from './useFading';
import { useSeeking } from './useSeeking';

const DOUBLE_TAP = 300;

/** Plays a video file under the app's own controls. */
export function VideoPlayer({
  paused: isPausedFromOutside = false,
  muted: startsMuted = false,
  resizeMode: firstResizeMode = 'contain',
  isFullScreen = false,
  toggleResizeModeOnFullscreen = true,
  preview = false,
  showOnStart = true,
  controlTimeout,
  scrubbing = 0,
  backgroundStyle,
  poster,
  timeRef,
  ref,
  ...props
}: VideoPlayerProps) {
  const video = useRef<VideoHandle>(null);
  const [paused, setPaused] = useState(isPausedFromOutside);
  const [muted, setMuted] = useState(startsMuted);
  const [resizeMode, setResizeMode] = useState(firstResizeMode);
  // A video that begins with `cover` counts as fullscreen, so the first press on the fullscreen
  // button leaves it.
  const [isFullscreen, setFullscreen] = useState(isFullScreen || firstResizeMode === 'cover');
  const [isLoading, setLoading] = useState(false);
  // Set once and not taken back, so the poster stays away after the first frame.
  const [hasFrame, setHasFrame] = useState(false);
  const [duration, setDuration] = useState(0);
  const fading = useFading(showOnStart, controlTimeout);
  // Separate from the timer inside `fading`: stopping one leaves the other running, which is why a
  // drag has to stop both.
  const timeOut = useTimer();
  const seeking = useSeeking({
    video,
    paused,
    setPaused,
    step: scrubbing,
    isLoading,
    duration,
    isTimeShown: !preview,
    onEnd: props.onEnd,
  });

  useEffect(() => {
    if (isPausedFromOutside) setPaused(true);
  }, [isPausedFromOutside]);
  // The state setter keeps its identity, so the handle needs no dependencies. Calls through it
  // don't trigger `onPlay` or `onPause`.
  useImperativeHandle(ref, () => ({ setPauseVideo: setPaused }), []);
  // The function is handed out once but reads the ref at each call, so its answer stays current.
  useOnMount(() => timeRef?.({ getCurrentTime: () => seeking.position.current }));

  /** Controls of a paused video go after a while without a press. */
  function waitForPress() {
    // `paused` is the value before the press. A press on play therefore still starts the wait, and
    // a press on pause cancels it.
    if (!paused) {
      timeOut.stop();
      return;
    }
    timeOut.start(controlTimeout ?? 1800, () => {
      fading.hide();
      props.onHideControls?.();
    });
  }

  function tapScreen() {
    if (preview) return;
    if (fading.showControls) fading.hide();
    else {
      fading.show();
      // Controls called up over a paused video get no end time here and stay until something else
      // hides them.
      if (!paused) fading.hideLater();
    }
  }

  function tapTwice({ nativeEvent }: GestureResponderEvent) {
    props.onFastForward?.(nativeEvent.locationX < windowW() / 2 ? -1 : 1);
  }
  const onTap = useDoubleClickHandler(DOUBLE_TAP)(tapScreen, tapTwice);

  function togglePlay() {
    waitForPress();
    setPaused(!paused);
    if (paused) {
      props.onPlay?.();
      // Ends pressing at once, while the controls remain visible until `hideLater` fades them.
      fading.setShowControls(false);
      fading.hideLater();
    } else {
      props.onPause?.();
      // Cancels a hide that an earlier tap has set going, which would otherwise take the controls
      // from the paused video.
      fading.stay();
      fading.show();
    }
  }

  function changeFullscreen(to: boolean) {
    setFullscreen(to);
    if (toggleResizeModeOnFullscreen) setResizeMode(to ? 'cover' : 'contain');
  }

  // Whoever gave it the screen may take it back, as with the back key.
  const [givenFullscreen, setGivenFullscreen] = useState(isFullScreen);
  // Setting state while rendering makes React render again at once. The remembered value ends the
  // loop: when the property goes from false to true, the second pass finds both true. No enter or
  // exit callback is called, since the change came from outside.
  if (givenFullscreen !== isFullScreen) {
    setGivenFullscreen(isFullScreen);
    changeFullscreen(isFullScreen);
  }

  function toggleFullscreen() {
    waitForPress();
    changeFullscreen(!isFullscreen);
    // Still the value of the render before the press, so true means that fullscreen is being left.
    if (isFullscreen) props.onExitFullscreen?.();
    else props.onEnterFullscreen?.();
  }

  const dimmed = useAnimatedStyle(() => ({ opacity: fading.veil.get() }));

  // The outside properties are spread first so that the handlers after them win; each of these
  // passes its event on itself.
  return (
    <View style={[styles.container, backgroundStyle]}>
      <VideoView
        {...props}
        ref={video}
        paused={paused}
        muted={muted}
        resizeMode={resizeMode}
        style={styles.fill}
        onLoadStart={() => {
          setLoading(true);
          fading.hide();
          props.onLoadStart?.();
        }}
        onLoad={(loaded) => {
          setDuration(loaded.duration);
          setLoading(false);
          props.onLoad?.(loaded);
        }}
        onProgress={(progress) => {
          // Reports that `useSeeking` rejects, those during an unfinished seek of a drag, don't
          // reach the outside either.
          if (seeking.progress(progress.currentTime)) props.onProgress?.(progress);
        }}
        onSeek={seeking.arrive}
        onEnd={() => {
          // People who have controls can play it again.
          if (!preview && !props.repeat) {
            setPaused(true);
            fading.show();
          }
          props.onEnd?.();
        }}
        onError={(error) => {
          setLoading(false);
          props.onError?.(error);
        }}
        onReadyForDisplay={() => {
          setHasFrame(true);
          props.onReadyForDisplay?.();
        }}
      />
      {poster && !hasFrame && <CachedImage source={poster} style={styles.fill} />}
      <Animated.View style={[styles.fill, styles.veil, dimmed]} />
      {isLoading && <LoadingSpinner customStyle={[styles.fill, styles.untouchable]} />}
      {/* A preview that waits for no tap leaves it to the card or page around it. */}
      {(!preview || props.onFastForward) && (
        <View style={styles.fill} onStartShouldSetResponder={() => true} onResponderRelease={onTap} />
      )}
      {!preview && (
        <Controls
          {...props}
          opacity={fading.controls}
          isShown={fading.showControls}
          paused={paused}
          muted={muted}
          isFullscreen={isFullscreen}
          time={Math.min(seeking.shownTime, duration)}
          duration={duration}
          onReach={() => !fading.showControls && tapScreen()}
          onTogglePlay={togglePlay}
          onToggleMute={() => {
            waitForPress();
            setMuted(!muted);
          }}
          onToggleFullscreen={toggleFullscreen}
          onSeekStart={() => {
            // Both timers must stop, or the controls could vanish in the middle of the drag.
            timeOut.stop();
            fading.stay();
            seeking.start();
          }}
          onSeekMove={(time) => {
            fading.show();
            seeking.move(time);
          }}
          onSeekRelease={(time) => {
            if (!paused) fading.hideLater();
            seeking.release(time);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: '#fff', overflow: 'hidden' },
  fill: { position: 'absolute', inset: 0 },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.35)', pointerEvents: 'none' },
  untouchable: { pointerEvents: 'none' },
});
