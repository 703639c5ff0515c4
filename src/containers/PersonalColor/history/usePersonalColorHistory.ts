import { listPersonalColorHistory } from '@/api/graphql/matching';
import { invalidatePredefinedQuery } from '@/entities/matching/predefinedQueries';
import { removeResults } from '@/entities/matching/removeResults';
import { bannerCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { toHistoryItem, toKeptColor } from './items';

/** The person's colour tests, read anew each time the screen comes to the front, and the colour that they keep. */
export function usePersonalColorHistory(load = true, limit = 10) {
  const codes = useCodeRows(bannerCode.RankFilters);
  const kept = useAppSelector(({ auth }) => auth.personalColor);
  const loadHistories = () => listPersonalColorHistory(limit);
  const { data, hasFailed, reload } = useFreshRead(loadHistories, load && codes.length > 0, [
    'personalColors',
    limit,
  ]);

  const [isRemoving, removeHistories] = useBusyCallback(async (ids: number[]) => {
    await removeResults('personal_color', ids);
    invalidatePredefinedQuery('퍼컬히스토리');
    reload();
  });

  return {
    histories: data?.map((row) => toHistoryItem(codes, row)),
    myPersonalColor: toKeptColor(codes, Number(kept)),
    loading: isRemoving || (load && !data && !hasFailed),
    hasFailed,
    removeHistories,
    reload,
  };
}
