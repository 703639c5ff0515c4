import { graphqlApi } from '@/api/graphql';
import {
  commentKey,
  equalIndex,
  readIndex,
  type Comment,
  type CommentBoard,
  type CommentIndex,
} from './comment';

/** Servers know a thread by its root alone: here is that of each comment that was shown. */
const roots = new Map<string, CommentIndex>();

export function rememberRoots(board: CommentBoard, shown: readonly Comment[]) {
  for (const { idx, orgIdx } of shown) if (orgIdx) roots.set(commentKey(board, idx), orgIdx);
}

/** The root comment and its replies, for any comment among them. */
export const readThread = (board: CommentBoard, index: CommentIndex) =>
  graphqlApi.commentList({
    category: board.category,
    bbsId: String(board.bbsId),
    page: 0,
    size: 0,
    queryOption: 'One',
    idx: readIndex(roots.get(commentKey(board, index)) ?? index),
  });

/** As the server holds it now: after a change that seems refused, perhaps only the answer is missing. */
export async function readComment(board: CommentBoard, index: CommentIndex) {
  const thread = await readThread(board, index);
  return thread?.find(({ idx }) => equalIndex(idx, index));
}
