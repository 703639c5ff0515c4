import type { Ref } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { EmbeddedVideoHandle, EmbeddedVideoProps } from '@/platform/embeddedVideo';

export type YouTubePlayerHandle = EmbeddedVideoHandle & {
  /** Goes on, if the person has paused it; only under the app's own controls. */
  play?: () => void;
};

export interface YouTubePlayerProps extends Pick<
  EmbeddedVideoProps,
  'videoId' | 'start' | 'playbackRate' | 'onReady' | 'onError' | 'onChangeState' | 'onChangeFullscreen'
> {
  /** Without the app's own controls only its first value counts. */
  play?: boolean;
  style?: { height: number };
  ref?: Ref<YouTubePlayerHandle>;

  /** The rest belongs to the app's own controls: without times and seek bar, */
  simpleUI?: boolean;
  /** none at all, */
  isVisibleController?: boolean;
  showCloseButton?: boolean;
  onClickClose?: () => void;
  /** A press on play or pause. */
  onChangePlayStatus?: () => void;
  /** The height that the player takes at the moment; its picture shrinks with it. */
  heightAnimation?: SharedValue<number>;
  /** A chosen speed holds once it comes back as `playbackRate`. */
  onPlayBackRate?: (rate: number) => void;
  showControllerOptions?: { playBackRate: boolean };
}
