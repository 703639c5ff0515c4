export { DirectVideoPlayer } from './direct/DirectVideoPlayer';
export { VideoPlayer } from './direct/VideoPlayer';
export { YouTubePlayerAdapter } from './embedded/YouTubePlayerAdapter';
