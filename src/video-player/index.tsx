import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { DirectVideoPlayerProps } from './direct/DirectVideoPlayer';
import type { VideoPlayerProps } from './direct/types';
import type { YouTubePlayerAdapterProps } from './embedded/YouTubePlayerAdapter';

export type { YouTubePlayerHandle } from './embedded/types';

// All players load together with the first video that somebody sees; until then their place is kept.
const load = () => import('./players');
const Direct = lazy(async () => ({ default: (await load()).DirectVideoPlayer }));
const WithControls = lazy(async () => ({ default: (await load()).VideoPlayer }));
const Embedded = lazy(async () => ({ default: (await load()).YouTubePlayerAdapter }));

/** A video file inside a page, without controls. */
export const DirectVideoPlayer = (props: DirectVideoPlayerProps) => (
  <Suspense fallback={<View style={props.style} />}>
    <Direct {...props} />
  </Suspense>
);

/** A video file with play button, seek bar and sound. */
export const VideoPlayer = (props: VideoPlayerProps) => (
  <Suspense fallback={<View style={props.backgroundStyle} />}>
    <WithControls {...props} />
  </Suspense>
);

/** A video of the video site. */
export const YouTubePlayerAdapter = (props: YouTubePlayerAdapterProps) => (
  <Suspense fallback={<View style={[props.style, { backgroundColor: '#000' }]} />}>
    <Embedded {...props} />
  </Suspense>
);
