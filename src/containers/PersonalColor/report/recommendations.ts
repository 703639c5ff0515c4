/*
 * Builds the list of cosmetics for a colour from two requests, the ranking and the sponsored
 * cards. Ranking rows become cards in three groups, lose those that are sponsored too, and follow
 * the sponsored ones. If either request fails, its part is empty and the other still shows.
 */
import type { RankRow } from '@/api/endpoints/cosmetics';
import { logError } from '@/api/logging/errors';
import { rowsOf } from '@/api/rest';
import { loadRankItemWith } from '@/api/rest/cosmetics';
import type { CardCosmetics } from '@/entities/cosmetic/cardParts';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { keyOfCosmetic, toCosmeticId } from '@/entities/cosmetic/identity';
import { toNamedSwatch, type Cosmetics } from '@/entities/cosmetic/record';
import { loadAdCosmetics } from '@/entities/cosmetic/sponsored';
import { PERSONAL_COLOR } from '@/store/constants/ads';
import { getGoodsChasuUrl } from '@/store/urls/content';
import { shuffled } from '@/store/utils/lists';

/**
 * The two sources write cateId differently: a ranked one ends with the digit of its group, as in
 * WST2, and a sponsored one starts with it, as in 2020.
 */
export type RecommendedCard = Cosmetics & CardCosmetics & { cateId?: string | number; sequence?: number };

function toCard(row: RankRow): RecommendedCard {
  const { shopId, goodsNo, chasu, chasuNm: colorNm } = row;
  return {
    id: toCosmeticId(row),
    thumbnail: { uri: getGoodsRepImage(shopId, goodsNo) },
    coverImage: { uri: getGoodsChasuUrl(shopId, goodsNo, chasu) },
    name: row.goodsNm,
    brandName: row.goodsBrand,
    option: toNamedSwatch(shopId, goodsNo, { ...row, colorNm }),
    brandId: row.goodsBrandId,
    starRate: (row.star ?? 0) / 10,
    reviewCount: row.reviews ?? 0,
    cateId: row.cateId,
  };
}

/** The best four for lips, cheeks and eyes, in this order. */
async function getRecommendCosmetics(colorCode: string) {
  try {
    const rows = await rowsOf(loadRankItemWith('P', colorCode, 1, 39));
    // Four each, though the merge uses three at most: if the one sponsored card is ranked too,
    // three are still left to fill its row.
    return [2, 3, 1].map((group) =>
      rows
        .filter(({ cateId }) => cateId === `${colorCode}${group}`)
        .slice(0, 4)
        .map(toCard),
    );
  } catch (error) {
    logError('getRecommendCosmetics', error);
    return [];
  }
}

export const keyOf = ({ id }: RecommendedCard) => keyOfCosmetic(id);

/** Up to two sponsored cards lead. A single one gets a card of its own kind beside it, which fills its row. */
export function mergeCosmetics(ranked: RecommendedCard[][], sponsored: RecommendedCard[]) {
  const taken = new Set(sponsored.map(keyOf));
  const groups = ranked.map((group) => group.filter((card) => !taken.has(keyOf(card))));
  // Shuffled only when every sequence is 0; otherwise the order stays as received, with no sorting
  // here.
  const isUnordered = sponsored.every(({ sequence }) => sequence === 0);
  const leading = (isUnordered ? shuffled(sponsored) : sponsored).slice(0, 2);

  if (leading.length === 1) {
    const kind = String(leading[0]!.cateId).charAt(0);
    // Index 2 is the first card that the return below doesn't take from that group. With fewer
    // than three left there is none, and the sponsored card leads alone.
    const third = groups.find((group) => group.some(({ cateId }) => String(cateId).endsWith(kind)))?.[2];
    if (third) leading.push(third);
  }
  return [...leading, ...groups.flatMap((group) => group.slice(0, 2))];
}

export async function loadCosmetics(colorCode: string) {
  // Started before the ranking is awaited, so both requests run at once, and caught here so that
  // an early failure isn't left unhandled.
  const sponsored = loadAdCosmetics(PERSONAL_COLOR, colorCode).catch(() => []);
  return mergeCosmetics(await getRecommendCosmetics(colorCode), await sponsored);
}
