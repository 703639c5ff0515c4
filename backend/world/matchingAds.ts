/*
 * Builds advertisement rows for a single placement from the given cosmetics and brands, leaving
 * `id` and `sequence` for the caller to supply. Each row starts from the shared defaults of `row`
 * and overrides what differs.
 */
import type { Advertisement } from './advertisements';
import type { Brand } from './brands';
import type { Cosmetic } from './cosmetics';
import { efficaciesOf } from './ingredients';

/** On the home of cosmetic matching: a word in the search bar, two brands, and two toners before the popular ones. */
export function matchingAds(
  cosmetics: Cosmetic[],
  brands: Brand[],
  item: (cosmetic: Cosmetic) => object,
): Omit<Advertisement, 'id' | 'sequence'>[] {
  const toners = cosmetics.filter(
    (cosmetic) => cosmetic.categoryId === 4010 && efficaciesOf(cosmetic).length > 0,
  );
  // Slicing keeps this a list, so it can be mapped into `json`, and takes the third toner because
  // the first two fill the goods row.
  const searched = toners.slice(2, 3);
  const row = <Kind>(kind: Kind) => ({
    kind,
    context: kind,
    placement: 'cosmeticMatching',
    data: '',
    json: [],
    filter: [],
  });
  return [
    {
      ...row('goods' as const),
      json: toners.slice(0, 2).map(item),
      filter: ['4010'],
      info: '토너 매칭 추천',
    },
    {
      ...row('search' as const),
      data: `${searched[0]?.name}, 나와 맞을까?`,
      json: searched.map(item),
      info: '매칭 검색창',
    },
    ...brands.slice(3, 5).map(({ id, name }) => ({
      ...row('brand' as const),
      data: `logo_${id}.png`,
      filter: [{ brandId: id, brandNm: name }],
      info: `${name} 매칭 브랜드`,
    })),
  ];
}
