/*
 * Works out the texts around a ranking's sorts from its category and the selected sort.
 * getPartConfig supplies the list and the update line, and getSortConfig adds the label to show
 * and whether sorting is locked.
 */
import { getDateOfLastTargetDay, getDotFormattedDate, serverTime } from '@/store/dates';
import { t } from '@/store/texts';
import {
  RANK_SORT_TEXT,
  SHOPPING_TAB_RANK_TYPE,
  SORT_POPULAR,
  UNITY_SORT_GROUP,
  type RankSort,
} from '../constants';

const TUESDAY = 2;

/** What the shop ranking and all others differ in: their sorts, and when they are made anew. */
export function getPartConfig(rankType: string) {
  const textType = rankType === SHOPPING_TAB_RANK_TYPE ? 'I' : 'C';
  // The shop ranking carries the current server date, the others the date of the last Tuesday.
  const updated =
    textType === 'I' ? getDotFormattedDate(serverTime()) : getDateOfLastTargetDay(TUESDAY, 'YY.MM.DD');
  return {
    textType,
    sortTypeGroup: Object.entries(RANK_SORT_TEXT[textType]).map(([type, key]) => ({
      type: type as RankSort,
      text: t(key),
    })),
    updateText: `${t('updateTerm')} ${updated}`,
  };
}

export function getSortConfig(rankType: string, sort: RankSort) {
  const { sortTypeGroup, updateText } = getPartConfig(rankType);
  const isDisableFiltering = UNITY_SORT_GROUP.includes(rankType);
  // Locked categories show the popular label whatever sort is passed in. A sort that is not in the
  // category's group finds no entry and gives an empty label.
  const shown = isDisableFiltering ? SORT_POPULAR : sort;
  const sortText = sortTypeGroup.find(({ type }) => type === shown)?.text ?? '';
  return { sortTypeGroup, updateText, isDisableFiltering, sortText };
}

export const getSortText = (rankType: string, sort: RankSort) => getSortConfig(rankType, sort).sortText;
