import { graphqlApi } from '@/api/graphql';
import { useFreshRead } from '@/store/hooks/useFreshRead';

/** For pages that lead to a board and don't show it. Counted anew each time `active` turns on; undefined until it is known. */
export const useCommentCount = (category: number, bbsId: string, active: boolean) =>
  useFreshRead(() => graphqlApi.commentCount({ category, bbsId }), active && bbsId !== '').data;
