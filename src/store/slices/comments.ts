/*
 * Holds what a comment popup and a comment deletion are about, in two slices that each take one
 * action through `merge`. Both start with `data: false` alone, so readers must expect the other
 * members to be undefined.
 */
import { ActionTypes } from '../actionTypes';
import { slice } from './slice';

export interface CommentModalState {
  data?: boolean;
  isOpen?: boolean;
  /** The category of the comment board. */
  from?: string | number;
  idx?: string | number;
  isMine?: boolean;
  userId?: string | number;
}

export const commentmodal = slice<CommentModalState>({ data: false }).on(({ merge }) => ({
  [ActionTypes.LOAD_COMMENT_POPUP]: merge,
}));

export interface DeleteCommentState {
  data?: boolean;
  /** The category of the comment board. */
  type?: string | number;
  idx?: string | number;
}

export const deleteComment = slice<DeleteCommentState>({ data: false }).on(({ merge }) => ({
  [ActionTypes.DELETE_COMMENT]: merge,
}));
