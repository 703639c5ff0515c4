/*
 * Fetches the ad rows of the matching home and turns them into the lists of its three sections.
 * The rows come in one answer and are told apart by their context, then each kind goes through its
 * own conversion. The exported types are derived from splitAds, so they follow a change in a
 * conversion.
 */
import { filterAd, type AdPlacementRow } from '@/api/gateway';
import { convertAdCosmeticForCosmeticMatching, type AdGoodsEntry } from '@/entities/cosmetic/sponsored';
import { ALL, BRAND, COSMETIC_MATCHING, GOODS, SEARCH } from '@/store/constants/ads';
import { getAdBannerImage } from '@/store/urls/media';
import { nullFilterParseJson } from '@/store/utils/lists';
import type { PopularBrandEntry } from '../params';

type MatchingBrandAd = Required<PopularBrandEntry>;
type Rows = readonly AdPlacementRow[];

const MOST_BRANDS = 4;

/**
 * The cosmetics come as text in `json`. Missing numbers become 0, a missing option or category
 * name becomes empty.
 */
const convertSearchAdForCosmeticMatching = (rows: Rows) =>
  rows.map(({ id, data, json, info }) => ({
    placeHolder: data,
    cosmetic: nullFilterParseJson<AdGoodsEntry>(json).map((entry) => ({
      shopId: entry.shopId ?? 0,
      goodsNo: entry.goodsNo ?? 0,
      optionNo: entry.optionNo ?? 0,
      brandId: entry.brandId ?? 0,
      brandName: entry.brandNm,
      goodsName: entry.goodsNm,
      optionName: entry.optionNm ?? '',
      categoryName: entry.categoryName ?? '',
    })),
    adId: id,
    info,
  }));

/** A row that names no brand is left out. */
const convertBrandAdForCosmeticMatching = (rows: Rows) =>
  rows
    .flatMap(({ id: adId, data, filter, sequence, info }): MatchingBrandAd[] => {
      // Only the first entry counts. '[]' leaves none, so `{}` steps in and the row is dropped, as
      // it is for a brandId of 0. The cut to MOST_BRANDS comes later, so dropped rows use up no
      // place.
      const { brandId, brandNm = '' } = nullFilterParseJson<AdGoodsEntry>(filter)[0] ?? {};
      return brandId
        ? [
            {
              id: brandId,
              brandNm,
              brandImg: getAdBannerImage(data),
              adId,
              isAdvertisement: true,
              sequence,
              info,
            },
          ]
        : [];
    })
    .slice(0, MOST_BRANDS);

export function splitAds(rows: Rows) {
  const of = (context: string) => rows.filter((row) => row.context === context);
  return {
    search: convertSearchAdForCosmeticMatching(of(SEARCH)),
    brand: convertBrandAdForCosmeticMatching(of(BRAND)),
    goods: convertAdCosmeticForCosmeticMatching(of(GOODS)),
  };
}

export type MatchingHomeAds = ReturnType<typeof splitAds>;
export type MatchingSearchAd = MatchingHomeAds['search'][number];

/** One request for all three sections; nothing where there are none. */
export async function loadAllAdByLocation() {
  // No answer and an empty one both end as undefined.
  const rows = await filterAd(ALL, COSMETIC_MATCHING);
  return rows?.length ? splitAds(rows) : undefined;
}
