/*
 * Registers the two video screens, each loaded lazily, together with the parameters they take.
 * `VideoDetail` also describes what a link may carry: the item with both its ids is marked as
 * needed, the start second, comment and tail are not. The comments viewer has no such description.
 */
import { lazy, type Screens } from '@/components/screens';
import { fields, flag, id, needed, text } from '@/shared/links/fields';
import type { VideoDetailParams } from './detail/model';
import type { VideoComment } from './viewer/VideoCarousel';

type VideosRoutes = {
  VideoDetail: VideoDetailParams;
  /** `idx` is the place to start at. */
  VideoCommentsViewer: { comments?: VideoComment[]; idx?: number } | undefined;
};

export const routes: Screens<VideosRoutes> = {
  VideoDetail: lazy(() => import('./VideoDetail'), {
    link: {
      item: needed(
        fields({
          memId: needed(id),
          movId: needed(id),
          sec: id,
          secCd: id,
          pivotCommentIndex: id,
          isPivotCommentReply: flag,
        }),
      ),
      fromPush: flag,
      tail: fields({ ditc: text, ditcCd1: id, ditcCd2: id }),
    },
  }),
  VideoCommentsViewer: lazy(() => import('./viewer/VideoCommentsViewer')),
};
