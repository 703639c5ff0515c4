import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProgress, VideoViewProps } from './contract';
import { usePlays } from './usePlays';

export type * from './contract';

/** Browsers refuse to play what nobody asked for, and give up a start when a pause follows. */
const play = (video: HTMLVideoElement | null) => void video?.play().catch(() => {});

const progressOf = ({ currentTime, buffered, duration }: HTMLVideoElement): VideoProgress => ({
  currentTime,
  playableDuration: buffered.length > 0 ? buffered.end(buffered.length - 1) : 0,
  seekableDuration: duration,
});

export function VideoView({
  source,
  muted = false,
  volume = 1,
  rate = 1,
  resizeMode = 'contain',
  repeat = false,
  style,
  ref,
  ...props
}: VideoViewProps) {
  const element = useRef<HTMLVideoElement>(null);
  const plays = usePlays(props);

  // Not a property of the element: React drops what happens before the element is in the page.
  useEffect(() => {
    if (element.current) element.current.src = source.uri;
  }, [source.uri]);

  useEffect(() => {
    if (plays) play(element.current);
    else element.current?.pause();
  }, [plays]);

  useEffect(() => {
    if (element.current)
      Object.assign(element.current, { volume, playbackRate: rate, defaultPlaybackRate: rate });
  }, [volume, rate]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  return (
    <View style={style}>
      <video
        ref={element}
        // For a source that follows; the first one is started above.
        autoPlay={plays}
        muted={muted}
        playsInline
        preload="auto"
        style={{ width: '100%', height: '100%', objectFit: resizeMode }}
        onLoadStart={props.onLoadStart}
        onLoadedMetadata={({ currentTarget: { duration, videoWidth: width, videoHeight: height } }) =>
          props.onLoad?.({ duration, naturalSize: { width, height } })
        }
        onLoadedData={props.onReadyForDisplay}
        onTimeUpdate={({ currentTarget }) => props.onProgress?.(progressOf(currentTarget))}
        onSeeked={({ currentTarget }) => props.onSeek?.(currentTarget.currentTime)}
        onEnded={({ currentTarget }) => {
          props.onEnd?.();
          // Without the element's own loop, because that one doesn't tell about each end.
          if (repeat) play(currentTarget);
        }}
        onError={({ currentTarget }) =>
          props.onError?.(new Error(currentTarget.error?.message || 'The video does not play'))
        }
      />
    </View>
  );
}
