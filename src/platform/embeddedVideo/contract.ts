import type { Ref } from 'react';

export type EmbeddedVideoState = 'unstarted' | 'ended' | 'playing' | 'paused' | 'buffering' | 'video cued';

export type EmbeddedVideoError =
  | 'invalid_parameter'
  | 'HTML5_error'
  | 'video_not_found'
  | 'embed_not_allowed'
  | 'unreachable';

export interface EmbeddedVideoHandle {
  /** Before the player is ready it remembers the place. */
  seekTo: (seconds: number, allowSeekAhead?: boolean) => void;
  /** Seconds; 0 while the player isn't there yet. */
  getCurrentTime: () => Promise<number>;
  getDuration: () => Promise<number>;
}

export interface EmbeddedVideoProps {
  /** Another id needs another player: give it as the `key` too. */
  videoId: string;
  height: number;
  play: boolean;
  mute?: boolean;
  playbackRate?: number;
  /** Read when the player is made. */
  start?: number;
  end?: number;
  preventFullScreen?: boolean;
  color?: 'white';
  showTitle?: boolean;
  onReady?: () => void;
  onError?: (error: EmbeddedVideoError) => void;
  onChangeState?: (state: EmbeddedVideoState) => void;
  onChangeFullscreen?: (isFullscreen: boolean) => void;
  ref?: Ref<EmbeddedVideoHandle>;
}

/** What the stand-in in the browser can be told, on `window.device`. It holds for the players that follow too. */
export interface EmbeddedVideoOrders {
  /** Puts the clocks of the present players to a second. */
  time?: number;
  /** Seconds that videos last. */
  duration?: number;
  /** Videos wait for data while this is on. */
  buffering?: boolean;
  /** Videos fail with this error; `null` lets players that are made from now on play. */
  error?: EmbeddedVideoError | null;
  /** Opens or leaves the site's full screen, where the player allows it. */
  fullscreen?: boolean;
}
