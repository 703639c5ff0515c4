import type { CommonCodeRow } from '@/store/constants/codes';
import { post } from './endpoint';
import type { ColumnResponse } from './shapes';

type CodeIds = { ids: readonly number[] };

export interface CodeLists {
  data?: [code: number, rows: CommonCodeRow[]][];
}

export const codes = {
  loadCommonCodeList: post<CodeIds, CodeLists>('/api/v3/share/codeList'),
  loadSignUpCodeList: post<CodeIds, CodeLists>('/api/v3/share/signUpCodeList'),
  loadPublicCodeList: post<CodeIds, CodeLists>('/api/v3/share/publicCodeList'),
  getMainData: post<{ userId: number }, ColumnResponse>('/api/v2.5/main'),
};
