import { useMemo } from 'react';
import { contentCode, type CommonCodeRow } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { useCodeRows } from '@/store/hooks/useCodeRows';

export interface SearchCategoryEntry {
  categoryId: string;
  categoryName: string;
  /** 0 at the top. */
  depth: number;
  parentId: string;
  /** Its sub-categories have names too long for two columns. */
  isSingleColumn: boolean;
}

/** How many cosmetics there are, by the name of their category. */
export type GoodsCounts = Readonly<Record<string, number>>;

/** A category at the top is its own parent. */
export const getParentId = (id: string) => `${id.slice(0, -3)}000`;

export const toCategoryEntries = (rows: readonly CommonCodeRow[]): SearchCategoryEntry[] =>
  rows.map(({ cdId, cdNm, cdNote, cdEtc1 }) => ({
    categoryId: cdId,
    categoryName: cdNm,
    depth: Number(cdNote),
    parentId: getParentId(cdId),
    isSingleColumn: Number(cdNote) === 0 && Number(cdEtc1) === 1,
  }));

export const countedEntries = (entries: SearchCategoryEntry[], counts: GoodsCounts) =>
  entries.filter(({ categoryName }) => Object.hasOwn(counts, categoryName));

/** The counted categories behind their parents; all when none is counted. */
export function offerCategories(entries: SearchCategoryEntry[], counts: GoodsCounts) {
  const counted = countedEntries(entries, counts);
  if (counted.length === 0) return entries;
  const parents = entries.filter(
    ({ depth, categoryId }) => depth === 0 && counted.some(({ parentId }) => parentId === categoryId),
  );
  return [...new Set([...parents, ...counted])];
}

export function useLoadSearchCategories() {
  const rows = useCodeRows(contentCode.cosmeticCategoryInfo);
  const counts = useAppSelector(({ searchRelated }) => searchRelated.countOfGoods);
  return useMemo(() => offerCategories(toCategoryEntries(rows), counts), [rows, counts]);
}

export const getScrollIndex = (list: readonly SearchCategoryEntry[], id: string) =>
  Math.max(
    0,
    list.findIndex(({ categoryId }) => categoryId === id),
  );
