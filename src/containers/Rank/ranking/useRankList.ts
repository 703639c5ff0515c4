/*
 * Holds the chosen sorts and keeps the list in step with the selection. Selection, sorts and
 * personal colour become a request, and a change in it makes the paging hook start over. Shop and
 * cosmetics have a sort each, so the choice for one outlasts a visit to the other. The start of a
 * new day reloads the list as well.
 */
import { useCallback, useEffect, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { showAlert } from '@/platform/alert';
import { bannerCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { useNewDay } from '@/store/hooks/useNewDay';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { subCategoryNames } from '../categories/logs';
import type { ShoppingCategoryMap } from '../categories/tree';
import { useRankCodes } from '../categories/useRankCodes';
import {
  categoryInfoForLog,
  COMMERCE_POPULAR,
  SHOPPING_TAB_RANK_TYPE,
  SORT_POPULAR,
  type RankCategorySelection,
  type RankSort,
} from '../constants';
import { getSortText } from '../sorts/sorts';
import { askFor, loadRankPage, sortOf, type RankListItem, type RankSorts } from './requests';

/**
 * One shared array, so `rankList` stays the same value between renders while there is no data.
 */
const none: RankListItem[] = [];

/** The loading animation needs a moment, or it only flashes. */
const LINGER = 500;

/** The rank category of the user's personal colour; empty for people who don't know theirs. */
const usePersonalColorCategory = () =>
  useAppSelector(({ auth, commonCode }) => {
    // Code ids are strings, so the user's colour is made one before comparing. `cdEtc1` holds the
    // matching rank category.
    const colors = commonCode[bannerCode.PersonalColor] ?? [];
    return colors.find(({ cdId }) => cdId === String(auth.personalColor))?.cdEtc1 ?? '';
  });

/**
 * Turning on shows at once, through `flag` itself; turning off waits for the timer. When the flag
 * comes back within the 500 ms the cleanup stops that timer, and the loading goes on without a
 * gap.
 */
function useLingering(flag: boolean) {
  const [lingers, setLingers] = useState(flag);
  useEffect(() => {
    const timer = setTimeout(() => setLingers(flag), flag ? 0 : LINGER);
    return () => clearTimeout(timer);
  }, [flag]);
  return flag || lingers;
}

/** The ranking that the selection asks for, page by page, and its sort. */
export function useRankList(
  selectedCategories: RankCategorySelection,
  shoppingCategories: ShoppingCategoryMap,
) {
  const screen = useScreen();
  const codes = useRankCodes();
  const personalColorCategory = usePersonalColorCategory();
  const [sorts, setSorts] = useState<RankSorts>({ cosmetics: SORT_POPULAR, shop: COMMERCE_POPULAR });

  const asked = askFor(selectedCategories, sorts, personalColorCategory);
  // `asked` is a new object on each render, so its three strings are the dependencies. The object
  // itself would start a new read every time.
  const pages = usePaginationQuery<RankListItem>(
    (page) => loadRankPage(asked, page, { codes, shopping: shoppingCategories }),
    {
      refreshDependencies: [asked.rankType, asked.cateId, asked.sort],
      // Someone who has moved on to another screen isn't disturbed by the alert. `pages` can be
      // used here because the handler runs after the hook has returned.
      onError: () =>
        screen.isShown() &&
        showAlert(t('error/share'), '', [{ text: t('cancel') }, { text: t('ok'), onPress: pages.retry }]),
    },
  );

  useNewDay(() => void pages.reload());

  /** With a selection the sort is set for the ranking that a button leads to, and nobody has chosen it. */
  const handleSortType = useCallback(
    (sort: RankSort, selection?: RankCategorySelection) => {
      // The given selection goes first, because `selectedCategories` may still be the ranking
      // being left. A button to the shop's ranking thus sets the shop's sort.
      const { mainCategory } = selection ?? selectedCategories;
      if (!selection) {
        logEvent('Ranking_click_sortby', {
          ...subCategoryNames(selectedCategories, codes),
          type: categoryInfoForLog(mainCategory).type,
          sort_by_name: getSortText(mainCategory, sort),
        });
      }
      const changed = mainCategory === SHOPPING_TAB_RANK_TYPE ? 'shop' : 'cosmetics';
      // Built from the held state, so the other sort is kept and `sorts` needn't be a dependency.
      setSorts((held) => ({ ...held, [changed]: sort }));
    },
    [selectedCategories, codes],
  );

  return {
    selectedSortType: sortOf(selectedCategories.mainCategory, sorts),
    pages,
    rankList: pages.data ?? none,
    isLoading: useLingering(pages.refreshLoading),
    handleSortType,
  };
}
