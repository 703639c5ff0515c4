import { CATEGORY_FEED_COMMENTS } from '@/api/graphql/boards';
import { deleteComments } from '@/store/actions';
import { contentRefresh, refreshNames } from '@/store/buses/refresh';
import { dispatchStore } from '@/store/rootStore';
import { postsChanged } from '../post/changes';
import type { WrittenComment } from './board/types';
import type { CommentIndex } from './comment';

/**
 * After a comment or its writer was removed or reported: the boards of the category read anew, or all boards. A comment
 * that the server has `deleted` goes at once.
 */
export function commentsChanged(category?: number, deleted?: CommentIndex) {
  if (category === undefined) contentRefresh.refresh(refreshNames.commentReport);
  else if (deleted === undefined) contentRefresh.refresh(refreshNames.commentReport, { category });
  else dispatchStore(deleteComments(category, deleted));
}

/** The boards and threads that it belongs to show it, also those that were opened while it was on its way. */
export function commentWritten(comment: WrittenComment) {
  contentRefresh.refresh('commentWritten', comment);
  if (comment.category === CATEGORY_FEED_COMMENTS) postsChanged({ id: Number(comment.bbsId) });
}
