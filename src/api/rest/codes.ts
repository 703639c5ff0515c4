import { ActionTypes } from '@/store/actionTypes';
import { isBannerCode, isForMe } from '@/store/constants/banners';
import { isContentCode, saveServerContentCodes } from '@/store/constants/contentCodes';
import { getUserId } from '@/store/session';
import type { Thunk } from '@/store/state';
import { codes, type CodeLists } from '../endpoints/codes';
import { call } from './client';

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
    const answer = await call(codes.loadCommonCodeList, { ids });
    dispatch(putCodeLists(answer));
    return answer;
  };

/** Code lists that may be read before the sign-in. */
export const loadSignUpCodeList = (ids: readonly number[]) => call(codes.loadSignUpCodeList, { ids });
export const loadPublicCodeList = (ids: readonly number[]) => call(codes.loadPublicCodeList, { ids });
export const getMainData = () => call(codes.getMainData, { userId: getUserId() });
