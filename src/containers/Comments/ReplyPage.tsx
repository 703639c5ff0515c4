import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CATEGORY_CLASS_COMMENTS } from '@/api/graphql';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useReply } from '@/entities/comment/board/useReply';
import { readIndex, type CommentIndex } from '@/entities/comment/comment';
import { CommentInput, type CommentInputHandle } from '@/entities/comment/CommentInput';
import { CommentModal } from '@/entities/comment/CommentModal';
import { ThreadList } from '@/entities/comment/ThreadList';
import { t } from '@/store/texts';

/** The page has arrived before the keyboard comes. */
const POINTING_DELAY = 1000;

export default function ReplyPage({ route }: ScreenProps<'ReplyPage'>) {
  const {
    category = CATEGORY_CLASS_COMMENTS,
    bbsId = '',
    idx = 0,
    replyIndex = 0,
    replyNickName = '',
    isFocusTextInput = true,
    canSearch = false,
    ...opener
  } = route.params ?? {};
  // Whoever leads back here has closed by then: the board below is that of the first opening.
  const [onChangeLike] = useState(() => opener.onChangeLike);
  const thread = useReply(category, bbsId, opener.onAddComment, onChangeLike, opener.likePushParamsFactory);
  const composer = useRef<CommentInputHandle>(null);
  const pointing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Who has begun to write, or chosen another comment, must not lose it to the late pointing.
  const stopPointing = () => clearTimeout(pointing.current);

  function answer(index: CommentIndex, nickname: string, focus = true) {
    stopPointing();
    composer.current?.focusCommentInput(index, nickname, focus);
  }

  const start = useEffectEvent((_opening: typeof route.params) => {
    thread.resetComments(idx);
    if (readIndex(replyIndex) > 0) {
      pointing.current = setTimeout(
        () => answer(replyIndex, replyNickName, isFocusTextInput),
        POINTING_DELAY,
      );
    }
    return stopPointing;
  });
  // Also when a notification leads back here: its reply is new.
  useEffect(() => start(route.params), [route.params]);

  return (
    <Page title={t('replys')} showHeaderBottom>
      <ThreadList
        category={category}
        commentList={thread.commentList}
        isFirstLoaded={thread.isFirstLoaded}
        onRetry={thread.retry}
        onFocusCommentInput={answer}
        onClickLike={opener.onClickLike}
        onChangeLike={thread.toggleLike}
      />
      <CommentInput
        ref={composer}
        board={`${category}/${bbsId}/${idx}`}
        isReply
        canSearch={canSearch}
        addComment={thread.addComment}
        onChangeInputable={(isActive) => isActive && stopPointing()}
      />
      <CommentModal bbsId={bbsId} />
    </Page>
  );
}
