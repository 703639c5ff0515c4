export { DirectVideoPlayer } from './direct/DirectVideoPlayer';
export { VideoPlayer } from './direct/VideoPlayer';
export type { YouTubePlayerHandle } from './embedded/types';
export { YouTubePlayerAdapter } from './embedded/YouTubePlayerAdapter';
