/*
 * Joins a page's contents, its comments and the composer, and leads from a comment to its reply
 * page. useComments holds the comments; the list draws them under the contents, and the composer
 * adds to them through board.addComment. On mount the comments are loaded around the pivot, and
 * the reply page may open on top. Parents steer the list and the composer through the ref and hear
 * of new comments and counts through callbacks.
 */
import { useNavigation } from '@react-navigation/native';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { listPropsOf } from '@/entities/comment/board/listProps';
import { logLike } from '@/entities/comment/board/logLike';
import { toReplyParams, type ReplyPageParams } from '@/entities/comment/board/replyPage';
import type { OnAddComment, ThreadCallbacks } from '@/entities/comment/board/types';
import { useComments } from '@/entities/comment/board/useComments';
import type { CommentBoard } from '@/entities/comment/comment';
import { CommentContainer, type CommentContainerHandle } from '@/entities/comment/CommentContainer';
import { CommentInput, type CommentInputHandle } from '@/entities/comment/CommentInput';
import { CommentModal } from '@/entities/comment/CommentModal';
import { useAfter, useOnMount } from '@/store/hooks/timing';
import { useIsShown } from '@/store/hooks/useIsShown';
import { useScreen } from '@/store/navigation/screen';
import { bottomSpace, unit2x } from '@/theme';

export type BoardHandle = CommentContainerHandle & { showInput: CommentInputHandle['focusCommentInput'] };

interface BoardProps
  extends CommentBoard, Pick<ThreadCallbacks, 'onAddComment' | 'onClickLike' | 'likePushParamsFactory'> {
  /**
   * Lets a parent focus the composer or scroll to the comments.
   */
  ref: Ref<BoardHandle>;
  contents: ReactNode;
  canSearch?: boolean;
  /** All three are taken once, when the board first shows. */
  pivotIndex?: number;
  isPivotReply?: boolean;
  startsAtComments?: boolean;
  onChangeCommentCount?: (count: number) => void;
}

/** So long the first comments stand before the page moves to them. */
const TO_COMMENTS_AFTER = 1000;

/** A page's contents and its comments in one list, with the composer below. */
export function CommentListWithContents({
  ref,
  category,
  bbsId,
  contents,
  canSearch = false,
  pivotIndex = 0,
  isPivotReply = true,
  startsAtComments = false,
  onAddComment,
  onClickLike,
  onChangeCommentCount,
  likePushParamsFactory,
}: BoardProps) {
  const navigation = useNavigation();
  const screen = useScreen();
  const list = useRef<CommentContainerHandle>(null);
  const composer = useRef<CommentInputHandle>(null);
  // Scrolls first, so that the writer sees the comments, and then tells the parent.
  const onWritten: OnAddComment = (isRoot, contents) => {
    list.current?.scrollToComment();
    onAddComment?.(isRoot, contents);
  };
  const board = useComments(category, bbsId, onWritten, undefined, likePushParamsFactory);

  // The handle looks up both refs at the time of the call, and a call does nothing while the child
  // is not mounted.
  useImperativeHandle(ref, () => ({
    showInput: (...target) => composer.current?.focusCommentInput(...target),
    scrollToComment: () => list.current?.scrollToComment(),
  }));

  // Likes in the thread are logged by logLike, not by this board's onClickLike, and come back
  // through board.setLike so that both pages agree. `thread` is spread last, so its fields win.
  const openThread = (thread: ReplyPageParams) =>
    navigation.navigate('ReplyPage', {
      bbsId,
      category,
      canSearch,
      onAddComment,
      onClickLike: logLike,
      onChangeLike: board.setLike,
      likePushParamsFactory,
      ...thread,
    });

  // A pivotIndex of 0 means no pivot and opens no thread. isPivotReply is true by default, so a
  // pivot without that flag opens its reply page, but only if this screen is the one shown.
  useOnMount(() => {
    board.resetComments(pivotIndex);
    if (pivotIndex && isPivotReply && screen.isShown()) openThread({ idx: pivotIndex });
  });

  // Once: whoever reads on, looks at a profile and comes back finds their place.
  const [isOnWay, setOnWay] = useState(startsAtComments);
  // Dropping the flag makes the condition given to useAfter false, so coming back to the screen
  // cannot start the wait again.
  function goToComments() {
    setOnWay(false);
    list.current?.scrollToComment();
  }
  // The wait needs all three: the screen shown, the move still due and the first comments loaded.
  useAfter(TO_COMMENTS_AFTER, goToComments, useIsShown() && isOnWay && board.isFirstLoaded);

  // As an effect event it calls the latest callback, and a parent that passes a new function on
  // each render does not cause another report.
  const report = useEffectEvent((count: number) => onChangeCommentCount?.(count));
  // Nothing is reported before the board has counted, so the parent keeps its own number until
  // then.
  useEffect(() => {
    if (board.isCounted) report(board.viewCount);
  }, [board.isCounted, board.viewCount]);

  return (
    <>
      <CommentContainer
        ref={list}
        category={category}
        {...listPropsOf(board)}
        scrollEnable
        headComponent={contents}
        bottomSpace={bottomSpace + unit2x(100)}
        onClickLike={onClickLike}
        onClickMore={(target) => openThread(toReplyParams(target))}
      />
      <CommentInput
        ref={composer}
        board={`${category}/${bbsId}`}
        canSearch={canSearch}
        addComment={board.addComment}
      />
      <CommentModal bbsId={bbsId} />
    </>
  );
}
