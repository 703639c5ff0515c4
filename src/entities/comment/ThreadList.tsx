import { Blank } from '@/components/Layout';
import { Waiting } from '@/components/Page';
import { unit2x } from '@/theme';
import type { Comment, CommentIndex } from './comment';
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
  if (!isFirstLoaded) return onRetry ? <Waiting error onRetry={onRetry} /> : null;
  if (commentList.length === 0) return <EmptyComments />;
  return (
    <CommentList
      data={commentList}
      renderItem={({ item }) => <CommentItem item={item} keyboardOn={onFocusCommentInput} {...row} />}
      above={[<Blank key="top" size={topSpace} />]}
      ListFooterComponent={<Blank size={bottomSpace} />}
      bounces={false}
    />
  );
}
