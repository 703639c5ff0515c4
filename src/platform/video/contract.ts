import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoLoad {
  /** Seconds. */
  duration: number;
  naturalSize: { width: number; height: number };
}

/** All in seconds. */
export interface VideoProgress {
  currentTime: number;
  /** How far the video is loaded. */
  playableDuration: number;
  seekableDuration: number;
}

export interface VideoHandle {
  /** Goes to a second; with a tolerance (seconds) a frame nearby will do, which is faster. */
  seek: (seconds: number, tolerance?: number) => void;
}

export type ResizeMode = 'contain' | 'cover';

export interface VideoViewProps {
  source: { uri: string };
  paused?: boolean;
  muted?: boolean;
  /** From 0 to 1. */
  volume?: number;
  rate?: number;
  resizeMode?: ResizeMode;
  repeat?: boolean;
  /** Off: the video waits while the app is in the background. */
  playInBackground?: boolean;
  /** Off: it also waits while the system covers the app, as with a call that comes in. */
  playWhenInactive?: boolean;
  /** Seconds to load before playing, and at most ahead. Browsers decide for themselves. */
  buffer?: { beforePlaying: number; ahead: number };
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
  onLoadStart?: () => void;
  onLoad?: (video: VideoLoad) => void;
  /** Four times a second, while the position changes. */
  onProgress?: (progress: VideoProgress) => void;
  onSeek?: (seconds: number) => void;
  /** The video has played to its end; with `repeat` at the end of each round. */
  onEnd?: () => void;
  onError?: (error: Error) => void;
  onReadyForDisplay?: () => void;
}
