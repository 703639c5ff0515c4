import type { Id } from '@/api/endpoints/shapes';
import { t } from '@/store/texts';

export const code = { DEFAULT: 'D', EVENT: 'E', CREATOR: 'B', GOODS: 'F', PARTNER: 'C', CLASS: 'J' } as const;
export const inviteStamp = 'M';

/** An inquiry whose subject the opening screen already knows. */
export interface QuestionItem {
  type: string;
  /** The kind of its prefix. */
  type2?: string;
  id1?: Id;
  id2?: Id;
  origin?: string;
  optionDesc?: string;
}

type ByCode = Record<string, string | undefined>;

export const headerTitle = (): ByCode => ({
  H: t('quetionsSearch'),
  J: t('questionClass'),
  F: t('questionCosmetic6'),
  G: t('questionCosmetic5'),
  K: t('questionsReview'),
  I: t('questionComment'),
  L: t('questionFeed'),
  U: t('questionUser'),
});

export const tipText = (): ByCode => ({
  H: t('questionCosmeticTxt'),
  J: t('questionClassTxt'),
  F: t('questionCosmeticTxt'),
  G: t('questionCosmeticTxt'),
  K: t('questionCosmeticTxt'),
});

export const placeholderText = (): ByCode => ({
  H: t('descPlaceholder'),
  J: t('descPlaceholder'),
  F: t('productVideoPlaceHolder'),
  G: t('productVideoPlaceHolder'),
  K: t('questionReviewPlaceholder'),
});

/** What stands before the person's own text, so that the operators see what it is about. */
export const prefix = (origin = '', option = ''): ByCode => ({
  search: `${origin}\n`,
  class: t('classPrefix'),
  video: `${t('videoPrefix')} ${option} / `,
  videoInProd: `${t('videoReviewPrefix')} ${option} / `,
  products: `${t('goodsPrefix')} ${option} / `,
  rozozaReview: '',
});
