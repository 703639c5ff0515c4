import { graphqlApi } from '@/api/graphql';
import { equalIndex, readIndex, type Comment, type CommentBoard, type CommentIndex } from './comment';

/** As the server holds it now: after a change that seems refused, perhaps only the answer is missing. */
export async function readComment(
  { category, bbsId }: CommentBoard,
  index: CommentIndex,
): Promise<Comment | undefined> {
  const thread = await graphqlApi.commentList({
    category,
    bbsId: String(bbsId),
    page: 0,
    size: 0,
    queryOption: 'One',
    idx: readIndex(index),
  });
  return thread?.find(({ idx }) => equalIndex(idx, index));
}
