import type { RankRow } from '@/api/endpoints/cosmetics';
import { loadRankItemWith } from '@/api/rest';
import { keyOfCosmetic, toCosmeticId } from '@/entities/cosmetic/identity';
import { isMatchingDiscountFlag, type MatchingListItem } from '@/entities/cosmetic/matchingItem';
import { RANK_DEFAULT_CATEGORY_CODE } from '@/store/constants/app';
import { groupBy, mapEntry, shuffled, uniqueBy } from '@/store/utils/lists';

/** By the category's id. */
type CategoryMap = Record<string, MatchingListItem[]>;

const ASKED = 150;
const SHOWN = 10;
const SPONSORED = 2;

const toItem = (row: RankRow): MatchingListItem => ({
  ...toCosmeticId(row),
  brandNm: row.goodsBrand,
  goodsNm: row.goodsNm,
  goodsCategory: row.goodsCateId,
  flags: row.flags,
  star: row.star,
  reviewCount: row.reviews,
  videoCount: row.movCnt,
  isMatchingDiscountItem: isMatchingDiscountFlag(row.flags),
});

const changeLists = (
  map: CategoryMap,
  change: (items: MatchingListItem[], category: string) => MatchingListItem[],
) =>
  mapEntry<MatchingListItem[], MatchingListItem[]>(([category, items]) => [
    category,
    change(items, category).slice(0, SHOWN),
  ])(map);

const makeConvertedCosmetic = (rows: RankRow[]) =>
  groupBy(rows.map(toItem), ({ goodsCategory = '' }) => goodsCategory);

const shuffleCosmetic = (rows: RankRow[]) => changeLists(makeConvertedCosmetic(rows), shuffled);

/** Sponsored cosmetics go before those of the categories that they name, each in the place of its plain twin. */
export const addAdCosmetic = (map: CategoryMap, ads: readonly MatchingListItem[]) =>
  changeLists(map, (items, category) => {
    const sponsored = ads.filter(({ filter }) => filter?.includes(category)).slice(0, SPONSORED);
    return uniqueBy([...shuffled(sponsored), ...items], keyOfCosmetic);
  });

/** A draw from what everybody matches, and one from what people of a skin type do. Rejects unless both came. */
export async function loadMatchingRank(skinType: number | undefined) {
  const [all, user] = await Promise.all([
    loadRankItemWith('G', RANK_DEFAULT_CATEGORY_CODE, 1, ASKED),
    loadRankItemWith('G', skinType, 1, ASKED),
  ]);
  if (!all.response || !user.response) throw new Error('The popular cosmetics were refused');
  return { all: shuffleCosmetic(all.response), user: shuffleCosmetic(user.response) };
}
