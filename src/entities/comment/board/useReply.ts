/*
 * Keeps one thread on screen through readings, new replies, likes and deletions, any of which may
 * overlap. A reading starts with resetComments, and its answer counts while its own object is
 * still the one in the ref. A reply that was sent is not put into the list by addComment itself:
 * it is announced to all boards, and comes back here through useBoardChange like one from another
 * screen.
 */
import { useRef, useState } from 'react';
import { logError } from '@/api/logging/errors';
import { commentWritten } from '../changes';
import { equalIndex, isRootComment, type CommentBoard, type CommentIndex } from '../comment';
import { isEmptyComment } from '../contents';
import type { LikePushParamsFactory } from '../likePush';
import { withNewLikes } from './list';
import { useCommentWriter, useStaticCommentReader } from './requests';
import type { AddComment, OnAddComment, OnChangeLike } from './types';
import { useBoardChange } from './useBoardChange';
import { useCommentList } from './useCommentList';

/** One thread: a root comment and its replies. It reads itself again after a deletion or a report. */
export function useReply(
  category: number,
  bbsId: CommentBoard['bbsId'],
  onAddComment?: OnAddComment,
  onChangeLike?: OnChangeLike,
  likePushParamsFactory?: LikePushParamsFactory,
) {
  const { commentList, viewCount, setCommentList, insertSelfComment, removeComment, toggleLike } =
    useCommentList(category, bbsId, onChangeLike, likePushParamsFactory);
  const { read } = useStaticCommentReader(category, bbsId);
  const { write } = useCommentWriter(category, bbsId);
  // A ref, because answers and bus events that arrive between renders must see the newest reading.
  // Root 0 means that no thread was asked for.
  const current = useRef<{ root: CommentIndex; isRead?: boolean; isLoading?: boolean }>({ root: 0 });
  const [isFirstLoaded, setFirstLoaded] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  // Starts a reading and makes it the current one. With two readings of the same root under way,
  // the first to start is ignored whenever it answers.
  async function load(root: CommentIndex) {
    // The same thread stays in view while it is read again, and when that fails.
    const asked = {
      root,
      isRead: equalIndex(current.current.root, root) && current.current.isRead,
      isLoading: true,
    };
    current.current = asked;
    setFirstLoaded(!!asked.isRead);
    setFailed(false);
    try {
      const thread = await read(root);
      if (asked !== current.current) return;
      asked.isRead = true;
      setFirstLoaded(true);
      // Passes the fresh thread, the list of the render in which this reading was started, and the
      // list as it is now.
      setCommentList((now) => withNewLikes(thread, commentList, now));
    } catch (error) {
      logError('use_reply', error);
      // An outdated reading that fails is logged, but offers no retry for the thread that has
      // replaced it.
      if (asked === current.current) setFailed(true);
    } finally {
      asked.isLoading = false;
    }
  }

  const resetComments = (root: CommentIndex = 0) => void load(root);
  const reload = () => resetComments(current.current.root);

  // Gives true when the comment is written or there was nothing to send, false when the server
  // returned no index. With root 7, parentIndex '0' is sent as an answer to 7.
  const addComment: AddComment = async (
    text,
    parentIndex = '0',
    nickname = '',
    contents = null,
    nicknames = null,
    record,
  ) => {
    if (isEmptyComment(text, contents)) return true;
    // Taken before the wait, so the reply is announced for the thread it was written in even if
    // another is opened meanwhile.
    const { root } = current.current;
    const parent = isRootComment(parentIndex) ? root : parentIndex;
    const index = await write(text, parent, nickname, contents, nicknames, record);
    if (!index) return false;
    commentWritten({ category, bbsId, index, parentIndex: parent, rootIndex: root, text, contents });
    onAddComment?.(isRootComment(parent), contents);
    return true;
  };

  useBoardChange(
    { category, bbsId },
    {
      reload() {
        if (current.current.root) reload();
      },
      onDeleted: removeComment,
      onWritten(comment) {
        // In a thread that is read and at rest the comment is inserted without a new request.
        const { root, isRead, isLoading } = current.current;
        if (!equalIndex(comment.rootIndex, root)) return;
        if (isRead) insertSelfComment(comment);
        // A reading under way may not know the comment yet.
        if (!isRead || isLoading) reload();
      },
    },
  );

  return {
    commentList,
    viewCount,
    isFirstLoaded,
    /** There while the thread could not be read. */
    retry: hasFailed && !isFirstLoaded ? reload : undefined,
    addComment,
    resetComments,
    toggleLike,
  };
}
