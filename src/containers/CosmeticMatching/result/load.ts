/*
 * Gathers the data for a result and holds back what can't be shown. A result comes from the
 * history by id or straight from the params, is checked, and only then gets its like status;
 * ingredients are loaded separately.
 */
import { graphqlApi } from '@/api/graphql';
import { fetchEfficaciesAndIngredients } from '@/entities/cosmetic/ingredients';
import { SKIN_MATCH_POSSIBLE_CATE_CODES } from '@/store/constants/app';
import type { CosmeticMatchingResultParams, GoodsMatchResult, NamedCosmetic } from '../params';
import type { CheckedResult } from './analysis';

/**
 * True when a result is unusable: it has no scores, or its category is not one that can be
 * matched.
 */
const onErrorCosmeticMatching = ({ scores, goodsCateId }: GoodsMatchResult) =>
  !scores?.length || !SKIN_MATCH_POSSIBLE_CATE_CODES.includes(goodsCateId);

/** A score of 0 marks a matching that failed. */
const canBeShown = (result: GoodsMatchResult | null | undefined): result is CheckedResult =>
  Boolean(result?.scoreValue && result.totalScore && !onErrorCosmeticMatching(result));

/**
 * An unknown id gives an empty object, which the caller turns into null for want of a cosmetic.
 */
async function fetchCosmeticMatchingDataFromId(id: number): Promise<CosmeticMatchingResultParams> {
  const { history, result } = (await graphqlApi.detailGoodsMatchHistory(id)) ?? {};
  if (!history) return {};
  const { shopId, goodsNo, goodsBrand: brandName, goodsNm: goodsName } = history;
  return { cosmetic: { shopId, goodsNo, brandName, goodsName }, matchResult: result };
}

/**
 * Without an option number, option 0 is looked up.
 */
const onExtractorCosmeticLikeStatus = async ({ shopId, goodsNo, optionNo = 0 }: NamedCosmetic) =>
  (await graphqlApi.goodsDetailLite(shopId, goodsNo))?.likes?.includes(optionNo) ?? false;

/** The stored result or the one that was handed over; null when it can't be shown. */
export async function onExtractorCosmeticMatchingData(params: CosmeticMatchingResultParams) {
  const { cosmetic, matchResult } = params.id ? await fetchCosmeticMatchingDataFromId(params.id) : params;
  if (!cosmetic || !canBeShown(matchResult)) return null;
  return { cosmetic: { ...cosmetic, isLiked: await onExtractorCosmeticLikeStatus(cosmetic) }, matchResult };
}

/** Nothing where nothing is known. */
export async function loadIngredients({ shopId, goodsNo }: NamedCosmetic) {
  // One filled list is enough to keep the record; if all are empty the answer is undefined.
  const record = await fetchEfficaciesAndIngredients(shopId, goodsNo);
  return record && Object.values(record).some((list) => list?.length) ? record : undefined;
}

export type EfficaciesIngredients = NonNullable<Awaited<ReturnType<typeof loadIngredients>>>;
