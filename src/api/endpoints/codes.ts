import type { CommonCodeRow } from '@/store/constants/codes';
import { own, post } from './endpoint';
import type { ColumnResponse, Id } from './shapes';

type CodeIds = { ids: readonly number[] };

/** Servers name a code by its number or by the text of it. */
export interface CodeLists<Row = CommonCodeRow> {
  data?: [code: Id, rows: Row[] | null][];
}

/** Some lists hold ids and values as numbers, or places as texts. */
export type SentCodeRow = { [Column in keyof CommonCodeRow]: CommonCodeRow[Column] | Id };

export const codes = {
  loadCommonCodeList: post<CodeIds, CodeLists<SentCodeRow>>('/api/v3/share/codeList'),
  loadSignUpCodeList: own.post<CodeIds, CodeLists<SentCodeRow>>('/api/v3/share/signUpCodeList'),
  loadPublicCodeList: own.post<CodeIds, CodeLists<SentCodeRow>>('/api/v3/share/publicCodeList'),
  getMainData: own.post<{ userId: number }, ColumnResponse>('/api/v2.5/main'),
};
