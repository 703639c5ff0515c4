/*
 * Gives the screens their past colour tests, the kept colour and the ways to remove or reload.
 * Rows from the server and the number from the app's state are both translated with the same code
 * list.
 */
import { listPersonalColorHistory } from '@/api/graphql/matching';
import { resultsKey } from '@/entities/matching/changes';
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
  // Waits for the codes, since without them no row would get a name.
  const { data, hasFailed, reload } = useFreshRead(
    loadHistories,
    load && codes.length > 0,
    resultsKey('personal_color', limit),
  );

  const [isRemoving, removeHistories] = useBusyCallback((ids: number[]) =>
    removeResults('personal_color', ids),
  );

  // loading covers the wait for the codes and any removal; with load false, a removal is all that
  // sets it.
  return {
    histories: data?.map((row) => toHistoryItem(codes, row)),
    myPersonalColor: toKeptColor(codes, Number(kept)),
    loading: isRemoving || (load && !data && !hasFailed),
    hasFailed,
    removeHistories,
    reload,
  };
}
