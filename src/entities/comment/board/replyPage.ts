import type { CommentBoard, CommentIndex } from '../comment';
import type { ThreadCallbacks, ThreadTarget } from './types';

export interface ReplyPageParams extends Partial<CommentBoard>, ThreadCallbacks {
  /** The root of the thread. */
  idx?: CommentIndex;
  /** Above 0: the comment to answer, written by `replyNickName`. */
  replyIndex?: CommentIndex;
  replyNickName?: string;
  isFocusTextInput?: boolean;
  /** The composer can tag cosmetics. */
  canSearch?: boolean;
}

/** What a board row asks for, as parameters of "ReplyPage". */
export const toReplyParams = ({ rootIndex, index, nickname, isFocusTextInput = true }: ThreadTarget) => ({
  idx: rootIndex,
  replyIndex: index,
  replyNickName: nickname,
  isFocusTextInput,
});
