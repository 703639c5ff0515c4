/*
 * Makes, reads and marks the entries of a selection. The lists passed in are never changed, which
 * React state relies on.
 */
import type { CosmeticId } from '../cosmetic/identity';
import type { SearchItem } from '../cosmetic/record';

export interface SelectionEntry {
  key: string;
  /** It is on its way out of the bar, and counts no more. */
  pendingKill: boolean;
  searchItem: SearchItem;
}

/**
 * Shared by all selections, so picking one cosmetic twice still gives two keys.
 */
let entriesMade = 0;

export const toEntry = (searchItem: SearchItem): SelectionEntry => ({
  key: String(++entriesMade),
  pendingKill: false,
  searchItem,
});

export const activeItemsOf = (entries: readonly SelectionEntry[]) =>
  entries.filter(({ pendingKill }) => !pendingKill).map(({ searchItem }) => searchItem);

/**
 * Leaves chasu out: two shades of one product are the same goods here.
 */
export const isSameGoods = (a: CosmeticId, b: CosmeticId) => a.shopId === b.shopId && a.goodsNo === b.goodsNo;

/**
 * Entries that aren't meant stay the same objects.
 */
export const markEntries = (
  entries: readonly SelectionEntry[],
  isMeant: (entry: SelectionEntry) => boolean,
) => entries.map((entry) => (isMeant(entry) ? { ...entry, pendingKill: true } : entry));
