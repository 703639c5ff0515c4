import type { CommonCodeRow } from '@/store/constants/codes';
import { parseList, safeJsonParse } from '@/store/utils/parse';

/** A word that the search box offers by itself. */
export interface AutoCompleteKeyword {
  name: string;
  /** The route that it opens, if it is a shortcut to a service. */
  navigation: string;
  param: object | undefined;
  /** The words that also find it. */
  synonym: string[];
}

/** Shortcuts to services. */
export const serviceContents: AutoCompleteKeyword[] = [];
/** Words that are suggested before all others. */
export const topPriorityKeywords: AutoCompleteKeyword[] = [];

/** Some rows hold a lone "-" where others hold JSON. */
const toParam = (text: string | undefined) =>
  text && text.length > 1 ? safeJsonParse<object | undefined>(text) : {};

/** Fills both lists from the code list; false when that was done before. */
export function setAutoCompleteKeywords(rows: readonly CommonCodeRow[]): boolean {
  if (serviceContents.length > 0) return false;
  // Rows without any shortcut may come twice.
  topPriorityKeywords.length = 0;
  for (const { cdNm, cdNote = '', cdEtc1, cdEtc2 } of rows) {
    if (!cdNm) continue;
    const list = cdNote ? serviceContents : topPriorityKeywords;
    list.push({ name: cdNm, navigation: cdNote, param: toParam(cdEtc1), synonym: parseList(cdEtc2) });
  }
  return true;
}
