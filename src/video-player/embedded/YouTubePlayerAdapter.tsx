import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { EmbeddedVideo } from '@/platform/embeddedVideo';
import { useAppBackground } from '../useAppBackground';
import { CustomYouTubePlayer } from './CustomYouTubePlayer';
import type { YouTubePlayerProps } from './types';

interface YouTubePlayerAdapterProps extends YouTubePlayerProps {
  /** Lays the app's own controls over the video; the site's are always hidden. */
  customControls?: boolean;
  end?: number;
  preventFullScreen?: boolean;
}

/** Plays a video of the video site by its id. */
export function YouTubePlayerAdapter({
  customControls = false,
  end,
  preventFullScreen,
  ...props
}: YouTubePlayerAdapterProps) {
  return customControls ? (
    <CustomYouTubePlayer {...props} />
  ) : (
    <PlainYouTubePlayer {...props} end={end} preventFullScreen={preventFullScreen} />
  );
}

function PlainYouTubePlayer({
  play = false,
  style,
  ...props
}: Omit<YouTubePlayerAdapterProps, 'customControls'>) {
  const [plays, setPlays] = useState(play);
  const isFocused = useIsFocused();
  useAppBackground(() => setPlays(false));
  return (
    <EmbeddedVideo key={props.videoId} {...props} height={style?.height ?? 0} play={plays && isFocused} />
  );
}
