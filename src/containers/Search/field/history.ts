import { loadRecentSearchKeywords, saveRecentSearchKeyword } from '@/store/actions';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { retriveData } from '@/store/storage';

const isLoaded = () => !!getRootStoreState()?.recentKeywords.length;

/** Brings the keywords of earlier runs into the store, which is the list from then on. */
export async function loadSearchHistory() {
  if (isLoaded()) return;
  const stored = await retriveData<unknown>('history');
  if (isLoaded() || !Array.isArray(stored)) return;
  dispatchStore(loadRecentSearchKeywords([...new Set(stored.filter((word) => typeof word === 'string'))]));
}

/** A link may search before the history was read; saving at once would write over it. */
export async function registerRecentKeyword(keyword: string) {
  await loadSearchHistory();
  dispatchStore(saveRecentSearchKeyword(keyword));
}
