import { ActionTypes } from '@/store/actionTypes';
import { isBannerCode, isForMe } from '@/store/constants/banners';
import type { CommonCodeRow } from '@/store/constants/codes';
import { isContentCode, saveServerContentCodes } from '@/store/constants/contentCodes';
import { getUserId } from '@/store/session';
import type { Thunk } from '@/store/state';
import { codes, type CodeLists, type SentCodeRow } from '../endpoints/codes';
import { call } from './client';

/** What sorts the rows, and the list's number, which analytics get as it came. */
const numbers = new Set(['ord', 'cdDitc']);

/** Everybody compares ids and values as texts. */
const inTexts = (row: SentCodeRow) =>
  Object.fromEntries(
    Object.entries(row).map(([column, value]) => [
      column,
      typeof value === 'number' && !numbers.has(column) ? String(value) : value,
    ]),
  ) as unknown as CommonCodeRow;

const load =
  (endpoint: (typeof codes)['loadCommonCodeList']) =>
  async (ids: readonly number[]): Promise<CodeLists> => {
    const answer = await call(endpoint, { ids });
    return {
      ...answer,
      data: answer.data?.map(([code, rows]) => [code, rows?.filter(Boolean).map(inTexts) ?? null]),
    };
  };

/** Puts code lists into the store; of banners only those that may show. */
export const putCodeLists =
  ({ data }: CodeLists): Thunk =>
  (dispatch) => {
    const lists = data?.map(([code, rows]) => [Number(code), rows ?? []] as const);
    if (!lists?.length) throw new Error('The code lists did not come');
    for (const [code, rows] of lists) if (isContentCode(code)) saveServerContentCodes(code, rows);
    dispatch({
      type: ActionTypes.LOAD_FULL_COMMON_CODE,
      data: lists
        .filter(([code]) => !isContentCode(code))
        .map(([code, rows]) => ({ code, list: isBannerCode(code) ? rows.filter(isForMe) : rows })),
    });
  };

export const loadCommonCodeList =
  (ids: readonly number[]): Thunk<Promise<CodeLists>> =>
  async (dispatch) => {
    const answer = await load(codes.loadCommonCodeList)(ids);
    dispatch(putCodeLists(answer));
    return answer;
  };

/** Code lists that may be read before the sign-in. */
export const loadSignUpCodeList = load(codes.loadSignUpCodeList);
export const loadPublicCodeList = load(codes.loadPublicCodeList);
export const getMainData = () => call(codes.getMainData, { userId: getUserId() });
