/*
 * Makes one home advertisement for each skin type, holding the serum that matches it best, or none
 * if no serum can be matched. The type's index is shifted by three bits, past the flags for acne,
 * spots and wrinkles: index 5 becomes 40, which is oily (32) and dehydrated (8).
 */
import { efficacyDict } from '../../../src/entities/cosmetic/efficacy';
import type { Advertisement } from '../advertisements';
import { skinTypes } from '../codes/traits';
import type { Cosmetic } from '../cosmetics';
import { bestFor } from '../goodsMatches';
import { efficaciesOf } from '../ingredients';

/**
 * The strongest comes first. Unknown ingredients give an empty text, and an efficacy without an
 * entry leaves an empty place between the commas.
 */
export const efficacyNames = (cosmetic: Cosmetic) =>
  efficaciesOf(cosmetic)
    .map(({ efficacy }) => efficacyDict[efficacy]?.efficacyName)
    .join(',');

/** For each kind of skin a serum, of those that suit it anyway. */
export const homeAds = (cosmetics: Cosmetic[], item: (cosmetic: Cosmetic) => object) =>
  skinTypes.map(([name], base): Omit<Advertisement, 'id' | 'sequence'> => ({
    kind: 'goods',
    placement: 'home',
    context: 'default',
    data: '',
    json: bestFor(
      base << 3,
      cosmetics.filter(({ categoryId }) => categoryId === 4030),
    )
      .slice(0, 1)
      .map(({ cosmetic }) => ({ ...item(cosmetic), efficacyNm: efficacyNames(cosmetic) })),
    filter: [name],
    info: `${name} 추천 세럼`,
  }));
