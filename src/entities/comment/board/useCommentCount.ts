import { graphqlApi } from '@/api/graphql';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useRefresh } from '@/store/hooks/useRefresh';

/** For pages that lead to a board and don't show it. Undefined until it is known. */
export function useCommentCount(category: number, bbsId: string) {
  const count = useFreshRead(() => graphqlApi.commentCount({ category, bbsId }), bbsId !== '');
  // A slow one may arrive after the return from its board.
  useRefresh('commentWritten', (comment) => {
    if (comment.category === category && String(comment.bbsId) === bbsId) count.reload();
  });
  return count.data;
}
