/*
 * Loads code lists, brings their columns to common types and puts them into the store. `load`
 * wraps an endpoint so that its lists come out in the same form, and `putCodeLists` saves content
 * codes apart and dispatches the others in one action. `loadCommonCodeList` does both steps; the
 * sign-up and public loaders only return the lists.
 */
import { ActionTypes } from '@/store/actionTypes';
import { isBannerCode, isForMe } from '@/store/constants/banners';
import type { CommonCodeRow } from '@/store/constants/codes';
import { isContentCode, saveServerContentCodes } from '@/store/constants/contentCodes';
import { getUserId } from '@/store/session';
import type { Thunk } from '@/store/state';
import { codes, type CodeLists, type SentCodeRow } from '../endpoints/codes';
import { call } from './client';

/** Everybody compares ids and values as texts, and places as numbers. Analytics get the list's number as it came. */
function readColumn(column: string, value: unknown) {
  // A place of null stays null: `Number` would turn it into 0, which sorts like a real place.
  if (column === 'ord') return value && Number(value);
  return typeof value === 'number' && column !== 'cdDitc' ? String(value) : value;
}

const readRow = (row: SentCodeRow) =>
  Object.fromEntries(
    Object.entries(row).map(([column, value]) => [column, readColumn(column, value)]),
  ) as unknown as CommonCodeRow;

const load =
  (endpoint: (typeof codes)['loadCommonCodeList']) =>
  async (ids: readonly number[]): Promise<CodeLists> => {
    const answer = await call(endpoint, { ids });
    // Empty entries are dropped first, since `readRow` would throw on null. A list that is null as
    // a whole stays null until `putCodeLists` makes it empty.
    return {
      ...answer,
      data: answer.data?.map(([code, rows]) => [code, rows?.filter(Boolean).map(readRow) ?? null]),
    };
  };

/** Puts code lists into the store; of banners only those that may show. */
export const putCodeLists =
  ({ data }: CodeLists): Thunk =>
  (dispatch) => {
    const lists = data?.map(([code, rows]) => [Number(code), rows ?? []] as const);
    // Thrown before anything is saved, so an answer without lists leaves the earlier ones in
    // place.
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
    // Throws when no lists came, so the caller gets a rejection and not the useless answer.
    dispatch(putCodeLists(answer));
    return answer;
  };

/** Code lists that may be read before the sign-in. */
export const loadSignUpCodeList = load(codes.loadSignUpCodeList);
export const loadPublicCodeList = load(codes.loadPublicCodeList);
export const getMainData = () => call(codes.getMainData, { userId: getUserId() });
