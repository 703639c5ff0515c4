/*
 * Stacks two sliding panels, the comment board and one thread above it, and holds the state of the
 * thread. A tap in the board sets the thread, which mounts the second panel; closing it only
 * lowers the flag `isShown`. Likes changed in the thread go back to the board through its ref, so
 * both lists agree. Both panels work on the same board id, derived from the video.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { getBBSIdFromVideo } from '@/api/graphql';
import { useBackHandler } from '@/components/Animation';
import type { OnAddComment, OnClickLike, ThreadTarget } from '@/entities/comment/board/types';
import { readIndex } from '@/entities/comment/comment';
import type { CommentInputHandle } from '@/entities/comment/CommentInput';
import { CommentModal } from '@/entities/comment/CommentModal';
import { getVideoCommentLikePushParamsFactory } from '@/entities/comment/likePush';
import { t } from '@/store/texts';
import type { VideoDetailParams } from '../detail/model';
import { SlideView } from '../SlideView';
import { BoardPanel, ReplyPanel, type BoardPanelHandle } from './panels';

interface SlideCommentsProps {
  params: VideoDetailParams;
  toHeight: number;
  isVisible: boolean;
  onClose: () => void;
  onAddComment: OnAddComment;
  onChangeCommentCount: (count: number) => void;
  onClickLike: OnClickLike;
}

/** `renderCount` tells the openings apart: each one reads its thread and begins with a fresh composer. */
type Thread = ThreadTarget & { renderCount: number; isShown: boolean };

/**
 * Opens the thread straight away only for a push about a reply with a root index other than 0.
 * Nobody has been chosen to answer, hence index 0 and the empty nickname.
 */
function pushedThread({ item, fromPush }: VideoDetailParams): Thread | undefined {
  const rootIndex = item.pivotCommentIndex;
  if (!fromPush || !rootIndex || !item.isPivotCommentReply) return undefined;
  return { rootIndex, index: 0, nickname: '', renderCount: 0, isShown: true };
}

/** A video's comments in a panel under the player, and over it a second one for a thread. */
export function SlideComments({
  params,
  toHeight,
  isVisible,
  onClose,
  onChangeCommentCount,
  ...told
}: SlideCommentsProps) {
  // After a push the board ignores this pivot and starts at 0; otherwise it starts at the pivot.
  const { memId, movId, pivotCommentIndex = 0 } = params.item;
  const board = useRef<BoardPanelHandle>(null);
  const replies = useRef<CommentInputHandle>(null);
  const [thread, setThread] = useState(() => pushedThread(params));

  // The count is the panel's key, so opening even the same thread again mounts a new one. The
  // first tap gives 1, as does the first tap after a pushed thread, which has 0.
  const openReplies = (target: ThreadTarget) =>
    setThread((old) => ({ ...target, renderCount: (old?.renderCount ?? 0) + 1, isShown: true }));
  // The thread itself is kept, since dropping it would unmount the panel before it could slide
  // down.
  const closeReply = () => setThread((old) => old && { ...old, isShown: false });

  // Back closes the upper panel first and the board next. Returning true ends the event here, so
  // the screen is not left as well. The handler is active only while the screen has focus and the
  // comments are open.
  useBackHandler(() => {
    if (thread?.isShown) closeReply();
    else onClose();
    return true;
  }, useIsFocused() && isVisible);

  const panel = {
    ...told,
    bbsId: getBBSIdFromVideo(memId, movId),
    likePushParamsFactory: getVideoCommentLikePushParamsFactory(memId, movId),
  };
  return (
    <>
      <SlideView toHeight={toHeight} isVisible={isVisible} aria-label={t('comments')}>
        <BoardPanel
          {...panel}
          ref={board}
          pivotCommentIndex={params.fromPush ? 0 : pivotCommentIndex}
          onChangeCommentCount={onChangeCommentCount}
          onClickMore={openReplies}
          onClose={onClose}
        />
      </SlideView>
      {thread && (
        <SlideView
          key={thread.renderCount}
          toHeight={toHeight}
          isVisible={isVisible && thread.isShown}
          aria-label={t('replys')}
          onShown={() => {
            // Runs when the slide has ended, so the focus does not move during the animation.
            // Without a comment to answer the composer is left alone.
            const { index, nickname, isFocusTextInput } = thread;
            if (readIndex(index) > 0) replies.current?.focusCommentInput(index, nickname, isFocusTextInput);
          }}
        >
          <ReplyPanel
            {...panel}
            ref={replies}
            pivotCommentIndex={thread.rootIndex}
            onChangeLike={(index, isOn) => board.current?.setLike(index, isOn)}
            onClose={closeReply}
          />
        </SlideView>
      )}
      <CommentModal bbsId={panel.bbsId} />
    </>
  );
}
