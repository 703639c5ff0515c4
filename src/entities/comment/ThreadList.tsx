/*
 * Shows a thread in one of three states: waiting or failed before the first load, a notice when
 * there are no comments, and otherwise the list with blank space at both ends. `useOwnReply`
 * watches the last comment and supplies the ref through which the list is scrolled.
 */
import { useEffect, useRef } from 'react';
import { Blank } from '@/components/Layout';
import { Waiting } from '@/components/Page';
import type { FlashListRef } from '@/components/RecyclingList';
import { isMe } from '@/store/session';
import { unit2x } from '@/theme';
import { equalIndex, type Comment, type CommentIndex } from './comment';
import { CommentList } from './rows/CommentList';
import type { RowProps } from './rows/CommentRow';
import { EmptyComments } from './rows/EmptyComments';
import { CommentItem } from './rows/items';

interface ThreadListProps extends Omit<RowProps, 'item'> {
  commentList: readonly Comment[];
  isFirstLoaded: boolean;
  /** Given while the thread could not be read. */
  onRetry?: () => void;
  onFocusCommentInput: (index: CommentIndex, nickname: string) => void;
  topSpace?: number;
  bottomSpace?: number;
}

/** Leads to one's own reply once it stands at the end. */
function useOwnReply(commentList: readonly Comment[]) {
  const list = useRef<FlashListRef<Comment>>(null);
  const last = commentList.at(-1);
  // The last index that the effect has seen. It is undefined for an empty list, so the first
  // filling doesn't scroll: going from nothing to 7 only records 7, and a following 8 by the user
  // scrolls to the end.
  const known = useRef(last?.idx);
  useEffect(() => {
    const isNew = known.current !== undefined && !equalIndex(last?.idx, known.current);
    known.current = last?.idx;
    if (isNew && isMe(last?.userId)) list.current?.scrollToEnd({ animated: true });
  }, [last]);
  return list;
}

/** A root comment and its replies. */
export function ThreadList({
  commentList,
  isFirstLoaded,
  onRetry,
  onFocusCommentInput,
  topSpace = unit2x(20),
  bottomSpace = unit2x(100),
  ...row
}: ThreadListProps) {
  // Must stay above the early returns, since hooks have to run in the same order on each render.
  const list = useOwnReply(commentList);
  if (!isFirstLoaded) return <Waiting error={onRetry} onRetry={() => onRetry?.()} />;
  if (commentList.length === 0) return <EmptyComments />;
  return (
    <CommentList
      ref={list}
      data={commentList}
      renderItem={({ item }) => <CommentItem item={item} keyboardOn={onFocusCommentInput} {...row} />}
      above={[<Blank key="top" size={topSpace} />]}
      ListFooterComponent={<Blank size={bottomSpace} />}
      bounces={false}
    />
  );
}
