/*
 * Sends one analytics event when a ranking is shown and one when a category tab is pressed. Both
 * look up names for the ids of a selection in the code rows, and share the fields that
 * subCategoryNames builds.
 */
import { logEvent } from '@/api/logging/analytics';
import type { CommonCodeRow } from '@/store/constants/codes';
import { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { categoryInfoForLog, HOME_RANK_TYPE, type RankCategorySelection } from '../constants';
import { changeCateIdToName } from './tree';

type Rows = readonly CommonCodeRow[];

/** The names of both sub-categories, under the names that analytics give them in this ranking. */
export function subCategoryNames(selection: RankCategorySelection, codes: Rows) {
  // The main category decides the field names: a tab of "x" gives x_1 and x_2. An id that no row
  // has gives an empty name.
  const { tab } = categoryInfoForLog(selection.mainCategory);
  return {
    [`${tab}_1`]: changeCateIdToName(codes, selection.firstSubCategory),
    [`${tab}_2`]: changeCateIdToName(codes, selection.secondSubCategory),
  };
}

export function logRankingShow(selection: RankCategorySelection, codes: Rows) {
  const { mainCategory } = selection;
  // On the Pick the spread gets false, which adds no fields, so the event goes without
  // sub-category names.
  logEvent('Ranking_show', {
    ...(mainCategory !== HOME_RANK_TYPE && subCategoryNames(selection, codes)),
    type: categoryInfoForLog(mainCategory).type,
    place: getCurrentRouteName().prevRouteName,
  });
}

/**
 * Unlike the event above, this one has the sub-category fields on the Pick too. The Pick's own
 * name comes from the texts, as it does on its tab.
 */
export const logRankingClickCategoryTab = (selection: RankCategorySelection, codes: Rows) =>
  logEvent('Ranking_click_categorytab', {
    ...subCategoryNames(selection, codes),
    type:
      selection.mainCategory === HOME_RANK_TYPE
        ? t('rank/pick')
        : changeCateIdToName(codes, selection.mainCategory),
  });
