/*
 * Reads a board page by page in both directions and keeps it up to date with what is written,
 * deleted or reported elsewhere. Each reading has its own `Start` object in `current`; a new one
 * replaces it, and answers that belong to an older one are recognised by identity and dropped.
 * `resetComments` and `reload` begin a reading, `loadNextPage` continues it. `addComment` leaves
 * the list alone: it announces the comment, and `onWritten` decides how the list takes it in.
 */
import { useRef, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { commentWritten } from '../changes';
import { isRootComment, readIndex, type Comment, type CommentBoard, type CommentIndex } from '../comment';
import { isEmptyComment } from '../contents';
import type { LikePushParamsFactory } from '../likePush';
import { mergePage, withNewLikes, withNewReply } from './list';
import { PAGE_SIZE, useCommentWriter, usePagableCommentReader, useStaticCommentReader } from './requests';
import type { AddComment, OnAddComment, OnChangeLike } from './types';
import { useBoardChange } from './useBoardChange';
import { useCommentList } from './useCommentList';

/** From one reading to the next. The first page comes with others until there are so many `rows`. */
type Start = { pivot: number; rows: number; hasPage?: boolean; isLoading?: boolean; isBroken?: boolean };

/**
 * A whole board, page by page. It reads nothing before `resetComments`. After a deletion or a report it reads by itself
 * what it shows anew.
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
  const { read: loadThread } = useStaticCommentReader(category, bbsId);
  const { write } = useCommentWriter(category, bbsId);
  // Undefined until `resetComments`. The object is changed in place, so `isLoading` blocks a
  // second load at once, without waiting for a render.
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
      const isFirstPage = !start.hasPage;
      // Kept from before the reading, so that `withNewLikes` can tell by identity which rows have
      // changed while it ran.
      const shown = list.commentList;
      if (isFirstPage) reader.reset(start.pivot === 0);
      let rows: readonly Comment[] = [];
      let page;
      // Reads on until the rows shown before are covered or a short page marks the end. With
      // `rows` 60, two full pages of 30 suffice; with 0, one page does.
      do {
        page = await reader.read(forward, start.pivot);
        if (!page || start !== current.current) return;
        rows = mergePage(rows, page, forward);
      } while (rows.length < start.rows && page.length >= PAGE_SIZE);
      start.hasPage = true;
      start.rows = 0;
      setFirstLoaded(true);
      if (!forward) setExistRecent(page.length >= PAGE_SIZE);
      // A first page replaces the list, which until now has kept the old rows; later pages are
      // merged into it.
      setCommentList((old) => (isFirstPage ? withNewLikes(rows, shown, old) : mergePage(old, rows, forward)));
    } catch (error) {
      logError('comment_error', error);
      // Who wants those in front presses for them anyway.
      start.isBroken = forward;
      setFailed(forward);
    } finally {
      start.isLoading = false;
      // An outdated reading must not end the loading state of the one that took its place.
      if (start === current.current) setLoading(false);
    }
  }

  // An answer that didn't come counts as nothing in front, so the flag stays as it was.
  async function lookInFront(start: Start) {
    const isFirst = await reader.isFirstComment(start.pivot);
    if (!isFirst && start === current.current) setExistRecent(true);
  }

  function begin(start: Start) {
    current.current = start;
    if (start.pivot !== 0) void lookInFront(start);
    setFirstLoaded(false);
    void load(start, true);
  }

  function resetComments(pivot: CommentIndex | null = 0) {
    setExistRecent(false);
    begin({ pivot: readIndex(pivot) || 0, rows: 0 });
  }

  /** Nobody loses their place: what shows stays until as many rows have come again. */
  function reload() {
    // A pivot of 0 stays 0, so a board read from the top begins at the top again. One opened at 41
    // whose first row is now 11 begins at 11. Without a first page the pending pivot and `rows`
    // are used again, so a reload after a failed one still asks for the whole range.
    if (!current.current) return;
    const { pivot, rows, hasPage } = current.current;
    const [first] = list.commentList;
    if (hasPage && first) begin({ pivot: pivot && readIndex(first.idx), rows: list.commentList.length });
    else begin({ pivot, rows });
  }

  // When the thread can't be read, `withNewReply` adds one to the known number of replies instead
  // of taking the thread's own.
  async function countReply(rootIndex: CommentIndex) {
    const thread = await loadThread(rootIndex).catch(() => undefined);
    setCommentList((old) => withNewReply(old, rootIndex, thread));
  }

  // Until the first page is there, a request for the front is turned into a forward one, as that
  // page has to come first.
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
    // An empty comment counts as done: nothing is written or announced, and the caller gets true.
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
      reload,
      onDeleted: removeComment,
      // A reply inside a thread changes only the count at its root, or starts a reload if no page
      // has come yet. Other comments are inserted directly only when the list is known to have
      // nothing in front.
      onWritten(comment) {
        const { rootIndex } = comment;
        const hasPage = current.current?.hasPage;
        if (rootIndex && hasPage) void countReply(rootIndex);
        else if (rootIndex) reload();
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
      // After a failed forward page this does nothing, so asking again and again doesn't repeat
      // the failure; `retry` gets past it.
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
