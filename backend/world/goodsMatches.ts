import { DAY } from '../time';
import type { Cosmetic } from './cosmetics';
import { efficaciesOf, formulaOf } from './ingredients';
import type { Person } from './people';
import { createRandom } from './random';

/** Somebody has asked how well a cosmetic suits a skin. The answer follows from the two. */
export type GoodsMatch = {
  id: number;
  userId: number;
  cosmeticId: string;
  skinType: number;
  /** Stands in the history in place of the score. */
  status?: number;
  at: number;
};

const ACNE = 1;
const SPOTS = 2;
const WRINKLE = 4;
const DEHYDRATED = 8;
const SENSITIVE = 16;
const OILY = 32;

/** The efficacies that a skin type needs, in groups by what they are for. */
export function neededEfficacies(skinType: number) {
  const needs: [isNeeded: unknown, efficacies: number[], reason: string][] = [
    [!(skinType & OILY), [1, 10], '건조한 피부'],
    [skinType & OILY, [7, 6], '유분이 많은 피부'],
    [skinType & DEHYDRATED, [1], '수분이 부족한 피부'],
    [skinType & SENSITIVE, [2, 10], '민감한 피부'],
    [skinType & ACNE, [8], '트러블 고민'],
    [skinType & SPOTS, [3], '잡티 고민'],
    [skinType & WRINKLE, [4, 5], '탄력 고민'],
  ];
  return needs.flatMap(([isNeeded, efficacies, reason]) => (isNeeded ? { efficacies, reason } : []));
}

/** How well a cosmetic suits a skin type: from 1 to 8, or 0 where its ingredients are not known. */
export function matchOf(cosmetic: Cosmetic, skinType: number) {
  const needed = new Set(neededEfficacies(skinType).flatMap(({ efficacies }) => efficacies));
  const efficacies = efficaciesOf(cosmetic);
  const useful = efficacies.filter(({ efficacy }) => needed.has(efficacy));
  const sum = useful.reduce((total, { strength }) => total + strength, 0);
  const warnings = formulaOf(cosmetic).ingredients.filter(({ warning }) => warning);
  const harm = warnings.length * (skinType & SENSITIVE ? 0.6 : 0.3);
  const score = Math.round(2.5 + (2.5 * useful.length) / needed.size + sum * 0.45 - harm);
  return { score: efficacies.length > 0 ? Math.min(8, Math.max(1, score)) : 0, sum, efficacies, warnings };
}

/** Those of some cosmetics that can be matched, the best for a skin type first. */
export const bestFor = (skinType: number, cosmetics: readonly Cosmetic[]) =>
  cosmetics
    .map((cosmetic) => ({ cosmetic, score: matchOf(cosmetic, skinType).score }))
    .filter(({ cosmetic, score }) => score > 0 && !cosmetic.isDiscontinued)
    .sort((a, b) => b.score - a.score);

/** The first two people have matched before: toners for more than a page, and some of most other kinds. */
export function seedGoodsMatches(people: Person[], cosmetics: Cosmetic[], start: number): GoodsMatch[] {
  const random = createRandom(14);
  const known = cosmetics.filter((cosmetic) => efficaciesOf(cosmetic).length > 0);
  const counts = { 4010: 14, 4030: 5, 4020: 3, 4100: 2, 8020: 2 };
  return people
    .slice(0, 2)
    .flatMap(({ id: userId, skinType = 0 }) =>
      Object.entries(counts)
        .flatMap(([category, count]) =>
          random.some(
            known.filter(({ categoryId }) => categoryId === Number(category)),
            count,
          ),
        )
        .map(({ id }) => ({ userId, cosmeticId: id, skinType, at: start - random.whole(2, 200) * DAY })),
    )
    .map((match, index) => ({ id: index + 1, ...match }));
}
