/*
 * Holds the lookups, sort orders and display rules for a cosmetic's options as pure functions.
 * Lookups go by `chasu` and answer a miss with a neutral value instead of throwing, so callers can
 * pass an id that stands for no option.
 */
import type { CommonCodeRow } from '@/store/constants/codes';
import type { GoodsDetailResult, ReviewOptionRow } from '../../review/record';
import type { CosmeticId } from '../identity';

export type CosmeticInfo = NonNullable<NonNullable<GoodsDetailResult['detail']>['info']>;
export type Option = ReviewOptionRow;
export type GoodsKey = Omit<CosmeticId, 'chasu'>;

/**
 * The first match wins if an id occurs twice.
 */
export const getCurrentOption = <Row extends { chasu: number }>(options: readonly Row[], chasu: number) =>
  options.find((option) => option.chasu === chasu) ?? null;

/**
 * Gives -1 when the option is not in the list.
 */
export const getIndex = (chasu: number, options: readonly Option[]) =>
  options.findIndex((option) => option.chasu === chasu);

export function getClickOptionPersonalColorAndOptionName(options: readonly Option[], chasu: number) {
  const option = getCurrentOption(options, chasu);
  return { personalColor: option?.personalColor ?? '', optionName: option?.colorNm ?? '' };
}

/**
 * Gives '' for an unknown id, so callers can display or log the result without a check.
 */
export const optionNameOf = (options: readonly Option[], chasu: number) =>
  getCurrentOption(options, chasu)?.colorNm ?? '';

type Named = { colorNm: string };

/** By character code; those without a name come last. */
export const byName = ({ colorNm: a }: Named, { colorNm: b }: Named) =>
  Number(!a) - Number(!b) || Number(a > b) - Number(a < b);

/** Discontinued options come last. */
export const onCosmeticSortOptions = <Row extends Named & { useYn: string }>(options: readonly Row[]) =>
  [...options].sort((a, b) => Number(a.useYn === 'D') - Number(b.useYn === 'D') || byName(a, b));

/**
 * `cdId` is converted before the strict comparison with the numeric `goodsCateId`. No match gives
 * undefined, for which `showsColorChips` answers false.
 */
export const categoryRowOf = (categories: readonly CommonCodeRow[], { goodsCateId }: CosmeticInfo) =>
  categories.find(({ cdId }) => Number(cdId) === goodsCateId);

/** Options of other categories show by their names. */
export const showsColorChips = (category: CommonCodeRow | undefined) => category?.cdEtc1 === 'Z';
