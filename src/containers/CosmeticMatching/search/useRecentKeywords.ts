/*
 * Joins the recent keywords in the store with the list kept on the device. The stored list is read
 * on mount and once more before each save, and the component gets its keywords from the store.
 */
import {
  deleteAllRecentCosmeticSearchKeywords,
  loadRecentCosmeticSearchKeywords,
  saveRecentCosmeticSearchKeywords,
} from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { useOnMount } from '@/store/hooks/timing';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { retriveData } from '@/store/storage';

/**
 * The store is looked at after the wait, not before it, so keywords that arrived during the read
 * aren't replaced. Anything stored that isn't an array is ignored.
 */
async function readStored() {
  const stored = await retriveData<string[]>('search_cosmetic_history');
  const isUnread = !getRootStoreState()?.recentKeywordsForCosmeticSearch.length;
  if (isUnread && Array.isArray(stored)) dispatchStore(loadRecentCosmeticSearchKeywords(stored));
}

export function useRecentKeywords() {
  useOnMount(() => void readStored());
  return {
    keywords: useAppSelector((state) => state.recentKeywordsForCosmeticSearch),
    // Saving writes the whole list, so what the device holds must be in it by then.
    save: (keyword: string) =>
      void readStored().then(() => dispatchStore(saveRecentCosmeticSearchKeywords(keyword))),
    deleteAll: () => void dispatchStore(deleteAllRecentCosmeticSearchKeywords()),
  };
}
