/*
 * Turns a cosmetic and one of its shades into the row that Home shows too, and suggests goods from
 * the rankings. Suggestions are filtered and cut first and mapped last, so options and reviews are
 * gathered only for the rows that go out.
 */
import { world } from '../../world';
import { averagePoint, optionsOf, picturesOf, reviewsOf } from '../../world/derive';
import { type Ranked, ranking } from '../../world/rankings';
import type { Resolvers } from '../resolverTypes';

const optionOf = (cosmeticId: string, chasu: number) =>
  optionsOf(cosmeticId).find((option) => option.chasu === chasu);

/**
 * A shade number without an option still gives a row, with its name and colours undefined. `star`
 * is ten times the average point, rounded: 4.27 becomes 43.
 */
export function goodsView({ cosmetic, chasu }: Pick<Ranked, 'cosmetic' | 'chasu'>) {
  const { id, shopId, goodsNo } = cosmetic;
  const option = optionOf(id, chasu);
  const reviews = reviewsOf(id);
  return {
    id,
    shopId,
    goodsNo,
    chasu,
    goodsNm: cosmetic.name,
    goodsAmt: cosmetic.price,
    goodsBrand: world.brands.get(cosmetic.brandId)?.name ?? '',
    goodsBrandId: cosmetic.brandId,
    goodsCate: world.categories.get(cosmetic.categoryId)?.name ?? '',
    goodsCateId: cosmetic.categoryId,
    colorNm: option?.name,
    colorImg: option?.colorImage,
    goodsChasuImg: picturesOf(option),
    rgbCd: option?.rgb,
    endYn: cosmetic.isDiscontinued ? 'D' : 'N',
    reviews: reviews.length,
    star: Math.round(averagePoint(reviews) * 10),
  };
}

const SUGGESTED = 12;

export const goodsResolvers = {
  /** The best of the same category, without the cosmetic itself. */
  suggestRelatedGoods: ({ req }) =>
    ranking('C', String(req.cateId))
      .filter(({ cosmetic }) => cosmetic.id !== `${req.shopId}_${req.goodsNo}`)
      .slice(0, SUGGESTED)
      .map(goodsView),

  /** Shades in the colours that a new user chose, then what everyone loves for the skin. */
  newUserSuggest({ productKeys }) {
    // The keys choose colour codes, whose names are then sought within the names of shades. No
    // match leaves just the ranking of 4000.
    const colors = world.codes
      .where('group', 10113)
      .filter(({ cdId, cdEtc2 }) => cdEtc2 === '컬러' && productKeys.includes(Number(cdId)))
      .map(({ cdNm }) => cdNm);
    // Up to two cosmetics from each category, in this order, so at most six come before the
    // general ranking.
    const shades = ['2000', '1000', '3000'].flatMap((category) =>
      ranking('C', category)
        .flatMap(({ cosmetic }) => {
          const shade = optionsOf(cosmetic.id).find(({ name }) =>
            colors.some((color) => name.includes(color)),
          );
          return shade ? [{ cosmetic, chasu: shade.chasu }] : [];
        })
        .slice(0, 2),
    );
    return [...shades, ...ranking('C', '4000')].slice(0, SUGGESTED).map(goodsView);
  },
} satisfies Partial<Resolvers>;
