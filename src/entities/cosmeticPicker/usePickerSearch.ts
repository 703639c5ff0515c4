import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import type { SearchCategoryEntry } from '../cosmetic/categories/entries';
import { convertToCosmeticsFromSearch } from '../cosmetic/legacy';
import type { LegacyCosmetics } from '../cosmetic/record';
import { SEARCH_PAGE_SIZE, useSearcher } from '../cosmetic/useSearcher';

interface Question {
  keyword: string;
  category?: SearchCategoryEntry;
}

export function usePickerSearch(onNewList: () => void) {
  const searcher = useSearcher();
  const [question, setQuestion] = useState<Question>({ keyword: '' });
  /** Nothing before the first answer. */
  const [rows, setRows] = useState<LegacyCosmetics[]>();

  async function read({ keyword, category }: Question) {
    const found = await (category
      ? searcher.searchWithFilter(keyword, [category.categoryName])
      : searcher.search(keyword));
    return found?.map(convertToCosmeticsFromSearch);
  }

  async function ask(changes: Partial<Question>) {
    const asked = { ...question, ...changes };
    setQuestion(asked);
    searcher.reset();
    const first = await read(asked);
    if (!first) return;
    setRows(first);
    onNewList();
    if (!asked.category) logEvent('search', { place: 'searchPopup', keyword: asked.keyword });
  }

  async function loadNextSearch() {
    if (!rows || rows.length < SEARCH_PAGE_SIZE) return;
    const next = await read(question);
    if (next?.length) setRows((shown = []) => [...shown, ...next]);
  }

  const { isMorePageLoading, hasFailed } = searcher;
  return { ...question, rows, ask, loadNextSearch, isMorePageLoading, hasFailed };
}
