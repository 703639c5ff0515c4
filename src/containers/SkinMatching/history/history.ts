/*
 * Reads the skin tests and converts the server's rows into what the history rows draw. The same
 * hook brings the kept skin type and the removal of tests, so a screen gets its list and its
 * actions from one place.
 */
import { graphqlApi } from '@/api/graphql';
import { resultsKey } from '@/entities/matching/changes';
import { removeResults } from '@/entities/matching/removeResults';
import { getConvertedSkinConcern, getSkinConcernTextFromSkinType } from '@/entities/skinType/skinType';
import { useKeptSkinType } from '@/entities/skinType/useSkinType';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useFreshRead } from '@/store/hooks/useFreshRead';

type SkinMatchHistoryRow = { id: number; skinType: number; scores: number[]; createdAt: string };

/**
 * The scores are reduced to one concern text here and go no further.
 */
export const toConvertedHistory = ({ id, createdAt, skinType, scores }: SkinMatchHistoryRow) => ({
  id,
  matchDate: createdAt,
  skinTypeNo: skinType,
  skinConcern: getConvertedSkinConcern(scores),
});

export type SkinMatchHistoryItem = ReturnType<typeof toConvertedHistory>;

/** The person's skin tests, read anew each time the screen comes to the front. */
export function useSkinMatchingHistory({ enabled = true, limit = 10 } = {}) {
  // Read whatever enabled says, so mySkinMatch is there even for a caller that brings its own
  // list.
  const kept = useKeptSkinType();
  const { data, hasFailed, reload } = useFreshRead(
    async () => (await graphqlApi.listSkinMatchHistory(limit))?.map(toConvertedHistory),
    enabled,
    resultsKey('skin', limit),
  );

  const [isRemoving, removeHistories] = useBusyCallback((ids: number[]) => removeResults('skin', ids));

  // kept is compared with undefined, so a type number of 0 still counts as kept. A failed read
  // ends loading, but a running removal turns it on again.
  return {
    histories: data,
    mySkinMatch:
      kept === undefined
        ? undefined
        : { skinTypeNo: kept, skinConcern: getSkinConcernTextFromSkinType(kept) },
    removeHistories,
    loading: isRemoving || (enabled && !data && !hasFailed),
    hasFailed,
    reload,
  };
}
