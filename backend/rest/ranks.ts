/*
 * Serves the cosmetic rankings, with one handler for two routes. `rankPage` picks the ranked
 * entries, either a personal choice or a page of a general ranking, and `row` joins each with its
 * shade, brand, category, reviews and the asking person's heart.
 */
import { Hono } from 'hono';
import { cosmetics, type RankQuery, type RankRow } from '../../src/api/endpoints/cosmetics';
import { answer } from '../answer';
import { askedPage } from '../paging';
import { productsSelling } from '../shop/holdings';
import { world } from '../world';
import { averagePoint, isLiked, optionsOf, reviewsOf } from '../world/derive';
import type { Person } from '../world/people';
import { pick, type Ranked, ranking, videosOf } from '../world/rankings';

export const rankRoutes = new Hono();

const DISCOUNT_FLAG = 2;

/** The ranking of matchings marks what has a matching discount. */
function matchingFlags({ id, flags }: Ranked['cosmetic']) {
  const hasDiscount = productsSelling(id).some((product) => product.isMatchingDiscount);
  // Flags of 0 stay 0 despite a discount: only a cosmetic that already has flags gets them
  // replaced.
  return flags && hasDiscount ? DISCOUNT_FLAG : flags;
}

/** Entered when "no option" still was -1. */
const OLD_RECORD = '12_10009';

function row({ cosmetic, chasu, cateId, rankType }: Ranked, person: Person | undefined): RankRow {
  const option = optionsOf(cosmetic.id).find((each) => each.chasu === chasu);
  const reviews = reviewsOf(cosmetic.id);
  const { shopId, goodsNo } = cosmetic;
  // `star` is the average times ten as a whole number, so 4.46 goes out as 45. The heart belongs
  // to one shade, as `chasu` is part of the like.
  return {
    shopId,
    goodsNo,
    chasu: cosmetic.id === OLD_RECORD ? -1 : chasu,
    chasuNm: option?.name ?? '',
    chasuImg: option?.image ?? '',
    colorImg: option?.colorImage ?? '',
    rgbCd: option?.rgb ?? '',
    goodsNm: cosmetic.name,
    goodsBrand: world.brands.get(cosmetic.brandId)?.name ?? '',
    goodsBrandId: cosmetic.brandId,
    star: Math.round(averagePoint(reviews) * 10),
    reviews: reviews.length,
    movCnt: videosOf(cosmetic),
    melikeCnt: isLiked(person?.id, { kind: 'C', id1: shopId, id2: goodsNo, extra: chasu }) ? 1 : 0,
    goodsCateId: cosmetic.categoryId,
    goodsCateNm: world.categories.get(cosmetic.categoryId)?.name ?? '',
    flags: rankType === 'G' ? matchingFlags(cosmetic) : cosmetic.flags,
    rankDitc: rankType,
    cateId,
  };
}

const MOST = 150;

function rankPage({ rankType, cateId, page, count, sortId }: RankQuery, person: Person | undefined) {
  // A missing count or 0 becomes 20, a negative one 1, and 500 is cut to 150.
  const size = Math.min(MOST, Math.max(1, count || 20));
  // This ranking is chosen for the person, so page and sorting have no effect on it.
  if (rankType === 'H') {
    return { result: true, response: pick(person, String(cateId), size).map((each) => row(each, person)) };
  }
  const ranked = askedPage(ranking(rankType, String(cateId), sortId), page, count, MOST);
  return { result: true, response: ranked.map((each) => row(each, person)) };
}

answer(rankRoutes, cosmetics.loadRankItemWith, rankPage);
answer(rankRoutes, cosmetics.getRank, rankPage);
