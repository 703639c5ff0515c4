import { lazy, type Screens } from '@/components/screens';
import type { VideoDetailParams } from './detail/model';
import type { VideoComment } from './viewer/VideoCarousel';

type VideosRoutes = {
  VideoDetail: VideoDetailParams;
  /** `idx` is the place to start at. */
  VideoCommentsViewer: { comments?: VideoComment[]; idx?: number } | undefined;
};

export const routes: Screens<VideosRoutes> = {
  VideoDetail: lazy(() => import('./VideoDetail')),
  VideoCommentsViewer: lazy(() => import('./viewer/VideoCommentsViewer')),
};
