/*
 * Saves, lists, reads and removes the results of the skin, personal colour and cosmetics tests.
 * The histories are asked for by the version in `version`, so raising one there changes which
 * results the lists request. Cosmetics results pass through `toResult` both when they are saved
 * and when they are read again, which gives screens one shape, `GoodsMatchResult`, for both. Skin
 * and colour results are handed on without such filling.
 */
import type { ResultOf, VariablesOf } from 'gql.tada';
import { done, rowsOf, succeeded, unwrap } from './answer';
import { mutateOnce, mutateWrapper, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';
import type { GOODS_MATCH_RESULT_FRAGMENTS } from './documents/matching.docs';

/** The versions of the tests whose results the app can read. */
const version = { skin: 'v2', personalColor: 'v1', goods: 'v1' };

export type SaveSkinReq = VariablesOf<typeof documents.SAVE_SKIN_MATCH>['req'];
/**
 * `savePersonalColor` sends every part of this but `colorCate`; a category is sent by
 * `updateUserPersonalColor`, in a request of its own.
 */
type PersonalColorTest = {
  colorCode: string;
  colorIndex: number;
  colorCate: number;
  /** JSON text of the test result. */
  matchResult: string;
};

/** What is not known of a cosmetic comes without its list. */
const toResult = (result: ResultOf<typeof GOODS_MATCH_RESULT_FRAGMENTS>) => ({
  ...result,
  usefulEfficacy: result.usefulEfficacy ?? [],
  warnIngres: result.warnIngres ?? [],
  clinical: result.clinical ?? [],
  scores: result.scores ?? [],
  suggest: result.suggest ?? [],
});

/**
 * Derived from `toResult`, so a list filled in there is never null in this type.
 */
export type GoodsMatchResult = ReturnType<typeof toResult>;

/** Newest first. */
export const listSkinMatchHistory = (limit: number) =>
  rowsOf(
    queryWrapper(documents.SKIN_MATCH_HISTORY, { version: version.skin, offset: 0, limit }),
    'listSkinMatchHistory',
  );

export const detailSkinMatchHistory = (id: number) =>
  unwrap(queryWrapper(documents.DETAIL_SKIN_MATCH_HISTORY, { id }), 'detailSkinMatchHistory');

export const saveSkinMatch = (req: SaveSkinReq) =>
  unwrap(mutateOnce(documents.SAVE_SKIN_MATCH, { req }), 'saveSkinMatch');

export const saveSkinType = (skinType: number) =>
  unwrap(mutateWrapper(documents.SAVE_SKIN_TYPE, { skinType }, 'skin type'), 'saveSkinType');

/** The date is written "2026-01-31". */
export const saveSkinMatchAlarm = (nextDate: string) =>
  done(mutateWrapper(documents.SAVE_SKIN_MATCH_ALARM, { nextDate }));

/**
 * The offset is fixed at 0, so a larger `limit` is the one way to reach further into the history.
 */
export const listPersonalColorHistory = (limit: number) =>
  rowsOf(
    queryWrapper(documents.PERSONAL_COLOR_HISTORY, { version: version.personalColor, offset: 0, limit }),
    'listPersonalColorHistory',
  );

/** One result, or the latest. */
export const getPersonalColor = (id?: number) =>
  unwrap(queryWrapper(documents.GET_PERSONAL_COLOR, { id }), 'getPersonalColor');

/**
 * `matchResult` goes out as the text it is; nothing here parses it, so the caller has to turn its
 * result into JSON first.
 */
export const savePersonalColor = ({ colorCode, colorIndex, matchResult }: PersonalColorTest) =>
  unwrap(mutateOnce(documents.PERSONAL_COLOR, { colorCode, colorIndex, matchResult }), 'personalColor');

export const personalColorMeta = () =>
  unwrap(queryWrapper(documents.PERSONAL_COLOR_META), 'personalColorMeta');

export const updateUserPersonalColor = (colorCate: number) =>
  unwrap(
    mutateWrapper(documents.UPDATE_USER_PERSONAL_COLOR, { colorCate }, 'personal colour'),
    'updateUserPersonalColor',
  );

/**
 * Unlike the functions that use `unwrap`, this one keeps the field name around the result and
 * returns a failed answer itself, so the caller can still look into the failure.
 */
export async function saveGoodsMatch(shopId: number, goodsNo: number, skinType?: number, param?: string) {
  const variables = { version: version.goods, shopId, goodsNo, skinType, param };
  const answer = await mutateOnce(documents.SAVE_GOODS_MATCH, variables);
  // Success doesn't promise a result: when the field comes back null, the caller gets an object
  // whose `saveGoodsMatch` is null, not a failed answer.
  return succeeded(answer)
    ? { saveGoodsMatch: answer.saveGoodsMatch && toResult(answer.saveGoodsMatch) }
    : answer;
}

/** Category 0: all categories. */
export const listGoodsMatchHistory = (goodsCate: number, offset: number, limit: number) =>
  rowsOf(
    queryWrapper(documents.GOODS_MATCH_HISTORY, { version: version.goods, goodsCate, offset, limit }),
    'listGoodsMatchHistory',
  );

export async function detailGoodsMatchHistory(id: number) {
  const detail = await unwrap(
    queryWrapper(documents.DETAIL_GOODS_MATCH_HISTORY, { id }),
    'detailGoodsMatchHistory',
  );
  // A missing entry is passed on as it is, and an entry whose `result` is null keeps that null.
  // Only a present result has its lists filled, so test `result` before reading `scores`.
  return detail && { ...detail, result: detail.result && toResult(detail.result) };
}

/**
 * The document takes `matching` as plain text, so this union is what keeps a misspelt kind from
 * being sent. The list of ids is required and may hold several, removed by one request.
 */
export const removeMatching = (matching: 'skin' | 'personal_color' | 'face', ids: number[]) =>
  done(mutateOnce(documents.REMOVE_MATCHING, { matching, ids }));
