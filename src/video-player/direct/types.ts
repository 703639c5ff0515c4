import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { RemoteImage } from '@/components/Pictures';
import type { VideoViewProps } from '@/platform/video';

export interface VideoPlayerHandle {
  /** The `paused` property only pauses; this also plays on. */
  setPauseVideo: (paused: boolean) => void;
}

export interface VideoPlayerProps extends Omit<VideoViewProps, 'style' | 'ref' | 'onSeek'> {
  ref?: Ref<VideoPlayerHandle>;
  /** Fills the player, below its controls, until the first frame is there. */
  poster?: RemoteImage;
  /** No controls, and single taps do nothing. */
  preview?: boolean;
  /** Dims the video until it starts to load. */
  showOnStart?: boolean;
  isFullScreen?: boolean;
  toggleResizeModeOnFullscreen?: boolean;
  showFullscreenButton?: boolean;
  /** Milliseconds until the controls of a paused video go after a press on one of them. */
  controlTimeout?: number;
  /** Milliseconds. Above 0 the video follows a drag in steps of at least this length. */
  scrubbing?: number;
  seekColor?: string;
  backgroundStyle?: StyleProp<ViewStyle>;
  disablePlayPause?: boolean;
  disableTimer?: boolean;
  disableSeekbar?: boolean;
  disableVolume?: boolean;
  /** Gets the way to ask for the position, in seconds, once the player is there. */
  timeRef?: (time: { getCurrentTime: () => number }) => void;
  onPlay?: () => void;
  onPause?: () => void;
  onEnterFullscreen?: () => void;
  onExitFullscreen?: () => void;
  onHideControls?: () => void;
  /** A double tap: -1 on the left half, 1 on the right one. */
  onFastForward?: (direction: -1 | 1) => void;
}
