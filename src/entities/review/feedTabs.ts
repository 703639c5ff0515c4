/*
 * Builds the tabs of a review feed anew at each call, so that the labels are looked up then and
 * not at import.
 */
import { t } from '@/store/texts';

export interface ReviewCategoryTab {
  tabName: string;
  /** Category ids; none stands for all. */
  apiFilterCode: number[];
  tabIndex: number;
}

/**
 * The order here is the order of the tabs. Index 0 belongs to the tab for all, so the lip row, at
 * place 1, gets tabIndex 2.
 */
const categories: [key: string, ids: number[]][] = [
  ['review/tab/skinCare', [4010, 4020, 4030, 4100]],
  ['review/tab/lip', [2010, 2020, 2030, 2035]],
  ['review/tab/eye', [3010, 3020, 3030, 3040, 3050, 3060]],
  ['review/tab/base', [1011, 1013, 1014, 1020, 1030, 1040, 1050]],
];

export const initCategoryTab = (): ReviewCategoryTab => ({
  tabName: t('all'),
  apiFilterCode: [],
  tabIndex: 0,
});

export const REVIEW_FEED_TAB = (): ReviewCategoryTab[] => [
  initCategoryTab(),
  ...categories.map(([key, apiFilterCode], index) => ({
    tabName: t(key),
    apiFilterCode,
    tabIndex: index + 1,
  })),
];
