/*
 * Reads stored matchings from the server, shapes them into cards and opens one by its id.
 */
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { BEST_SCORE, getCenterTitle, matchResultColor } from '@/entities/cosmetic/matchingScore';
import { toCosmeticsFromGoodsHistory } from '@/entities/cosmetic/record';
import navigation from '@/store/navigation';

type GoodsMatchHistory = NonNullable<Awaited<ReturnType<typeof graphqlApi.listGoodsMatchHistory>>>[number];

const PAGE_SIZE = 12;

export function mapToCosmetics(row: GoodsMatchHistory) {
  // A status above the best score counts as the best, for title and colour alike.
  const score = Math.min(row.status, BEST_SCORE);
  return {
    ...toCosmeticsFromGoodsHistory(row),
    matchingId: row.id,
    status: getCenterTitle(score).replace('\n', ''),
    statusColor: matchResultColor[score] ?? '',
  };
}

export type MatchedCosmeticItem = ReturnType<typeof mapToCosmetics>;

export async function fetchMatchedCosmetics(page: number, category: number) {
  // Pages count from 1: page 3 skips 24 rows. A last page of exactly 12 isn't taken for the end,
  // so an empty one follows.
  const rows = await needed(graphqlApi.listGoodsMatchHistory(category, (page - 1) * PAGE_SIZE, PAGE_SIZE));
  return { response: rows.map(mapToCosmetics), isEnd: rows.length < PAGE_SIZE };
}

export const openResult = (id: number) => navigation.push('CosmeticMatchingResult', { id });
