/*
 * Fills the two sliding panels, the board of comments and the replies of one thread, each made of
 * a header, a list and a composer. Each panel takes its data from a hook, reads it when it mounts
 * and again when its pivot changes. The board reports its count upward and offers `setLike` to the
 * owner; the thread offers its composer instead, so that the owner can put the focus there. New
 * comments pass from the composer into the hook and on to the host.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View } from 'react-native';
import { CATEGORY_VIDEO_COMMENTS as category } from '@/api/graphql';
import { Blank, useKeyboardCallback } from '@/components/Layout';
import { listPropsOf } from '@/entities/comment/board/listProps';
import type { OnChangeLike, ThreadCallbacks, ThreadTarget } from '@/entities/comment/board/types';
import { useComments } from '@/entities/comment/board/useComments';
import { useReply } from '@/entities/comment/board/useReply';
import type { CommentIndex } from '@/entities/comment/comment';
import { CommentContainer, type CommentContainerHandle } from '@/entities/comment/CommentContainer';
import { CommentInput, type CommentInputHandle } from '@/entities/comment/CommentInput';
import { EmptyComments } from '@/entities/comment/rows/EmptyComments';
import { ThreadList } from '@/entities/comment/ThreadList';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { PanelHeader } from '../PanelHeader';

interface PanelProps extends ThreadCallbacks {
  bbsId: string;
  /** Where the board starts, or the root of the thread. */
  pivotCommentIndex: CommentIndex;
  prefix?: string;
  onClose: () => void;
}

/** Room below the last row: for the composer, and for the keyboard under it. */
function useBottomSpace() {
  // Height of the keyboard, 0 while it is hidden. With a keyboard of 300 the list ends `unit2x(80)
  // + 300` above its bottom edge, so the last row can still be scrolled into view.
  const [covered, setCovered] = useState(0);
  useKeyboardCallback(
    ({ endCoordinates }) => setCovered(endCoordinates.height),
    () => setCovered(0),
  );
  return unit2x(80) + covered;
}

export type BoardPanelHandle = { setLike: OnChangeLike };

/**
 * `onClickMore` asks the owner to open a thread; the board itself knows nothing of the second
 * panel.
 */
interface BoardPanelProps extends PanelProps {
  ref: Ref<BoardPanelHandle>;
  onChangeCommentCount: (count: number) => void;
  onClickMore: (target: ThreadTarget) => void;
}

export function BoardPanel({ ref, bbsId, pivotCommentIndex, ...host }: BoardPanelProps) {
  const list = useRef<CommentContainerHandle>(null);
  const composer = useRef<CommentInputHandle>(null);
  const bottomSpace = useBottomSpace();
  const board = useComments(
    category,
    bbsId,
    (isRoot, contents) => {
      // The list is missing while `EmptyComments` takes its place, so the first comment on an
      // empty board has nothing to scroll.
      list.current?.scrollToComment();
      host.onAddComment?.(isRoot, contents);
    },
    undefined,
    host.likePushParamsFactory,
  );
  // Without a dependency list the handle is renewed on each render, so the owner reaches the
  // current `setLike`. The type hides the rest of the board.
  useImperativeHandle(ref, () => board);

  // As an effect event this uses the latest `resetComments` without being a dependency. Otherwise
  // a new function identity could read the board again and lose the loaded pages.
  const start = useEffectEvent(board.resetComments);
  useEffect(() => start(pivotCommentIndex), [pivotCommentIndex]);
  const tellCount = useEffectEvent(host.onChangeCommentCount);
  // Undefined until the board has been counted, so a provisional number is not reported. A counted
  // 0 is reported, but the title leaves it out.
  const count = board.isCounted ? board.viewCount : undefined;
  useEffect(() => {
    if (count !== undefined) tellCount(count);
  }, [count]);

  return (
    <>
      <PanelHeader
        title={count ? `${t('comments')} ${count}` : t('comments')}
        onClose={() => {
          // `PanelHeader` dismisses only the keyboard. The board stays mounted while hidden, so an
          // open picker would still be there at the next opening.
          composer.current?.hideEmoticonPicker();
          host.onClose();
        }}
      />
      <View style={layout.flex}>
        {board.isFirstLoaded && board.commentList.length === 0 ? (
          <EmptyComments isCenter />
        ) : (
          <CommentContainer
            ref={list}
            category={category}
            {...listPropsOf(board)}
            scrollEnable
            headComponent={<Blank size={unit2x(14)} />}
            bottomSpace={bottomSpace}
            onEndReachedThreshold={0.3}
            refreshing={false}
            onRefresh={() => board.loadNextPage(false)}
            onClickMore={host.onClickMore}
            onClickLike={host.onClickLike}
          />
        )}
        <CommentInput
          ref={composer}
          board={`${category}/${bbsId}`}
          prefix={host.prefix}
          addComment={board.addComment}
        />
      </View>
    </>
  );
}

/**
 * The pivot is the root of the thread. It is also part of the composer's `board` value, which
 * keeps a reply apart from a comment on the board.
 */
export function ReplyPanel({
  ref,
  bbsId,
  pivotCommentIndex,
  ...host
}: PanelProps & { ref: Ref<CommentInputHandle> }) {
  // The panel needs its own ref because a tap in the list focuses the composer too, not just the
  // owner.
  const composer = useRef<CommentInputHandle>(null);
  const bottomSpace = useBottomSpace();
  const thread = useReply(category, bbsId, host.onAddComment, host.onChangeLike, host.likePushParamsFactory);
  // The composer is rendered unconditionally and its ref is attached before this handle is made,
  // which is what the `!` relies on. Putting the composer behind a condition would break that.
  useImperativeHandle(ref, () => composer.current!);

  const read = useEffectEvent(thread.resetComments);
  useEffect(() => read(pivotCommentIndex), [pivotCommentIndex]);

  return (
    <>
      <PanelHeader title={t('replys')} hasBack onClose={host.onClose} />
      <View style={layout.flex}>
        <ThreadList
          category={category}
          commentList={thread.commentList}
          isFirstLoaded={thread.isFirstLoaded}
          topSpace={unit2x(14)}
          bottomSpace={bottomSpace}
          onRetry={thread.retry}
          onFocusCommentInput={(index, nickname) =>
            composer.current?.focusCommentInput(index, nickname, true)
          }
          onClickLike={host.onClickLike}
          onChangeLike={thread.toggleLike}
        />
        <CommentInput
          ref={composer}
          board={`${category}/${bbsId}/${pivotCommentIndex}`}
          isReply
          prefix={host.prefix}
          addComment={thread.addComment}
        />
      </View>
    </>
  );
}
