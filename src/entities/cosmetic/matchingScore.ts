import { t } from '@/store/texts';
import { getMemoizedSupplier } from '@/store/utils/memoize';
import { getImage } from '@/theme/images';

/** How well a cosmetic suits a skin, from 1 to this. */
export const BEST_SCORE = 8;

/** By the score itself. */
export const matchResultColor = [
  '',
  '#fc4f6f',
  '#ff78b5',
  '#fb6eff',
  '#ca63ff',
  '#9262ff',
  '#644eff',
  '#3f8cff',
  '#2067ff',
];

export const getTitles = getMemoizedSupplier(() =>
  Array.from({ length: BEST_SCORE }, (_, index) => t(`cosmeticsMatching/score/${index + 1}`)),
);

/** A score in words, which may hold a line break. */
export const getCenterTitle = (score: number | null | undefined) => getTitles()[(score ?? 0) - 1] ?? '';

/** Lights the score's title at the rim of the gauge. */
export const getOutsideTitleImage = (score: number) => getImage(`cosmetics_matching_gauge_title_on_${score}`);

/** The screen that somebody came from, as analytics name it. */
export const getFromPropertyForLog = (routeName: string | null | undefined) =>
  routeName === 'HotsDetail' ? 'hotContents' : (routeName ?? null);
