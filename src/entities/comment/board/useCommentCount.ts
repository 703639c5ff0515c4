import { graphqlApi } from '@/api/graphql';
import { useFreshRead } from '@/store/hooks/useFreshRead';

/** For pages that lead to a board and don't show it. Undefined until it is known. */
export const useCommentCount = (category: number, bbsId: string) =>
  useFreshRead(() => graphqlApi.commentCount({ category, bbsId }), bbsId !== '').data;
