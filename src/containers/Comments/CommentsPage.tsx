/*
 * Shows the comments of one board with a field to write in, and opens threads on a page of their
 * own. A single useComments board serves the list, the input and the thread page, so a like
 * changed in a thread comes back through board.setLike. Two effects follow the route: one loads
 * the list at its pivot, the other opens the pivot's thread for a push.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { CATEGORY_CLASS_COMMENTS, CATEGORY_TREND_COMMENTS } from '@/api/graphql';
import { Blank } from '@/components/Layout';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { listPropsOf } from '@/entities/comment/board/listProps';
import { logLike } from '@/entities/comment/board/logLike';
import { toReplyParams, type ReplyPageParams } from '@/entities/comment/board/replyPage';
import type { OnAddComment } from '@/entities/comment/board/types';
import { useComments } from '@/entities/comment/board/useComments';
import { readIndex } from '@/entities/comment/comment';
import { CommentContainer, type CommentContainerHandle } from '@/entities/comment/CommentContainer';
import { CommentInput } from '@/entities/comment/CommentInput';
import { CommentModal } from '@/entities/comment/CommentModal';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';

export default function CommentsPage({ route }: ScreenProps<'Comments'>) {
  const {
    bbsId = 0,
    category = CATEGORY_CLASS_COMMENTS,
    fromPush = false,
    pivotCommentIndex = 0,
    isPivotCommentReply = true,
    onAddComment,
    likePushParamsFactory,
    title = t('comments'),
  } = route.params ?? {};
  const navigation = useNavigation();
  const list = useRef<CommentContainerHandle>(null);

  // Only for comments written on this page. A thread gets the opener's own onAddComment instead,
  // so a reply written there doesn't scroll this list.
  const onWritten: OnAddComment = (isRoot, contents) => {
    list.current?.scrollToComment();
    onAddComment?.(isRoot, contents);
  };
  const board = useComments(category, bbsId, onWritten, undefined, likePushParamsFactory);

  // The thread is spread last, so whatever it names wins over the values of this page.
  const openThread = (thread: ReplyPageParams) =>
    navigation.navigate('ReplyPage', {
      bbsId,
      category,
      onAddComment,
      onChangeLike: board.setLike,
      onClickLike: logLike,
      likePushParamsFactory,
      ...thread,
    });

  // The list is drawn anew with it, or it would stay scrolled to where it was.
  const start = useEffectEvent(board.resetComments);
  // Depends on the pivot alone: other new params don't load the list again.
  useEffect(() => start(pivotCommentIndex), [pivotCommentIndex]);

  // The argument isn't read; it ties the effect to the params, so that a new opening with equal
  // values counts too. A thread opens only if all three conditions hold, so a push without a
  // usable pivot stays on the list.
  const followPush = useEffectEvent((_opening: typeof route.params) => {
    if (fromPush && isPivotCommentReply && readIndex(pivotCommentIndex))
      openThread({ idx: pivotCommentIndex });
  });
  // Also when a notification leads back here.
  useEffect(() => followPush(route.params), [route.params]);

  return (
    <Page title={title} showHeaderBottom>
      <CommentContainer
        key={pivotCommentIndex}
        ref={list}
        category={category}
        {...listPropsOf(board)}
        scrollEnable
        headComponent={<Blank size={unit2x(30)} />}
        bottomSpace={unit2x(100)}
        onClickMore={(target) => openThread(toReplyParams(target))}
      />
      <CommentInput
        board={`${category}/${bbsId}`}
        addComment={board.addComment}
        isBiggerCommentImageSize={category === CATEGORY_TREND_COMMENTS}
      />
      <CommentModal bbsId={bbsId} />
    </Page>
  );
}
