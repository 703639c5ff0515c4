/*
 * Gathers the switches that a cosmetic's page reads to decide what it shows. The category row, the
 * sale and end codes and the flags are turned into booleans, and the efficacy answer is passed
 * through its own reader. Nothing is stored, so new input needs a new call.
 */
import { getCosmeticEfficacyInfo } from '@/entities/cosmetic/efficacy';
import { getShowSkinMatchButtonStatus } from '@/entities/cosmetic/goods';
import { categoryRowOf, showsColorChips, type CosmeticInfo } from '@/entities/cosmetic/options/rules';
import { INGREDIENTS_SERVICE_CATE_CODES } from '@/store/constants/app';
import type { CommonCodeRow } from '@/store/constants/codes';

/** What a cosmetic's page offers, which mostly its category decides. */
export function getCosmeticOptionStates(
  cosmetic: CosmeticInfo,
  efficacy: Parameters<typeof getCosmeticEfficacyInfo>[0],
  categories: readonly CommonCodeRow[],
) {
  const { goodsCateId, endYn, flags, saleYn } = cosmetic;
  // The row may be absent: isQuestionReview is then false, and showsColorChips is handed the
  // absent row as it is.
  const category = categoryRowOf(categories, cosmetic);
  return {
    showOptionColor: showsColorChips(category),
    showSkinTag: INGREDIENTS_SERVICE_CATE_CODES.includes(goodsCateId ?? 0) && endYn !== 'D',
    isQuestionReview: category?.cdEtc2 === 'reviewSelect',
    isPossibleCosmeticMatching: getShowSkinMatchButtonStatus(goodsCateId, flags),
    skinEfficacyInfo: getCosmeticEfficacyInfo(efficacy),
    isOnSale: saleYn === 'Y',
  };
}
