import type { CommonCodeRow } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { bitwise } from '@/store/utils/parse';
import { formatText } from '@/store/utils/text';
import { FeatureTypeBitPosition, fromScoreArray, PRESENT_ABOVE, type SkinFeature } from './features';

/** Six bits: oily, sensitive and dehydrated make the base type, the lower three are concerns. Codes hold it as text. */
export type SkinTypeId = number | string;

/** The number of the base type, 0 to 7, which names its pictures; -1 for what is no skin type. */
export const calculateTypeNo = (skinType: SkinTypeId | null | undefined) =>
  [7, 15, 23, 31, 39, 47, 55, 63].findIndex((last) => Number(skinType ?? Number.NaN) <= last);

const concerns: [SkinFeature, textKey: string][] = [
  ['SKIN_ACNE', 'acne'],
  ['SKIN_SPOTS', 'spots'],
  ['SKIN_WRINKLE', 'elasticity'],
];

const concernText = (isPresent: (feature: SkinFeature) => boolean) =>
  concerns.flatMap(([feature, key]) => (isPresent(feature) ? t(key) : [])).join(', ');

export const getSkinConcernTextFromSkinType = (skinType: SkinTypeId | null | undefined) =>
  concernText((feature) => bitwise(skinType, 1 << FeatureTypeBitPosition[feature]));

export const getConvertedSkinConcern = (scores: readonly number[]) =>
  concernText((feature) => (fromScoreArray(scores)[feature] ?? 0) > PRESENT_ABOVE);

export const getSkinMatchingResult = <Id extends SkinTypeId>(skinTypeId: Id) => ({
  skinTypeId,
  concern: getSkinConcernTextFromSkinType(skinTypeId),
});

/** `format` takes the concerns in its one placeholder. */
export function getUserSkinTypeText(
  rows: readonly CommonCodeRow[] | undefined,
  skinType: SkinTypeId | null | undefined,
  format: string,
) {
  const row = skinType == null ? undefined : rows?.[Number(skinType)];
  const concern = getSkinConcernTextFromSkinType(skinType);
  return {
    showUserSkinType: Boolean(row?.cdEtc2),
    userSkinType: row?.cdEtc2 ?? '',
    skinTypeDescription: concern && formatText(format, concern),
    logSkinTypeName: row?.cdEtc3 ?? '',
  };
}
