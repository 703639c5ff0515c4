import type { useComments } from './useComments';

/** What ties a `CommentContainer` to its board. */
export const listPropsOf = (board: ReturnType<typeof useComments>) => ({
  pages: board.pages,
  commentList: board.commentList,
  isShowMoreComment: board.isExistRecentComments,
  onClickMoreFrontComments: () => board.loadNextPage(false),
  onChangeLike: board.toggleLike,
});
