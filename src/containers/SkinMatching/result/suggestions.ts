/*
 * Turns the raw suggestion rows of a result into what the sections draw: titled pages of
 * cosmetics, and a list of videos. Each category's rows are converted, shuffled, put behind one
 * sponsored item if there is one, and cut into pages; toners are mixed with pads on the way.
 * Because of the shuffling, two calls with the same input can differ, so a caller that needs a
 * stable order has to hold on to the result.
 */
import { getCosmeticEfficacyInfo } from '@/entities/cosmetic/efficacy';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import type { SkinResultSponsored } from '@/entities/cosmetic/sponsored';
import { getVideoThumbnailFromMovUrl, makeGoodsDefaultRepImage } from '@/store/urls/media';
import { chunk, shuffled, uniqueBy } from '@/store/utils/lists';

type GoodsRow = { shopId: number; goodsNo: number; goodsNm: string; brandNm: string; effect?: number[] };
type VideoRow = { memId: number; movId: number; movNm: string; movUrl: string; memNm: string };

/**
 * Goods are grouped by category id, and the reason for a category stands beside them under a key
 * such as reason4010.
 */
export type SkinSuggestion = { goods?: Record<number, GoodsRow[]>; videos?: VideoRow[] } & {
  [reason: `reason${number}`]: string;
};

const convertSuggestCosmetics = (rows: GoodsRow[] = []) =>
  rows.map(({ shopId, goodsNo, goodsNm, brandNm, effect }: GoodsRow) => ({
    id: toCosmeticId({ shopId, goodsNo, chasu: 0 }),
    thumbnail: { uri: makeGoodsDefaultRepImage(shopId, goodsNo) },
    name: goodsNm,
    brandName: brandNm,
    efficacy: getCosmeticEfficacyInfo(effect) ?? [],
  }));

const convertSuggestVideos = (rows: VideoRow[] = []) =>
  rows.map(({ memId, movId, movNm, movUrl, memNm }: VideoRow) => ({
    id: { memId, movId },
    title: movNm,
    thumbnail: { uri: getVideoThumbnailFromMovUrl(movUrl) },
    producer: memNm,
  }));

type Suggested = ReturnType<typeof convertSuggestCosmetics>[number];
/**
 * An ordinary cosmetic fits this type as it is. Fields that only a sponsored one has are optional,
 * so check them before use.
 */
export type SuggestCosmetic = Suggested & Partial<Omit<SkinResultSponsored, keyof Suggested>>;
export type SuggestVideo = ReturnType<typeof convertSuggestVideos>[number];

/**
 * The order here is the order on the screen. Only an entry with an additionalCategoryId goes
 * through the mixing of two lists.
 */
const sections = [
  { titleKey: 'skinMatching/result/skinAndToner', categoryId: 4010, additionalCategoryId: 4100 },
  { titleKey: 'skinMatching/result/essenceAndSerum', categoryId: 4030 },
  { titleKey: 'skinMatching/result/lotionAndCream', categoryId: 4020 },
];

/** Toners and pads take turns while both last; only full pages show, four at most. */
export function getSkinTonerWithPad<Item>(toners: Item[], pads: Item[]) {
  // The longer list sets the number of turns, and the shorter one leaves gaps of undefined. Toners
  // a, b, c with the pad x give a, x, b, a gap, c, a gap.
  const turns = Array.from({ length: Math.max(toners.length, pads.length) }, (_, place) => [
    toners[place],
    pads[place],
  ]);
  // The gaps have to go before paging, or they would count as items. The example above becomes the
  // pages ax and bc.
  return chunk(
    turns.flat().filter((item) => item !== undefined),
    2,
  )
    .filter((page) => page.length === 2)
    .slice(0, 4);
}

/** What a result suggests, shuffled into pages of two. One sponsored cosmetic leads each category that has any. */
export function getSuggestData(
  suggestion: SkinSuggestion,
  adCosmetics: Record<string, SkinResultSponsored[]>,
) {
  // The sponsored item is put in front after both lists are shuffled, so it keeps the lead. Items
  // count as the same when shopId and goodsNo match, which keeps a sponsored cosmetic from showing
  // again among the ordinary ones.
  const listOf = (categoryId: number): SuggestCosmetic[] =>
    uniqueBy(
      [
        ...shuffled(adCosmetics[categoryId] ?? []).slice(0, 1),
        ...shuffled(convertSuggestCosmetics(suggestion.goods?.[categoryId])),
      ],
      ({ id }) => `${id.shopId}_${id.goodsNo}`,
    );
  // Here a last page with a single item stays: three cosmetics make a page of two and a page of
  // one.
  const getCurrentSuggestCosmetic = (categoryId: number, additionalCategoryId?: number) =>
    additionalCategoryId
      ? getSkinTonerWithPad(listOf(categoryId), listOf(additionalCategoryId))
      : chunk(listOf(categoryId).slice(0, 4), 2);
  return {
    suggestGoods: sections
      .map(({ titleKey, categoryId, additionalCategoryId }) => ({
        titleKey,
        desc: suggestion[`reason${categoryId}`] ?? '',
        pages: getCurrentSuggestCosmetic(categoryId, additionalCategoryId),
      }))
      .filter(({ pages }) => pages.length > 0),
    suggestVideos: convertSuggestVideos(suggestion.videos),
  };
}

export type SuggestSection = ReturnType<typeof getSuggestData>['suggestGoods'][number];
