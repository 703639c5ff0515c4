import { useEventListener } from 'expo';
import { setVideoCacheSizeAsync, useVideoPlayer, VideoView as SystemView } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { VideoViewProps } from './contract';
import { usePlays } from './usePlays';

export type * from './contract';

const SECONDS_BETWEEN_REPORTS = 0.25;

const ROOM_FOR_FILMS = 200_000_000;

/** The phone may keep a gigabyte of films until it is told otherwise, which no player may be there for. */
let keepsFilms = false;
setVideoCacheSizeAsync(ROOM_FOR_FILMS).then(
  () => {
    keepsFilms = true;
  },
  () => {},
);

/** Plays a video file. It has no controls of its own. */
export function VideoView({
  source,
  muted = false,
  volume = 1,
  rate = 1,
  resizeMode = 'contain',
  repeat = false,
  buffer,
  style,
  ref,
  ...props
}: VideoViewProps) {
  // A player that is told something else loads anew.
  const [isKept] = useState(keepsFilms);
  const useCaching = isKept && /^http/i.test(source.uri);
  const player = useVideoPlayer({ ...source, useCaching }, (created) => {
    created.audioMixingMode = 'mixWithOthers';
    created.timeUpdateEventInterval = SECONDS_BETWEEN_REPORTS;
    if (buffer)
      created.bufferOptions = {
        minBufferForPlayback: buffer.beforePlaying,
        preferredForwardBufferDuration: buffer.ahead,
      };
  });
  const plays = usePlays(props);
  const duration = useRef(0);
  const position = useRef(0);
  // The player doesn't tell when it has found the place. The first report after a seek may be older than it.
  const reportsUntilFound = useRef(0);
  const hasEnded = useRef(false);

  useEffect(() => {
    player.muted = muted;
    player.volume = volume;
    player.playbackRate = rate;
    player.loop = repeat;
  }, [player, muted, volume, rate, repeat]);

  // A film that plays by itself lets the phone go dark.
  const isWatched = plays && !muted;
  useEffect(() => {
    // Told twice to keep the screen on, the library never lets go of it.
    if (player.keepScreenOnWhilePlaying !== isWatched) player.keepScreenOnWhilePlaying = isWatched;
  }, [player, isWatched]);

  useEffect(() => {
    if (!plays) {
      player.pause();
      return;
    }
    // A player that has ended would stay at the end.
    if (hasEnded.current) player.replay();
    else player.play();
    hasEnded.current = false;
  }, [player, plays]);

  const reportStart = useEffectEvent(() => props.onLoadStart?.());
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- each player loads anew
  useEffect(() => reportStart(), [player]);

  useImperativeHandle(
    ref,
    () => ({
      seek(seconds, tolerance = 0) {
        reportsUntilFound.current = 2;
        hasEnded.current = false;
        player.seekTolerance = { toleranceBefore: tolerance, toleranceAfter: tolerance };
        player.currentTime = seconds;
      },
    }),
    [player],
  );

  useEventListener(player, 'sourceLoad', (video) => {
    duration.current = video.duration;
    const naturalSize = video.availableVideoTracks[0]?.size ?? { width: 0, height: 0 };
    props.onLoad?.({ duration: video.duration, naturalSize });
  });
  useEventListener(player, 'timeUpdate', ({ currentTime, bufferedPosition }) => {
    if (reportsUntilFound.current > 0) {
      reportsUntilFound.current -= 1;
      if (reportsUntilFound.current === 0) props.onSeek?.(currentTime);
    }
    if (currentTime === position.current) return;
    position.current = currentTime;
    props.onProgress?.({
      currentTime,
      playableDuration: bufferedPosition,
      seekableDuration: duration.current,
    });
  });
  useEventListener(player, 'playToEnd', () => {
    hasEnded.current = !repeat;
    props.onEnd?.();
  });
  useEventListener(player, 'statusChange', ({ error }) => {
    if (error) props.onError?.(new Error(error.message));
  });

  return (
    <SystemView
      player={player}
      style={style}
      contentFit={resizeMode}
      nativeControls={false}
      // Android cuts nothing off its usual surface, so a film that fills its frame would lie over what is beside it.
      surfaceType={resizeMode === 'cover' ? 'textureView' : 'surfaceView'}
      onFirstFrameRender={props.onReadyForDisplay}
    />
  );
}
