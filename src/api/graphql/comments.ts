/*
 * Sends the comment requests and turns each answer record into a plain value: rows, a count, a
 * number or whether it was done. The client wrappers fill in the signed-in user, so no function
 * here takes one. Adding and deleting go through the variants that send once; claims and likes use
 * the plain one.
 */
import type { OneRecord } from '../oneRecord';
import { done, filled, rowsOf, unwrap } from './answer';
import { customMutateOnce, customQuery, mutateOnce, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

type Board = { category: number; bbsId: string };
type CommentPage = Board & { page: number; size: number; idx?: number; queryOption?: 'List' | 'One' };
export type NewComment = Board & {
  /** "0" for a comment of its own. */
  upIndex: string;
  text: string;
  nickname?: string;
  /** JSON text of the attachments. */
  image?: string | null;
  nicknames?: string[] | null;
};
/**
 * The schema's `ID` takes both forms.
 */
type Index = number | string;

export const commentList = (page: CommentPage) =>
  rowsOf(customQuery(documents.COMMENT_LIST, page), 'comment');

/**
 * A count that is answered with null becomes 0.
 */
export const commentCount = (board: Board) =>
  filled(unwrap(customQuery(documents.COMMENT_COUNT, board), 'countComment'), (count) => count ?? 0);

export const commentFetch = (board: Board & { last: string }) =>
  unwrap(queryWrapper(documents.COMMENT_FETCH, board), 'fetchComment');

/**
 * With a `record`, that record identifies the press; without one, the document's text and its
 * variables do, so the same comment sent again is the same press.
 */
export const commentAdd = (comment: NewComment, record?: OneRecord<NewComment>) =>
  filled(unwrap(customMutateOnce(documents.COMMENT_ADD, comment, record), 'addComment'), Number);

export const commentDel = (category: number, idx: Index) =>
  done(mutateOnce(documents.COMMENT_DEL, { category, idx }));

export const commentClaim = (category: number, idx: Index) =>
  done(mutateWrapper(documents.COMMENT_CLAIM, { category, idx }));

/** The parameters tell the comment's author, by a push message, where the like happened. */
export const commentAddLike = (category: number, idx: Index, params?: object) =>
  done(
    mutateWrapper(documents.COMMENT_ADD_LIKE, { category, idx, params: params && JSON.stringify(params) }),
  );

export const commentDelLike = (category: number, idx: Index) =>
  done(mutateWrapper(documents.COMMENT_DEL_LIKE, { category, idx }));

export const homeComment = (ditc: number, sort: string) =>
  unwrap(queryWrapper(documents.HOME_COMMENT_LIST, { ditc, sort }), 'homeComment');
