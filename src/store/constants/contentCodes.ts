/*
 * Turns two server code lists into the quick-menu links and the shop's open state. Each save
 * replaces the earlier value of its list, and other ids change nothing.
 */
import { safeJsonParse } from '../utils/parse';
import { contentCode, type CommonCodeRow } from './codes';

export interface QuickMenuLink {
  id: string | undefined;
  data: unknown;
}

// Two code lists that the app reads itself; their rows never reach the store.
let quickMenuLinks: QuickMenuLink[] = [];
let shopOpen = true;

export const isContentCode = (id: number) =>
  id === contentCode.QuickMenuLink || id === contentCode.shopContent;

export function saveServerContentCodes(id: number, rows: readonly CommonCodeRow[]) {
  if (id === contentCode.QuickMenuLink) {
    quickMenuLinks = rows.map((row) => ({ id: row.cdNote, data: safeJsonParse(row.cdEtc1) }));
  }
  // Without rows, undefined differs from "CLOSE", so an empty list means open.
  if (id === contentCode.shopContent) shopOpen = rows[0]?.cdNm !== 'CLOSE';
}

export const getQuickMenuLink = () => quickMenuLinks;
export const isOpenShop = () => shopOpen;
