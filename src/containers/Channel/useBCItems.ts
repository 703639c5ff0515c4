import type { Id } from '@/api/endpoints/shapes';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import type { ItemKind } from './model';
import { loadBCItem } from './requests';

/** A channel's videos or goods under one filter, page by page. The server marks no last page but an empty one. */
export const useBCItems = <Kind extends ItemKind>(kind: Kind, bcId: Id, word: Id) =>
  usePaginationQuery(
    async (page) => {
      const response = await loadBCItem(kind, bcId, page, word);
      return { response, isEnd: response.length === 0 };
    },
    { refreshDependencies: [kind, bcId, word] },
  );
