/*
 * Runs an embedded video and keeps the state that its controls show. The video plays while three
 * things agree: the person's wish in `isWanted`, the owner's `play` and a focused screen. Presses
 * change the wish, and reports from the player come back through `follow`, which corrects the wish
 * when the video was started or paused by other means. The position is polled, the length is asked
 * for when playing begins, and seeks go straight to the player through its ref.
 */
import { useIsFocused } from '@react-navigation/native';
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { EmbeddedVideo, type EmbeddedVideoHandle, type EmbeddedVideoState } from '@/platform/embeddedVideo';
import { useEvery } from '@/store/hooks/useEvery';
import { AnimatedHeightView } from './AnimatedHeightView';
import { CustomYouTubeController, type SeekDirection } from './CustomYouTubeController';
import type { YouTubePlayerProps } from './types';

const JUMP = 10;
/** For so long the site may still report what it did before the person's last press. */
const REPORTS_LAG = 300;

/** A video of the video site under the app's own controls. */
export function CustomYouTubePlayer({
  videoId,
  start,
  play = false,
  style,
  onReady,
  onError,
  onChangeState,
  onChangeFullscreen,
  onChangePlayStatus,
  heightAnimation,
  playbackRate = 1,
  onPlayBackRate = () => {},
  showControllerOptions = { playBackRate: false },
  isVisibleController = true,
  ref,
  ...controller
}: YouTubePlayerProps) {
  const video = useRef<EmbeddedVideoHandle>(null);
  const [state, setState] = useState({ mute: false, showControls: false });
  const [isWanted, setWanted] = useState(true);
  const [hasEnded, setEnded] = useState(false);
  const pressedAt = useRef(0);
  const [endTime, setEndTime] = useState(0);
  const [currentTime, setCurrentTime] = useState(0);
  const isFocused = useIsFocused();
  // Starts at 0 to match `showControls`, which starts as false.
  const viewController = useSharedValue(0);

  // Without a visible time there is no need to keep asking the player for its position.
  const isTimeShown = isVisibleController && !controller.simpleUI;
  useEvery(250, () => void video.current?.getCurrentTime().then(setCurrentTime), isTimeShown);

  // Each method reads the ref when called, so the handle also serves the new player that a changed
  // `videoId` brings. `play` only sets the wish; the `play` property and the focus still have
  // their say.
  useImperativeHandle(
    ref,
    () => ({
      seekTo: (seconds, allowSeekAhead) => video.current?.seekTo(seconds, allowSeekAhead),
      play: () => {
        setEnded(false);
        setWanted(true);
      },
      getCurrentTime: async () => video.current?.getCurrentTime() ?? 0,
      getDuration: async () => video.current?.getDuration() ?? 0,
    }),
    [],
  );

  function follow(report: EmbeddedVideoState) {
    if (report === 'playing') {
      void video.current?.getDuration().then(setEndTime);
      setEnded(false);
    }
    // After a press on pause at 1000 ms, a "playing" report at 1200 is late and can't undo the
    // press; one at 1400 counts again.
    const isLate = Date.now() - pressedAt.current < REPORTS_LAG;
    if (report === 'ended') {
      // The wish stays on and `hasEnded` alone turns the button to play. The next press then seeks
      // to 0 and clears `hasEnded`, with no change of the wish.
      setWanted(true);
      setEnded(true);
    }
    // Leaving the screen pauses the video too. Taking that report for a wish would keep the video
    // from playing on when the person comes back.
    if (report !== 'ended' && !isLate && isFocused && (report === 'playing' || report === 'paused'))
      setWanted(report === 'playing');
    onChangeState?.(report);
  }

  async function seekTo(target: SeekDirection | number) {
    if (typeof target === 'number') {
      // Shows the new time at once instead of at the next poll.
      setCurrentTime(target);
      video.current?.seekTo(target, true);
      return;
    }
    const position = await video.current?.getCurrentTime();
    if (!position || position <= 0) return;
    const time = position + (target === 'prev' ? JUMP : -JUMP);
    // Jumps that miss the video are dropped, not shortened: from 4 seconds a jump back would give
    // -6. `endTime` is 0 until the first "playing" report, so no jump passes before that.
    if (time >= 0 && time < endTime) video.current?.seekTo(time, true);
  }

  const height = style?.height ?? 0;
  return (
    <View style={styles.player}>
      <AnimatedHeightView height={height} heightAnimation={heightAnimation}>
        <EmbeddedVideo
          key={videoId}
          ref={video}
          videoId={videoId}
          height={height}
          play={isWanted && play && isFocused}
          mute={state.mute}
          playbackRate={playbackRate}
          start={start}
          preventFullScreen
          color="white"
          showTitle
          onReady={onReady}
          onError={onError}
          onChangeState={follow}
          onChangeFullscreen={onChangeFullscreen}
        />
      </AnimatedHeightView>
      {isVisibleController && (
        <CustomYouTubeController
          {...controller}
          {...state}
          viewController={viewController}
          videoPlayStatus={isWanted && !hasEnded}
          currentTime={currentTime}
          endTime={endTime}
          seekTo={(target) => void seekTo(target)}
          onToggleVolume={() => setState((before) => ({ ...before, mute: !before.mute }))}
          onTouchScreenShowControls={() =>
            setState((before) => ({ ...before, showControls: !before.showControls }))
          }
          onChangePlayerState={(change) => setState((before) => ({ ...before, ...change }))}
          onChangePlayStatus={() => {
            pressedAt.current = Date.now();
            if (hasEnded) {
              video.current?.seekTo(0, true);
              setEnded(false);
            } else setWanted((before) => !before);
            onChangePlayStatus?.();
          }}
          playbackRate={playbackRate}
          onPlayBackRate={onPlayBackRate}
          showControllerOptions={showControllerOptions}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ player: { width: '100%', backgroundColor: '#000' } });
