/*
 * Turns efficacies, ingredient rows and warning counts into the titles, tags and bar widths that a
 * screen shows. The functions are pure and share no state.
 */
import type { Efficacy } from '@/entities/cosmetic/efficacy';
import type { fetchEfficaciesAndIngredients } from '@/entities/cosmetic/ingredients';
import { COSMETIC_MATCHING_SHOW_CATEGORY, WITH_COSMETIC_STRING_KEY_CATEGORY } from '@/store/constants/app';
import { t } from '@/store/texts';

export type Ingredients = NonNullable<Awaited<ReturnType<typeof fetchEfficaciesAndIngredients>>>;

export function getIngredientHeaderTitle(efficacyName: string, cateId: number) {
  // A category without a display name adds nothing after the space, so the title still names the
  // efficacy.
  const key = WITH_COSMETIC_STRING_KEY_CATEGORY.includes(cateId)
    ? 'cosmetic/matching/result/cosmetic/title/withCosmetic'
    : 'cosmetic/matching/result/cosmetic/title';
  return t(key, `#${efficacyName} ${COSMETIC_MATCHING_SHOW_CATEGORY[cateId] ?? ''}`);
}

export const getExtraEfficacyNames = (efficacies: readonly Efficacy[]) =>
  efficacies.map(({ efficacyName }) => efficacyName).join(', ');

/**
 * Null rows become an empty list, so callers can map the result without a check.
 */
export const convertIngredientTags = (rows: Ingredients['goodsIngredients']) =>
  (rows ?? []).map(({ ingredNm, tag }) => ({ name: ingredNm, color: tag }));

/**
 * The share jumps past this count: 5 ingredients fill 50 per cent, 6 fill all 100.
 */
export const MOST_COUNTED = 5;

/** Per cent of a warning's bar: a tenth for each ingredient, and all of it for more than are counted. */
export const warningShare = (count: number) => (count > MOST_COUNTED ? 100 : count * 10);
