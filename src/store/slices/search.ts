/*
 * Holds the recent keywords of two searches and a few smaller search values. Saving or deleting a
 * keyword computes the new list and writes it to the device through `keeping`, while loading just
 * puts the given list into the store. Both histories share the helpers below but lie under
 * separate storage keys.
 */
import { ActionTypes } from '../actionTypes';
import { keeping, slice } from './slice';

/**
 * The cut follows the removal of the repeat: searching one of eight known keywords again only
 * reorders them, a ninth new one pushes out the last.
 */
const MAX_KEYWORDS = 8;

/** Newest first, each keyword once. */
const remember = (keywords: string[], keyword: string) =>
  [keyword, ...keywords.filter((old) => old !== keyword)].slice(0, MAX_KEYWORDS);

const forgetAll = (): string[] => [];
/**
 * Copies without trimming: a longer list stays whole until the next save.
 */
const take = (_: string[], keywords: string[]) => [...keywords];

export const recentKeywords = slice<string[]>([]).on(() => ({
  [ActionTypes.SAVE_RECENT_SEARCH_KEYWORD]: keeping('history', remember),
  [ActionTypes.LOAD_RECENT_SEARCH_KEYWORD]: take,
  [ActionTypes.DELETE_RECENT_SEARCH_KEYWORD]: keeping('history', (state: string[], position: number) =>
    state.filter((_, index) => index !== position),
  ),
  [ActionTypes.DELETE_ALL_RECENT_SEARCH_KEYWORDS]: keeping('history', forgetAll),
}));

export const recentKeywordsForCosmeticSearch = slice<string[]>([]).on(() => ({
  [ActionTypes.SAVE_RECENT_COSMETIC_SEARCH_KEYWORD]: keeping('search_cosmetic_history', remember),
  [ActionTypes.LOAD_RECENT_COSMETIC_SEARCH_KEYWORD]: take,
  [ActionTypes.DELETE_RECENT_COSMETIC_SEARCH_KEYWORD]: keeping('search_cosmetic_history', forgetAll),
}));

export const autoCategorySearch = slice<string | null>(null).on(({ replace }) => ({
  [ActionTypes.SAVE_AUTO_CATEGORY_SEARCH_KEYWORD]: replace,
}));

interface SearchRelatedState {
  countOfGoods: Record<string, number>;
}

/**
 * The new counts take the place of the whole old record, they don't join it.
 */
export const searchRelated = slice<SearchRelatedState>({ countOfGoods: {} }).on(({ put }) => ({
  [ActionTypes.SAVE_COUNT_OF_GOODS]: put('countOfGoods'),
}));

export const searchToast = slice<{ data?: boolean; isOpen?: boolean }>({ data: false }).on(({ merge }) => ({
  [ActionTypes.REPORT_SEARCH_TOAST]: merge,
}));
