import type { useComments } from './useComments';

/** What ties a `CommentContainer` to its board. */
export const listPropsOf = (board: ReturnType<typeof useComments>) => ({
  commentList: board.commentList,
  isFirstLoaded: board.isFirstLoaded,
  isMorePageLoading: board.isMorePageLoading,
  isShowMoreComment: board.isExistRecentComments,
  onRetry: board.retry,
  onEndReached: () => board.loadNextPage(),
  onClickMoreFrontComments: () => board.loadNextPage(false),
  onChangeLike: board.toggleLike,
});
