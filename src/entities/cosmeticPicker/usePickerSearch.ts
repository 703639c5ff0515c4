/*
 * Keeps the picker's current question and lets useSearcher fetch its pages.
 */
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import type { SearchCategoryEntry } from '../cosmetic/categories/entries';
import { useSearcher, type SearcherQuestion } from '../cosmetic/useSearcher';

interface Choice {
  keyword: string;
  category?: SearchCategoryEntry;
}

export function usePickerSearch() {
  // Undefined until the first ask.
  const [search, setSearch] = useState<Choice & SearcherQuestion>();
  const pages = useSearcher(search, () => {
    // A search within a category isn't logged.
    if (!search?.category) logEvent('search', { place: 'searchPopup', keyword: search?.keyword });
  });

  // Lays the changes over the last choice, so a new keyword keeps the category. Passing category
  // as undefined drops it, and the filters are built anew to match.
  function ask(changes: Partial<Choice>) {
    const choice = { keyword: '', ...search, ...changes };
    setSearch({ ...choice, filters: choice.category ? [choice.category.categoryName] : [] });
  }

  return { search, pages, ask };
}
