/*
 * Lays controls over an embedded video and turns presses into calls to the owner, which holds the
 * play state, the times and `showControls`. Visibility has two halves that must change together:
 * `viewController` is the opacity, and `showControls` decides what a press means. The buttons in
 * the middle stay pressable at opacity 0, so their handlers look at `showControls` first, while
 * the bottom row refuses touches when hidden. Presses on the dimmed area go to `tapScreen` from
 * `useOverlay`, which also supplies the fades and the way to keep the controls from leaving.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { TouchArea } from '@/components/Layout';
import { cameByKey } from '@/platform/focus';
import { t } from '@/store/texts';
import { getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { ControlButton } from '../controls/ControlButton';
import { useDoubleClickHandler } from '../controls/doubleClick';
import { PlayerTime } from '../controls/PlayerTime';
import { DragToSeek } from './DragToSeek';
import { Ripple, SeekSign, useFeedback } from './feedback';
import { SoundAndSpeed } from './SoundAndSpeed';
import { useOverlay } from './useOverlay';

/** Ten seconds: "prev" is forward, "back" is backward. */
export type SeekDirection = 'prev' | 'back';

interface CustomYouTubeControllerProps {
  mute: boolean;
  onToggleVolume: () => void;
  currentTime: number;
  /** Seconds; 0 until known. */
  endTime: number;
  /**
   * Whether the video is meant to play, which can run ahead of what it really does.
   */
  videoPlayStatus: boolean;
  showControls: boolean;
  /** The opacity of the controls. */
  viewController: SharedValue<number>;
  /**
   * A switch, not a command to show: `CustomYouTubePlayer` turns `showControls` to its opposite at
   * each call.
   */
  onTouchScreenShowControls: () => void;
  onChangePlayStatus: () => void;
  onChangePlayerState: (change: { showControls: boolean }) => void;
  /**
   * A number is a time in seconds, a direction a jump from the present position.
   */
  seekTo: (target: SeekDirection | number) => void;
  /**
   * Leaves only sound and speed in the bottom row, without times and seek bar.
   */
  simpleUI?: boolean;
  onClickClose?: () => void;
  /**
   * Has an effect only together with `simpleUI`.
   */
  showCloseButton?: boolean;
  playbackRate: number;
  onPlayBackRate: (rate: number) => void;
  showControllerOptions: { playBackRate: boolean };
}

/** The app's own controls over a video of the video site. */
export function CustomYouTubeController({
  currentTime,
  endTime,
  videoPlayStatus,
  showControls,
  viewController,
  onTouchScreenShowControls,
  onChangePlayStatus,
  onChangePlayerState,
  seekTo,
  simpleUI = false,
  onClickClose,
  showCloseButton = false,
  showControllerOptions,
  ...soundAndSpeed
}: CustomYouTubeControllerProps) {
  // Sets the value outright, so calling it twice does no harm, unlike `onTouchScreenShowControls`.
  const hide = () => onChangePlayerState({ showControls: false });
  const { fade, stay, tapScreen } = useOverlay({
    viewController,
    videoPlayStatus,
    showControls,
    onTouchScreenShowControls,
    onHide: hide,
  });
  // One feedback for each button, so that a quick change from one to another doesn't cut off the
  // first animation.
  const back = useFeedback();
  const forward = useFeedback();
  const middle = useFeedback();
  const onPress = useDoubleClickHandler();
  const shown = useAnimatedStyle(() => ({ opacity: viewController.get() }));

  // Builds the press handler for one side. With the controls shown, a single and a double press
  // both seek; with them hidden, a single press goes to `tapScreen` and only a double one seeks.
  function pressSide(feedback: typeof back, direction: SeekDirection) {
    const seek = () => {
      // Plays without waiting for the seek, so the sign also shows when the owner drops the jump,
      // as it does for one to before the start.
      feedback.play();
      seekTo(direction);
    };
    return onPress(showControls ? seek : tapScreen, seek);
  }

  function pressMiddle() {
    // The first press only brings the controls, which go by themselves.
    if (!showControls) {
      tapScreen();
      return;
    }
    // Stops the pending hide first, or it could take the controls away just after the video was
    // paused.
    stay();
    // The controls are shown at this point, so the switch turns them off for a video that is about
    // to play.
    if (!videoPlayStatus) onTouchScreenShowControls();
    // `videoPlayStatus` is the state before the press: pausing brings the opacity to 1, playing on
    // brings it to 0.
    fade(videoPlayStatus ? 1 : 0);
    middle.play();
    onChangePlayStatus();
  }

  // Stands in both layouts below, alone or after the times and the seek bar.
  const sound = <SoundAndSpeed {...soundAndSpeed} showsSpeeds={showControllerOptions.playBackRate} />;

  return (
    <View style={[styles.cover, styles.passing]}>
      <Animated.View
        onFocus={({ target }) => cameByKey(target) && !showControls && tapScreen()}
        style={[styles.cover, shown]}
      >
        <TouchArea onPress={tapScreen} style={[styles.cover, styles.dimmed]} />
        <View style={[styles.cover, styles.center, styles.passing]}>
          <ControlButton
            source={images.icon_40_px_back}
            label={t('player/back')}
            size={40}
            hitSlop={getHitslop(10, 10, 10, 10)}
            onPress={pressSide(back, 'back')}
          />
          <View>
            <Ripple feedback={middle.value} />
            <ControlButton
              source={videoPlayStatus ? images.icon_40_px_hold : images.icon_40_px_play}
              label={t(videoPlayStatus ? 'player/pause' : 'player/play')}
              size={40}
              hitSlop={getHitslop(10, 15, 10, 15)}
              onPress={pressMiddle}
            />
          </View>
          <ControlButton
            source={images.icon_40_px_pre}
            label={t('player/forward')}
            size={40}
            hitSlop={getHitslop(10, 10, 10, 10)}
            onPress={pressSide(forward, 'prev')}
          />
        </View>
        <View style={[styles.bottom, showControls ? styles.passing : styles.untouchable]}>
          {simpleUI ? (
            sound
          ) : (
            <>
              <PlayerTime seconds={currentTime} />
              <DragToSeek
                time={currentTime}
                duration={endTime}
                videoPlayStatus={videoPlayStatus}
                seekTo={seekTo}
                onChangePlayStatus={onChangePlayStatus}
                onGrasp={stay}
                fade={fade}
                onTap={onTouchScreenShowControls}
                onDrop={hide}
              />
              <PlayerTime seconds={endTime} />
              {sound}
            </>
          )}
        </View>
        {simpleUI && showCloseButton && (
          <ControlButton
            source={images.ic_12_delete_dark}
            label={t('player/close')}
            size={12}
            style={styles.close}
            onPress={() => onClickClose?.()}
          />
        )}
      </Animated.View>
      {/* Not faded with the rest: a seek shows also while the controls are hidden. */}
      <View style={[styles.cover, styles.center, styles.untouchable]}>
        <SeekSign feedback={back.value} source={images.icon_40_px_back} />
        <View style={styles.middle} />
        <SeekSign feedback={forward.value} source={images.icon_40_px_pre} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0 },
  /** Lets touches through between its buttons. */
  passing: { pointerEvents: 'box-none' },
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  untouchable: { pointerEvents: 'none' },
  center: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: unit2x(50) },
  middle: { width: unit2x(40), height: unit2x(40) },
  bottom: {
    position: 'absolute',
    left: unit2x(8),
    bottom: unit2x(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(10),
  },
  // The cross stands 12 units from both edges, with room for a finger around it.
  close: { position: 'absolute', right: 0, bottom: 0, padding: unit2x(12) },
});
