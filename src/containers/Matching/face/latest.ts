import { useQuery } from '@tanstack/react-query';
import { loadMatchHistory } from '@/api/rest/matching';
import { useAppSelector } from '@/store/hooks/state';
import { queryClient } from '@/store/queryCache';
import { toHistoryItem } from './model';

const queryKey = ['LATEST_FACE_MATCHING_QUERY_KEY'];
const DAY = 86_400_000;

interface LatestFaceMatching {
  name: string;
  image: string;
}

/** The creator whom the newest selfie resembles most; null without a matching. */
export function useFaceMatching() {
  const userId = useAppSelector(({ auth }) => auth.userId);
  return useQuery({
    queryKey,
    enabled: Boolean(userId),
    gcTime: DAY,
    staleTime: DAY,
    async queryFn(): Promise<LatestFaceMatching | null> {
      const { result, response: [row] = [] } = await loadMatchHistory(1, 1, Number(userId));
      // A failure must not be kept for a day as "no matching".
      if (!result) throw new Error('no face matchings');
      return (row && toHistoryItem(row).members[0]) ?? null;
    },
  });
}

export const invalidateLatestFaceMatchingForMatchingsTab = () =>
  void queryClient.invalidateQueries({ queryKey });
