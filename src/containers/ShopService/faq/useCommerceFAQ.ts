/*
 * Reads the FAQ board and keeps the chosen category. The chosen number is looked up among the
 * loaded categories to give the selected tab, and that tab's number filters the paged articles and
 * reloads them when it changes. getDetailArticles stands apart and brings one answer's HTML when a
 * row asks for it.
 */
import { useState } from 'react';
import * as shop from '@/api/shop';
import { isStaging } from '@/config/environment';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { rowsOfPage, useShopPages } from '../useShopPages';

export type FaqTab = { categoryNo?: number; label: string };
export type FaqArticle = { articleNo: number; categoryLabel: string; articleTitle: string };

const boardNo = () => (isStaging() ? '8959' : '185975');

async function getBoardCategory() {
  const result = await shop.getBoardCategory(boardNo());
  // A failure gives the same empty list as a board without categories, so the retry below tests
  // for emptiness and not for an error.
  return result.isOk() ? result.value() : [];
}

const getBoardArticles = (query: { pageNumber: number; pageSize: number; categoryNo?: number }) =>
  rowsOfPage(shop.getBoardArticles(boardNo(), query), ({ articleNo, categoryLabel, title }): FaqArticle => ({
    articleNo,
    categoryLabel: categoryLabel.trim(),
    articleTitle: title,
  }));

export async function getDetailArticles(articleNo: number) {
  const result = await shop.getDetailArticles(boardNo(), articleNo);
  // Throwing, unlike the categories above, lets useLoad report the failure and the row offer a
  // retry.
  if (!result.isOk()) throw new Error('The answer did not come');
  return result.value().content ?? '';
}

export function useCommerceFAQ(firstCategoryNo?: number) {
  const { data: categories = [], isLoading, retry: retryCategories } = useLoad(getBoardCategory);
  const [wanted, setWanted] = useState(firstCategoryNo);

  const allTab: FaqTab = { label: t('all') };
  // A number that is not found, or not loaded yet, falls back to the tab for all.
  const selectedTab: FaqTab = categories.find(({ categoryNo }) => categoryNo === wanted) ?? allTab;
  const { categoryNo } = selectedTab;

  const list = useShopPages({
    pageSize: 20,
    read: (pageNumber, pageSize) => getBoardArticles({ pageNumber, pageSize, categoryNo }),
    // Article 12 is 12_0 under all and 12_3 under category 3.
    keyOf: ({ articleNo }) => `${articleNo}_${categoryNo ?? 0}`,
    // Opened on a category, it first has to know whether the board has it.
    refresh: wanted === undefined || !isLoading,
    refreshDependencies: [categoryNo],
  });

  return {
    boards: {
      ...list,
      retry: () => {
        if (categories.length === 0) retryCategories();
        list.retry();
      },
    },
    tabInfo: [allTab, ...categories],
    selectedTab,
    handleClickTab: (tab: FaqTab) => setWanted(tab.categoryNo),
  };
}
