import { t } from '@/store/texts';
import { getProfileImgUri } from '@/store/urls/content';
import { isValidNickName } from '@/store/validators';

/** Servers send it as a number or as decimal text: compare with `equalIndex`. */
export type CommentIndex = number | string;

export interface CommentBoard {
  /** One of the `CATEGORY_…_COMMENTS`. */
  category: number;
  bbsId: string | number;
}

export interface Comment {
  idx: CommentIndex;
  ord?: number | null;
  userId: number;
  nick: string;
  /** 0 for a root comment, 1 for a reply. */
  indent: number;
  /** The comment that it answers; 0 for a root comment. */
  upIdx: CommentIndex;
  /** The root of its thread. */
  orgIdx?: CommentIndex | null;
  comm?: string | null;
  /** JSON text of its `CommentContents`. */
  image?: string | null;
  bbsImage?: string | null;
  likes?: number | null;
  likeMe: number;
  ymdt: string;
  /** "Y" shown; deleted by its writer "N", by an administrator "X", after reports "R". */
  useYn: string;
  blockYn?: string | null;
  /** The number of replies under a root comment. */
  attCnt?: number | null;
  attList?: string | null;
  /** The channel, when a creator wrote it. */
  memNm?: string | null;
  memImg?: string | null;
  memId?: number | null;
}

export const readIndex = (index: CommentIndex | null | undefined) => Number.parseInt(String(index), 10);
export const equalIndex = (a: CommentIndex | null | undefined, b: CommentIndex | null | undefined) =>
  readIndex(a) === readIndex(b);
/** Two boards may use the same index. */
export const commentKey = ({ category, bbsId }: CommentBoard, index: CommentIndex) =>
  `${category}/${bbsId}/${readIndex(index)}`;
export const isRootComment = (parentIndex: CommentIndex) => equalIndex(parentIndex, 0);

export const getCommentNick = ({ memNm, nick }: Pick<Comment, 'memNm' | 'nick'>) => memNm || nick;
export const getCommentProfileUri = ({ memImg, userId }: Pick<Comment, 'memImg' | 'userId'>) =>
  memImg || getProfileImgUri(userId);
export const isBeautyCreatorComment = ({ memNm, memImg }: Pick<Comment, 'memNm' | 'memImg'>) =>
  !!memNm && !!memImg;

const deletions: Record<string, string | undefined> = {
  X: 'comments/deletedByAdmin',
  N: 'comments/deletedByUser',
  R: 'comments/deletedByReport',
};

/** The line in place of a removed comment; empty for one that is there. */
export function getDeleteMessege(useYn: string) {
  const key = deletions[useYn];
  return key ? t(key) : '';
}

/** Parts the mention that opens a text from the rest, which keeps its blank. */
export function separateComm(text: string) {
  const end = text.startsWith('@') ? Math.max(0, text.indexOf(' ')) : 0;
  return { nickname: text.slice(0, end), comment: text.slice(end) };
}

export const findNicknames = (text: string) =>
  text
    .split(' ')
    .filter((word) => word.startsWith('@'))
    .map((word) => word.slice(1))
    .filter(isValidNickName);

type ReplyPlace = { indent: number; attCnt: number; receivedReplyCount: number; indexOfReply: number };

/** Whether this is the last reply at hand of a thread that has more. */
export const shouldShowMoreReply = ({ indent, attCnt, receivedReplyCount, indexOfReply }: ReplyPlace) =>
  indent > 0 && attCnt > receivedReplyCount && indexOfReply === receivedReplyCount - 1;

export const versusFeedTitleLog = ({ title }: { title?: string | null }) =>
  title ? { feed_title: title } : {};
