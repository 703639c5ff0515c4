import type { NewComment } from '@/api/graphql/comments';
import type { OneRecord } from '@/api/oneRecord';
import type { CommentBoard, CommentIndex } from '../comment';
import type { CommentContents } from '../contents';
import type { LikePushParamsFactory } from '../likePush';

/** The one comment that the composer's draft becomes, whatever is corrected before the server has taken it. */
export type CommentRecord = OneRecord<NewComment>;

/** What the server has taken. */
export interface WrittenComment extends CommentBoard {
  index: CommentIndex;
  parentIndex: CommentIndex;
  /** The thread that it was written in, unless it was on the board itself. */
  rootIndex?: CommentIndex;
  text: string;
  contents: CommentContents | null;
}

/** Writes a comment. False when the server didn't take it. */
export type AddComment = (
  text: string,
  parentIndex?: CommentIndex,
  nickname?: string,
  contents?: CommentContents | null,
  nicknames?: string[] | null,
  record?: CommentRecord,
) => Promise<boolean>;

export type OnAddComment = (isRoot: boolean, contents: CommentContents | null) => void;
export type OnChangeLike = (index: CommentIndex, isOn: boolean) => void;
/** Told of a like, with who wrote the comment. */
export type OnClickLike = (userId: number, nickname: string) => void;
/** Sends a like or takes it back; has ended once the list holds what the server holds. */
export type ToggleLike = (index: CommentIndex, isOn: boolean, rootIndex: CommentIndex) => Promise<void>;

/** A thread to open, and with `index` above 0 the comment in it to answer. */
export interface ThreadTarget {
  rootIndex: CommentIndex;
  index: CommentIndex;
  nickname: string;
  isFocusTextInput?: boolean;
}

/** What a thread tells the board that opened it. */
export interface ThreadCallbacks {
  onAddComment?: OnAddComment;
  onChangeLike?: OnChangeLike;
  onClickLike?: OnClickLike;
  likePushParamsFactory?: LikePushParamsFactory;
}
