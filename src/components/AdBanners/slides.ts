import type { AdPlacementRow } from '@/api/rest';
import type { PushLink } from '@/shared/links';
import { COSMETIC_MATCHING, PERSONAL_COLOR, RANKING, RANKING_HOME, SKIN_RESULT } from '@/store/constants/ads';
import { shuffled } from '@/store/utils/lists';
import { safeJsonParse } from '@/store/utils/parse';

export interface Slide {
  id: AdPlacementRow['id'];
  image: string;
  info: string;
  order: number;
  /** Where it leads; `adYn` "Y" marks it as paid for. */
  params: PushLink;
}

const MOST_SLIDES = 5;

/** The screen that each placement stands for. */
const places: Readonly<Record<string, string>> = {
  [RANKING]: 'Rank',
  [RANKING_HOME]: 'RankHome',
  [COSMETIC_MATCHING]: 'CosmeticMatching',
  [SKIN_RESULT]: 'SkinMatchingResult',
  [PERSONAL_COLOR]: 'PersonalColorResultEntry',
};

export const placeOf = (placement: string) => places[placement] ?? '';

function isFor(filter: string, { filter: json }: AdPlacementRow) {
  const values = safeJsonParse<unknown>(json, []);
  return Array.isArray(values) && values.map(String).includes(filter);
}

/** The advertisements to show, in the order that they were given, or in any when they were given none. */
export function toSlides(rows: readonly AdPlacementRow[], filter?: string): Slide[] {
  const slides = rows
    .filter((row) => filter === undefined || isFor(filter, row))
    .slice(0, MOST_SLIDES)
    .map(({ id, data, info, sequence, json }) => ({
      id,
      image: data,
      info,
      order: sequence,
      params: safeJsonParse<PushLink>(json, {}),
    }));
  return slides.every(({ order }) => order === 0) ? shuffled(slides) : slides;
}
