import { soon } from './soon';

type Board = { category: number; bbsId: string };
type CommentPage = Board & { page: number; size: number; idx?: number; queryOption?: 'List' | 'One' };
type NewComment = Board & {
  /** "0" for a comment of its own. */
  upIndex: string;
  text: string;
  nickname?: string;
  image?: string | null;
  nicknames?: string[] | null;
};

export const commentList = (page: CommentPage) => soon(page);
export const commentCount = (board: Board) => soon(board);
export const commentFetch = (board: Board & { last: string }) => soon(board);
export const commentAdd = (comment: NewComment) => soon(comment);
export const commentDel = (category: number, idx: number | string) => soon(category, idx);
export const commentClaim = (category: number, idx: number | string) => soon(category, idx);
export const commentAddLike = (category: number, idx: number | string, params?: object) =>
  soon(category, idx, params);
export const commentDelLike = (category: number, idx: number | string) => soon(category, idx);
export const homeComment = (ditc: number, sort: string) => soon(ditc, sort);
