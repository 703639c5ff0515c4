/*
 * Declares the params of the two comment pages, loads each page by a lazy import and lists which
 * params a link may set and how each is read. Callbacks have no entry in those lists.
 */
import { lazy, type Screens } from '@/components/screens';
import type { ReplyPageParams } from '@/entities/comment/board/replyPage';
import type { ThreadCallbacks } from '@/entities/comment/board/types';
import type { CommentBoard, CommentIndex } from '@/entities/comment/comment';
import { flag, id, text, whole } from '@/shared/links/fields';

interface CommentsParams
  extends Partial<CommentBoard>, Pick<ThreadCallbacks, 'onAddComment' | 'likePushParamsFactory'> {
  /** The comment at which the list starts; 0 is the top. */
  pivotCommentIndex?: CommentIndex;
  /** With both, the pivot's thread opens at once. */
  fromPush?: boolean;
  /**
   * Left out, it counts as true in CommentsPage.
   */
  isPivotCommentReply?: boolean;
  title?: string;
}

/**
 * Both allow undefined, so the pages must cope with an opening without params.
 */
type CommentsRoutes = {
  Comments: CommentsParams | undefined;
  ReplyPage: ReplyPageParams | undefined;
};

export const routes: Screens<CommentsRoutes> = {
  Comments: lazy(() => import('./CommentsPage'), {
    link: {
      category: whole,
      bbsId: id,
      pivotCommentIndex: id,
      fromPush: flag,
      isPivotCommentReply: flag,
      title: text,
    },
  }),
  ReplyPage: lazy(() => import('./ReplyPage'), { link: { category: whole, bbsId: id, idx: id } }),
};
