import type { SearchItem } from '../cosmetic/legacy';
import type { LegacyCosmetics } from '../cosmetic/record';

export type CosmeticsId = LegacyCosmetics['id'];

export interface SelectionEntry {
  key: string;
  /** It is on its way out of the bar, and counts no more. */
  pendingKill: boolean;
  searchItem: SearchItem;
}

let entriesMade = 0;

export const toEntry = (searchItem: SearchItem): SelectionEntry => ({
  key: String(++entriesMade),
  pendingKill: false,
  searchItem,
});

export const activeItemsOf = (entries: readonly SelectionEntry[]) =>
  entries.filter(({ pendingKill }) => !pendingKill).map(({ searchItem }) => searchItem);

export const isSameGoods = (a: CosmeticsId, b: CosmeticsId) =>
  a.shopId === b.shopId && a.goodsNo === b.goodsNo;
export const isSameShade = (a: CosmeticsId, b: CosmeticsId) => isSameGoods(a, b) && a.option === b.option;

export const markEntries = (
  entries: readonly SelectionEntry[],
  isMeant: (entry: SelectionEntry) => boolean,
) => entries.map((entry) => (isMeant(entry) ? { ...entry, pendingKill: true } : entry));
