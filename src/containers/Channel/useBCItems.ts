import { useState } from 'react';
import type { Id } from '@/api/endpoints/shapes';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import type { ItemKind } from './model';
import { loadBCItem } from './requests';

/** A channel's videos or goods under one filter, page by page. The server marks no last page. */
export function useBCItems<Kind extends ItemKind>(kind: Kind, bcId: Id, word: Id) {
  const [attempt, setAttempt] = useState(0);
  const question = [kind, bcId, word, attempt].join('/');
  // After a first page has failed, the rows at hand are those of an older filter.
  const [failed, setFailed] = useState<string>();

  const list = usePaginationQuery(
    async (page) => {
      try {
        const response = await loadBCItem(kind, bcId, page, word);
        setFailed((old) => (old === question ? undefined : old));
        return { response, isEnd: false };
      } catch (error) {
        if (page === 1) setFailed(question);
        throw error;
      }
    },
    { refreshDependencies: [question] },
  );

  const hasFailed = failed === question;
  return {
    rows: (!hasFailed && list.data) || [],
    isLoading: list.isLoading,
    isReloading: list.refreshLoading,
    /** There while the first page has failed. */
    retry: hasFailed ? () => setAttempt(attempt + 1) : undefined,
    loadNext: () => {
      if (!hasFailed && list.data?.length) void list.loadNextQuery();
    },
  };
}
