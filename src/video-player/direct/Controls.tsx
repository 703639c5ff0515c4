/*
 * Draws the play button in the middle of the player and a bottom row with the times, the seek bar
 * and the sound and fullscreen buttons. It keeps no state: presses and drags go out through
 * callbacks, and the picture changes once the owner passes new properties. Both animated parts
 * take their opacity from one shared value, while `isShown` decides whether touches reach them.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { cameByKey } from '@/platform/focus';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { ControlButton } from '../controls/ControlButton';
import { PlayerTime } from '../controls/PlayerTime';
import { SeekBar } from '../controls/SeekBar';
import type { VideoPlayerProps } from './types';

interface ControlsProps extends Pick<
  VideoPlayerProps,
  | 'disablePlayPause'
  | 'disableTimer'
  | 'disableSeekbar'
  | 'disableVolume'
  | 'showFullscreenButton'
  | 'seekColor'
> {
  opacity: SharedValue<number>;
  /** Only shown controls can be pressed. */
  isShown: boolean;
  paused: boolean;
  muted: boolean;
  isFullscreen: boolean;
  /**
   * Seconds, like `duration` and the times that the seek callbacks hand over.
   */
  time: number;
  duration: number;
  /** A key has brought the focus into the controls. */
  onReach: () => void;
  onTogglePlay: () => void;
  onToggleMute: () => void;
  onToggleFullscreen: () => void;
  onSeekStart: () => void;
  onSeekMove: (time: number) => void;
  onSeekRelease: (time: number) => void;
}

export function Controls({
  opacity,
  isShown,
  paused,
  muted,
  isFullscreen,
  time,
  duration,
  ...props
}: ControlsProps) {
  // Follows the shared value by itself, so a fade needs no new render of the controls.
  const shown = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // Used on both sides of the seek bar, first for the position and then for the length. With
  // `disableTimer` it gives false, which React draws as nothing.
  const timer = (seconds: number) => !props.disableTimer && <PlayerTime seconds={seconds} />;

  // A button's focus event bubbles up to the outer view, so one handler serves them all. With
  // `box-none` touches beside the animated parts reach what lies below; with `none` the buttons
  // let go at once, even while they are still fading.
  return (
    <View
      onFocus={({ target }) => cameByKey(target) && props.onReach()}
      style={[styles.cover, isShown ? styles.touchable : styles.untouchable]}
    >
      {!props.disablePlayPause && (
        <Animated.View style={shown}>
          <ControlButton
            source={paused ? images.icon_40_px_play : images.icon_40_px_hold}
            label={t(paused ? 'player/play' : 'player/pause')}
            size={40}
            onPress={props.onTogglePlay}
          />
        </Animated.View>
      )}
      <Animated.View style={[styles.bottom, shown]}>
        {timer(time)}
        {!props.disableSeekbar && (
          <SeekBar
            width={unit2x(180)}
            time={time}
            duration={duration}
            fill={props.seekColor}
            onStart={props.onSeekStart}
            onMove={props.onSeekMove}
            onRelease={props.onSeekRelease}
          />
        )}
        {timer(duration)}
        {!props.disableVolume && (
          <ControlButton
            source={muted ? images.icon_30_px_sound_off : images.icon_30_px_sound_on}
            label={t(muted ? 'player/unmute' : 'player/mute')}
            onPress={props.onToggleMute}
          />
        )}
        {props.showFullscreenButton && (
          <ControlButton
            source={images.icon_30_px_screen}
            label={t(isFullscreen ? 'player/exitFullscreen' : 'player/enterFullscreen')}
            onPress={props.onToggleFullscreen}
          />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  touchable: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  bottom: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: unit2x(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(10),
  },
});
