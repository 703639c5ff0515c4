import { Hono } from 'hono';
import { likes } from '../../src/api/endpoints/likes';
import { profile, type ProfileRow } from '../../src/api/endpoints/profile';
import type { LikedCosmeticsRow } from '../../src/entities/cosmetic/record';
import { answerMember } from '../answer';
import { world } from '../world';
import type { Person } from '../world/people';
import { rankedBy, sharePage } from './goodsRows';

export const savedRoutes = new Hono();

/** One row a shade, the last saved first. */
const likedCosmetics = ({ id }: Person) =>
  rankedBy(world.likes.where('userId', id), ({ at }) => at).flatMap(({ kind, id1, id2, extra }) => {
    const cosmetic = kind === 'C' && world.cosmetics.get(`${id1}_${id2}`);
    if (!cosmetic) return [];
    const option = world.options.get(`${cosmetic.id}_${extra}`);
    return {
      C01: id1,
      C02: id2,
      C03: cosmetic.name,
      C05: world.brands.get(cosmetic.brandId)?.name ?? '',
      goodsBrandId: cosmetic.brandId,
      chasu: extra,
      chasuNm: option?.name ?? '',
      rgbCd: option?.rgb ?? '',
      colorImg: option?.colorImage ?? '',
      goodsChasuImg: option?.image ? `${extra}.jpg` : '',
    } satisfies LikedCosmeticsRow;
  });

/** By data type. */
const lists: Record<string, (owner: Person) => ProfileRow[]> = { C: likedCosmetics };

answerMember(savedRoutes, profile.loadProfile, ({ userId, dataType, pageNo, count }) => {
  const owner = world.people.get(userId);
  const rows = owner && lists[dataType]?.(owner);
  return { result: !!rows, response: rows && sharePage(rows, { p1: pageNo, p2: count }) };
});

answerMember(savedRoutes, likes.loadLikeCosmetics, ({ userId, page, size }) => {
  const owner = world.people.get(userId);
  return { result: !!owner, response: owner && sharePage(likedCosmetics(owner), { p1: page, p2: size }) };
});
