import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ResizeMode, VideoLoad, VideoProgress } from '@/platform/video';
import type { VideoPlayerHandle } from './types';
import { VideoPlayer } from './VideoPlayer';

interface DirectVideoPlayerProps {
  uri: string;
  style?: StyleProp<ViewStyle>;
  pauseVideo?: boolean;
  isMuted?: boolean;
  isRepeat?: boolean;
  /** Dims the video until it starts to load. */
  showOnStart?: boolean;
  resizeMode?: ResizeMode;
  /** The video is loaded; tells its length and size. */
  onLayout?: (video: VideoLoad) => void;
  onProgress?: (progress: VideoProgress) => void;
  onEnd?: () => void;
  onReadyForDisplay?: () => void;
}

/** A video file inside a page: muted, repeating and without controls unless told otherwise. */
export function DirectVideoPlayer({
  uri,
  style,
  pauseVideo = false,
  isMuted = true,
  isRepeat = true,
  onLayout,
  ...props
}: DirectVideoPlayerProps) {
  const player = useRef<VideoPlayerHandle>(null);
  useEffect(() => player.current?.setPauseVideo(pauseVideo), [pauseVideo]);

  return (
    <VideoPlayer
      {...props}
      ref={player}
      source={{ uri }}
      backgroundStyle={style}
      paused={pauseVideo}
      muted={isMuted}
      repeat={isRepeat}
      onLoad={onLayout}
      preview
    />
  );
}
