import { useRef, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { commentWritten } from '../changes';
import { isRootComment, readIndex, type CommentBoard, type CommentIndex } from '../comment';
import { isEmptyComment } from '../contents';
import type { LikePushParamsFactory } from '../likePush';
import { mergePage, withNewReply } from './list';
import { PAGE_SIZE, useCommentWriter, usePagableCommentReader, useStaticCommentReader } from './requests';
import type { AddComment, OnAddComment, OnChangeLike } from './types';
import { useBoardChange } from './useBoardChange';
import { useCommentList } from './useCommentList';

/** From one reset to the next. */
type Start = { pivot: number; hasPage: boolean; isLoading?: boolean; isBroken?: boolean };

/**
 * A whole board, page by page. It reads nothing before `resetComments`, and starts anew by itself after a
 * deletion or a report.
 */
export function useComments(
  category: number,
  bbsId: CommentBoard['bbsId'],
  onAddComment?: OnAddComment,
  onChangeLike?: OnChangeLike,
  likePushParamsFactory?: LikePushParamsFactory,
) {
  const { setCommentList, insertSelfComment, removeComment, ...list } = useCommentList(
    category,
    bbsId,
    onChangeLike,
    likePushParamsFactory,
  );
  const reader = usePagableCommentReader(category, bbsId);
  const { read: readThread } = useStaticCommentReader(category, bbsId);
  const { write } = useCommentWriter(category, bbsId);
  const current = useRef<Start>(undefined);
  const [isFirstLoaded, setFirstLoaded] = useState(false);
  const [isExistRecentComments, setExistRecent] = useState(false);
  const [isMorePageLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  async function load(start: Start, forward: boolean) {
    if (start.isLoading) return;
    start.isLoading = true;
    start.isBroken = false;
    setLoading(true);
    setFailed(false);
    try {
      const page = await reader.read(forward, start.pivot);
      if (!page || start !== current.current) return;
      const isFirstPage = !start.hasPage;
      start.hasPage = true;
      setFirstLoaded(true);
      if (!forward) setExistRecent(page.length >= PAGE_SIZE);
      setCommentList((old) => mergePage(isFirstPage ? [] : old, page, forward));
    } catch (error) {
      logError('comment_error', error);
      // Who wants those in front presses for them anyway.
      start.isBroken = forward;
      setFailed(forward);
    } finally {
      start.isLoading = false;
      if (start === current.current) setLoading(false);
    }
  }

  async function lookInFront(start: Start) {
    const isFirst = await reader.isFirstComment(start.pivot);
    if (!isFirst && start === current.current) setExistRecent(true);
  }

  function resetComments(pivot: CommentIndex | null = 0) {
    const start = { pivot: readIndex(pivot) || 0, hasPage: false };
    current.current = start;
    reader.reset(start.pivot === 0);
    setExistRecent(false);
    if (start.pivot !== 0) void lookInFront(start);
    setFirstLoaded(false);
    void load(start, true);
  }

  async function countReply(rootIndex: CommentIndex) {
    const thread = await readThread(rootIndex).catch(() => undefined);
    setCommentList((old) => withNewReply(old, rootIndex, thread));
  }

  function loadNextPage(forward = true) {
    const start = current.current;
    if (start) void load(start, forward || !start.hasPage);
  }

  const addComment: AddComment = async (
    text,
    parentIndex = '0',
    nickname = '',
    contents = null,
    nicknames = null,
    record,
  ) => {
    if (isEmptyComment(text, contents)) return true;
    const index = await write(text, parentIndex, nickname, contents, nicknames, record);
    if (!index) return false;
    commentWritten({ category, bbsId, index, parentIndex, text, contents });
    onAddComment?.(isRootComment(parentIndex), contents);
    return true;
  };

  useBoardChange(
    { category, bbsId },
    {
      reload: resetComments,
      onDeleted: removeComment,
      onWritten(comment) {
        const { rootIndex } = comment;
        const { hasPage = false, pivot } = current.current ?? {};
        if (rootIndex && hasPage) void countReply(rootIndex);
        else if (rootIndex) resetComments(pivot);
        // Above a list that begins in the middle it would stand in the wrong place.
        else if (isExistRecentComments || !hasPage) resetComments();
        else insertSelfComment(comment);
      },
    },
  );

  return {
    ...list,
    isFirstLoaded,
    isExistRecentComments,
    pages: {
      data: isFirstLoaded || list.commentList.length > 0 ? list.commentList : null,
      isNextDataFetching: isMorePageLoading,
      isError: hasFailed,
      loadNextQuery: () => {
        if (!current.current?.isBroken) loadNextPage();
      },
      retry: () => loadNextPage(),
    },
    resetComments,
    loadNextPage,
    addComment,
  };
}
