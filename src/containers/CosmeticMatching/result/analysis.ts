/*
 * Turns a checked match result into the report that the sections of the result page draw. The
 * useful efficacy ids are gathered first; with them the scored efficacies are split into matching
 * and not matching, and the matching ids then feed both status badges and the hashtag lines. Code
 * rows handed in by the caller give the skin type's name, the warnings and the clinical tests. The
 * skin type and the product category choose the wording of the titles.
 */
import { matchingEfficacy as efficacies } from '@/entities/cosmetic/efficacy';
import { convertClinicalTestList, convertWarningIngredient } from '@/entities/cosmetic/ingredients';
import { getSkinConcernTextFromSkinType } from '@/entities/skinType/skinType';
import { COSMETIC_MATCHING_SHOW_CATEGORY, WITH_COSMETIC_STRING_KEY_CATEGORY } from '@/store/constants/app';
import type { CommonCodeRow } from '@/store/constants/codes';
import { t } from '@/store/texts';
import type { GoodsMatchResult, NamedCosmetic } from '../params';

/** A result that has passed its checks. */
export type CheckedResult = GoodsMatchResult & { scoreValue: NonNullable<GoodsMatchResult['scoreValue']> };
export type Suggestion = GoodsMatchResult['suggest'][number];
type Scores = GoodsMatchResult['scores'];
type Rows = readonly CommonCodeRow[];

export interface StatusBadge {
  /** Also the key of its text. */
  key: 'lack' | 'normal' | 'enough';
  color: string;
}

const LACK: StatusBadge = { key: 'lack', color: '#ff0000' };
/**
 * Has the same colour as ENOUGH, so only the text tells the two apart.
 */
const NORMAL: StatusBadge = { key: 'normal', color: '#438aff' };
const ENOUGH: StatusBadge = { key: 'enough', color: '#438aff' };

export type Level = 'low' | 'middle' | 'high';

/** They show in the histogram, but are never named as a reason. */
const EXCLUDED_EFFICACY_IDS = new Set([11, 12]);

/** A value at a bound still belongs to the grade below it. */
function grade<Grade>(
  value: number,
  [first = Infinity, second = Infinity]: readonly number[],
  grades: [Grade, Grade, Grade],
) {
  // The upper bound is tested first, so the bounds must ascend. With bounds 1 and 2, a value of 2
  // is not above 2 but is above 1 and gets the middle grade. A missing bound counts as Infinity,
  // which nothing exceeds, so an empty list gives the lowest grade for every value.
  if (value > second) return grades[2];
  return value > first ? grades[1] : grades[0];
}

/** Zeros only fill the groups up. */
export const getUseFulEfficacyList = ({ usefulEfficacy }: Pick<GoodsMatchResult, 'usefulEfficacy'>) => [
  ...new Set(usefulEfficacy.flatMap((group) => group.usefulEfficacy).filter(Boolean)),
];

/**
 * A missing id is looked up as 0, and an id that the table lacks gives an empty name, so callers
 * get a string either way.
 */
const getMatching1stEfficacyName = (id: number | null | undefined) => efficacies[id ?? 0]?.efficacyName ?? '';

export function convertMatchingEfficacy(
  usefulIds: readonly number[],
  scores: Scores,
  thresholds: readonly number[],
) {
  // The order is that of the scores, not of the useful ids, and the hashtag lines keep it. A
  // useful id without a score appears in neither list.
  const matched = scores.filter(({ efficacy }) => usefulIds.includes(efficacy));
  // Both id lists pass through here and lose the excluded ids, while the bars keep them. A result
  // that matches only 11 and 12 therefore has two bars but no matching ids, and both badges say
  // LACK.
  const named = (entries: Scores) =>
    entries.map(({ efficacy }) => efficacy).filter((id) => !EXCLUDED_EFFICACY_IDS.has(id));
  return {
    matchingEfficacy: matched.map(({ efficacy, score }) => ({
      title: getMatching1stEfficacyName(efficacy),
      color: efficacies[efficacy]?.color ?? 'white',
      value: grade<Level>(score, thresholds, ['low', 'middle', 'high']),
    })),
    matchingEfficacyIds: named(matched),
    notMatchingEfficacyIds: named(scores.filter((entry) => !matched.includes(entry))),
  };
}

/**
 * The lower bound of 0 makes one id enough to leave LACK. With matching at 5, 5 ids are NORMAL and
 * 6 are ENOUGH.
 */
export const getMatchingEfficacyStatus = (ids: readonly number[], matching: number) =>
  ids.length === 0 ? LACK : grade(ids.length, [0, matching], [LACK, NORMAL, ENOUGH]);

/**
 * Without matching ids the sum doesn't count: with bounds 2 and 5, a sum of 9 is still LACK. With
 * at least one id, 2 is LACK, 2.5 is NORMAL and 6 is ENOUGH.
 */
export const getRequiredIngredientStatus = (
  ids: readonly number[],
  efficacyTotalSum: number,
  thresholds: readonly number[],
) => (ids.length === 0 ? LACK : grade(efficacyTotalSum, thresholds, [LACK, NORMAL, ENOUGH]));

/**
 * Ids 5 and 3 give '#탄력 #미백'. No ids give an empty string, which the main panel relies on to
 * choose another sentence or drop the line.
 */
const hashtags = (ids: readonly number[]) => ids.map((id) => `#${getMatching1stEfficacyName(id)}`).join(' ');

const getMatchedEfficacyInfo = (ids: readonly number[]) => hashtags(ids.slice(0, 3));

/**
 * Filtering comes before the cut, so these are the first two bold matches, even if entries without
 * the tag stand before them. The empty array makes flatMap add nothing for an entry.
 */
const getEnoughEfficacyInfo = (scores: Scores, ids: readonly number[]) =>
  hashtags(
    scores
      .flatMap(({ efficacy, tag }) => (tag === 'bold' && ids.includes(efficacy) ? efficacy : []))
      .slice(0, 2),
  );

const convertCosmeticTypeTitle = (categoryId: number, efficacyId: number | null | undefined) =>
  `#${getMatching1stEfficacyName(efficacyId)} ${COSMETIC_MATCHING_SHOW_CATEGORY[categoryId] ?? ''}`;

/**
 * Code rows hold their id as text, so '1' is turned into a number before it is compared with the
 * skin type. No matching row gives an empty string.
 */
const getUserSkinType = (rows: Rows, skinType: number) =>
  rows.find(({ cdId }) => Number(cdId) === skinType)?.cdEtc2 ?? '';

// The names of these categories take other particles.
const isWithCosmetic = (categoryId: number) => WITH_COSMETIC_STRING_KEY_CATEGORY.includes(categoryId);

function getUserSkinTypeAndConcernTitle(
  rows: Rows,
  skinType: number,
  typeTitle: string,
  categoryId: number,
  usefulIds: readonly number[],
) {
  // The useful ids decide here, not the matching ones, so a result can have this wording for a
  // match although none of its efficacies has a score.
  const [withCosmetic, plain] =
    usefulIds.length > 0
      ? ['cosmetic/matching/result/check/title/withCosmetic', 'cosmetic/matching/result/check/title']
      : [
          'cosmetic/matching/result/notMatching/title/withCosmetics',
          'cosmetic/matching/result/notMatching/title',
        ];
  const userType = t('cosmetic/matching/result/check/userType', getUserSkinType(rows, skinType));
  const concern = getSkinConcernTextFromSkinType(skinType);
  // A skin type with a concern reads like '건성 피부 - 트러블 고민형'; without one the dash is left out too.
  const who = concern ? `${userType} - ${t('skinMatching/result/concernType', concern)}` : userType;
  return t(isWithCosmetic(categoryId) ? withCosmetic : plain, who, typeTitle);
}

const getMatchingCosmeticTitle = (typeTitle: string, categoryId: number) =>
  t(
    isWithCosmetic(categoryId)
      ? 'cosmetic/matching/result/cosmetic/title/withCosmetic'
      : 'cosmetic/matching/result/cosmetic/title',
    typeTitle,
  );

/**
 * Takes the cosmetic itself out of its own suggestions. All three numbers must agree, so the same
 * goods with another option stay in, and a missing optionNo counts as 0. The second group is empty
 * here, which makes RecommendList leave it out.
 */
const getSuggestCosmeticGroupByUserCate = (
  suggest: Suggestion[],
  { shopId, goodsNo, optionNo = 0 }: NamedCosmetic,
) => ({
  userSuggest: suggest.filter(
    (row) => row.shopId !== shopId || row.goodsNo !== goodsNo || row.chasu !== optionNo,
  ),
  userSuggestCategoryText: t('searchText11'),
  otherSuggest: [] as Suggestion[],
  otherSuggestTitle: '',
});

interface Codes {
  skinTypes: Rows;
  warnings: Rows;
  clinicalTests: Rows;
}

/** All that the sections of a result show. */
export function toReport(
  cosmetic: NamedCosmetic & { isLiked: boolean },
  result: CheckedResult,
  codes: Codes,
) {
  const { goodsCateId, skinType, scores, scoreValue } = result;
  const usefulIds = getUseFulEfficacyList(result);
  const {
    matchingEfficacy,
    matchingEfficacyIds: ids,
    notMatchingEfficacyIds,
  } = convertMatchingEfficacy(usefulIds, scores, scoreValue.score);
  const warningIngredients = convertWarningIngredient(codes.warnings, result.warnIngres);
  // The title prefers viewExtCate, while efficacyInfoText below uses extCate itself: with 2 and 1
  // the title names efficacy 2 and the text efficacy 1. Only null or undefined falls back, so a 0
  // would be kept.
  const cosmeticTypeTitle = convertCosmeticTypeTitle(goodsCateId, result.viewExtCate ?? result.extCate);
  // The given cosmetic is spread first, so the optionNo set after it wins and is a number even
  // when the caller had none.
  return {
    info: {
      cosmetic: {
        ...cosmetic,
        optionNo: cosmetic.optionNo ?? 0,
        goodsCateId,
        efficacyInfoText: getMatching1stEfficacyName(result.extCate),
      },
      cosmeticTypeTitle,
    },
    matchingAnalysis: {
      score: result.totalScore,
      matchingEfficacyStatus: getMatchingEfficacyStatus(ids, scoreValue.matching),
      requiredIngredientStatus: getRequiredIngredientStatus(ids, result.totalSum, scoreValue.efficacy),
      hasWarningIngredients: warningIngredients.length > 0,
      matchedEfficacyInfo: getMatchedEfficacyInfo(ids),
      enoughEfficacyInfo: getEnoughEfficacyInfo(scores, ids),
    },
    ingredientAnalysis: {
      userSkinType: getUserSkinType(codes.skinTypes, skinType),
      skinTypeDescriptionTitle: getUserSkinTypeAndConcernTitle(
        codes.skinTypes,
        skinType,
        cosmeticTypeTitle,
        goodsCateId,
        usefulIds,
      ),
      matchingCosmeticTitle: getMatchingCosmeticTitle(cosmeticTypeTitle, goodsCateId),
      matchingEfficacy,
      warningIngredients,
      clinicalList: convertClinicalTestList(codes.clinicalTests, result.clinical),
      usefulEfficacyIds: usefulIds,
      notMatchingEfficacyIds,
      suggestCosmetics: getSuggestCosmeticGroupByUserCate(result.suggest, cosmetic),
    },
    resultMessage: result.message ?? '',
  };
}

/**
 * Derived from what toReport returns, so a changed field there shows up as a type error in the
 * sections that use it.
 */
export type Report = ReturnType<typeof toReport>;
export type ResultCosmetic = Report['info']['cosmetic'];

/**
 * Stands in for a section whose height has not been registered yet.
 */
const UNKNOWN_HEIGHT = 650;

/**
 * The result is a sum, not the largest height: 300 and undefined give 950. Missing entries must be
 * explicit undefined values, because reduce skips the holes of a sparse array and would add
 * nothing for them.
 */
export const getMaxViewHeight = (heights: readonly (number | undefined)[]) =>
  heights.reduce<number>((sum, height) => sum + (height ?? UNKNOWN_HEIGHT), 0);
