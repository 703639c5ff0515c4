/*
 * Matches a cosmetic to a skin type and keeps a history of the matches for each person. A record
 * holds who matched what, for which skin type, when, and a status set later. Scores and lists are
 * not stored: `resultOf` and `historyOf` work them out at each reading, so an old match follows
 * the present data of its cosmetic. Opening or changing a record by its id requires that it
 * belongs to the person who asks.
 */
import { unlessEmpty } from '../../paging';
import { now, stamp, world } from '../../world';
import { newestFirst, reviewsOf } from '../../world/derive';
import { bestFor, matchOf, neededEfficacies, type GoodsMatch } from '../../world/goodsMatches';
import { efficaciesOf, formulaOf } from '../../world/ingredients';
import type { Resolvers } from '../resolverTypes';
import { cosmeticOf, namesOf } from './cosmetics';

/** Up to so many efficacies are usual; then the bounds of their sum, and of a single one. */
const scoreValue = { matching: 2, efficacy: [2, 5], score: [1, 2] };
const SUGGESTED = 4;

/**
 * The match need not be stored yet, since `saveGoodsMatch` looks at the result before it decides
 * to keep it. Its cosmetic must be in the world. A strength of 3 is tagged bold, one of 2 is not.
 */
function resultOf({ id, cosmeticId, skinType }: GoodsMatch) {
  const cosmetic = world.cosmetics.get(cosmeticId)!;
  const { score, sum, efficacies, warnings } = matchOf(cosmetic, skinType);
  const needs = neededEfficacies(skinType);
  return {
    id,
    skinType,
    totalScore: score,
    totalSum: sum,
    goodsCateId: cosmetic.categoryId,
    extCate: efficacies[0]?.efficacy,
    userEfficacy: needs.flatMap((need) => need.efficacies),
    usefulEfficacy: needs.map((need) => ({ usefulEfficacy: need.efficacies, usefulDesc: need.reason })),
    warnIngres: warnings.map(({ id: ingredId, warning = 0 }) => ({ ingredId, warnCateId: warning })),
    clinical: formulaOf(cosmetic).clinical,
    scores: efficacies.map(({ efficacy, strength }) => ({
      efficacy,
      score: strength,
      tag: strength > 2 ? 'bold' : '',
    })),
    scoreValue,
    suggest: bestFor(skinType, world.cosmetics.where('categoryId', cosmetic.categoryId))
      .slice(0, SUGGESTED)
      .map((best) => ({ ...namesOf(best.cosmetic), chasu: 0 })),
    message: `skinType ${skinType}, sum ${sum}, warnings ${warnings.length}`,
  };
}

function historyOf({ id, cosmeticId, skinType, status, at }: GoodsMatch) {
  const cosmetic = world.cosmetics.get(cosmeticId)!;
  const { score, efficacies } = matchOf(cosmetic, skinType);
  // A status set through `updateGoodsMatchStatus` takes the place of the score; only an absent one
  // falls back to it.
  return {
    ...namesOf(cosmetic),
    id,
    version: 'v1',
    skinType,
    status: status ?? score,
    goodsId: cosmeticId,
    createdAt: stamp(at),
    extCate: efficacies[0]?.efficacy,
  };
}

export const goodsMatchResolvers = {
  /** A cosmetic whose ingredients are not known gets a result that lacks its lists, and is not kept. */
  saveGoodsMatch(asked, me) {
    const cosmetic = cosmeticOf(asked);
    // A skin type in the request wins over the person's own, and 0 counts as a skin type.
    const skinType = asked.skinType ?? me.skinType;
    if (!cosmetic || skinType === undefined) return null;
    const match = {
      id: world.goodsMatches.nextId(),
      userId: me.id,
      cosmeticId: cosmetic.id,
      skinType,
      at: now(),
    };
    const result = resultOf(match);
    if (result.scores.length === 0) {
      // The id stays in the answer although no record was added under it.
      return {
        ...result,
        scores: null,
        usefulEfficacy: null,
        warnIngres: null,
        clinical: null,
        suggest: null,
      };
    }
    world.goodsMatches.add(match);
    return result;
  },

  // Looks at the cosmetic alone, so it can be true for somebody without a skin type, for whom
  // saving gives null.
  canGoodsMatch(asked) {
    const cosmetic = cosmeticOf(asked);
    return !!cosmetic && efficaciesOf(cosmetic).length > 0;
  },

  updateGoodsMatchStatus({ id, status }, me) {
    // An unknown id yields undefined here, which equals no person's id, so it is refused like a
    // record of somebody else.
    if (world.goodsMatches.get(Number(id))?.userId !== me.id) return 0;
    world.goodsMatches.update(Number(id), { status });
    return 1;
  },

  // Records hold no category, so the rows are built before the filter, and `offset` counts the
  // rows that pass it.
  listGoodsMatchHistory: ({ goodsCate, offset, limit }, me) =>
    unlessEmpty(
      newestFirst(world.goodsMatches.where('userId', me.id))
        .map(historyOf)
        .filter(({ goodsCateId }) => !goodsCate || goodsCateId === goodsCate)
        .slice(offset, offset + limit),
    ),

  detailGoodsMatchHistory({ id }, me) {
    const match = world.goodsMatches.get(id);
    return match?.userId === me.id ? { history: historyOf(match), result: resultOf(match) } : null;
  },

  /** By the reviews of what they have to match. */
  listPopGoodsBrand: ({ limit }) =>
    world.brands
      .all()
      .map(({ id, name }) => ({
        id,
        brandNm: name,
        fame: world.cosmetics
          .where('brandId', id)
          .reduce((sum, { id, flags }) => sum + flags * reviewsOf(id).length, 0),
      }))
      .sort((a, b) => b.fame - a.fame)
      .slice(0, limit),
} satisfies Partial<Resolvers>;
