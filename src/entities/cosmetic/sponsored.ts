/*
 * Turns ad placement rows into sponsored cosmetics in four item shapes. A row carries two JSON
 * texts: `json` lists the advertised entries, `filter` the values for which the row shows. Rows
 * are first narrowed by filter, except for matching lists, then every entry becomes one item that
 * also carries its row's ad id and info. Two of the shapes end up grouped by category.
 * `loadAdCosmetics` fetches the rows itself, while the other converters work on rows already at
 * hand, and a click on an item is logged from the fields that all shapes share.
 */
import { filterAd, type AdPlacementRow } from '@/api/gateway';
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { COSMETIC_MATCHING, GOODS, PERSONAL_COLOR, type SKIN_RESULT } from '@/store/constants/ads';
import { getGoodsChasuUrl } from '@/store/urls/content';
import { groupBy, nullFilterParseJson } from '@/store/utils/lists';
import { csvToArray } from '@/store/utils/parse';
import { getCosmeticEfficacyInfo } from './efficacy';
import { getGoodsRepImage } from './goods';
import { toCosmeticId } from './identity';
import { isMatchingDiscountFlag, type MatchingListItem, type Sponsorship } from './matchingItem';
import { toNamedSwatch } from './record';
import { generateGoodsId } from './wishing';

/** One advertised cosmetic, as operators typed it. */
export type AdGoodsEntry = Partial<{
  shopId: number;
  goodsNo: number;
  optionNo: number;
  goodsNm: string;
  brandNm: string;
  brandId: number;
  categoryId: number;
  categoryName: string;
  optionNm: string;
  colorImg: string;
  rgbCd: string;
  /**
   * Numeric codes, read for skin results; the home shape takes the text in `efficacyNm` instead.
   */
  efficacy: number[];
  efficacyNm: string;
  star: number;
  reviewCount: number;
  /**
   * Read by the home shape alone; the personal colour and matching shapes take `reviewCount`.
   */
  reviews: number;
  flags: number;
  personalColor: string;
}>;

type Rows = readonly AdPlacementRow[];

/**
 * Text that can't be parsed gives an empty list, so such a row matches no value.
 */
const filterOf = (row: AdPlacementRow) => nullFilterParseJson<unknown>(row.filter);
/**
 * Matches by strict value and type: a filter of ["건성",3] holds 3 but not '3'. A row with an empty
 * filter is never held.
 */
const holding = (rows: Rows, value: unknown) => rows.filter((row) => filterOf(row).includes(value));
/**
 * Keeps the order of rows and of entries within them; a row with three entries gives three items
 * with the same ad id.
 */
const convert = <Item>(rows: Rows, toItem: (entry: AdGoodsEntry, row: AdPlacementRow) => Item) =>
  rows.flatMap((row) => nullFilterParseJson<AdGoodsEntry>(row.json).map((entry) => toItem(entry, row)));

/** "#봄웜 #가을웜" of the first two colours that a cosmetic suits. */
export const convertCosmeticsPersonalColor = (text: string | null | undefined) =>
  csvToArray(text)
    .slice(0, 2)
    .filter(Boolean)
    .map((name) => `#${name}`)
    .join(' ') || undefined;

/**
 * Missing numbers become 0, so an id can be built from any entry: shop 1 and goods 234 without an
 * option end up as goods id 1234_0.
 */
const idOf = ({ shopId, goodsNo, optionNo }: AdGoodsEntry) =>
  toCosmeticId({ shopId: shopId ?? 0, goodsNo: goodsNo ?? 0, chasu: optionNo });

/**
 * The entry is spread first so that the normalised `chasu` and the option's name, passed as
 * `colorNm`, win over anything it holds.
 */
function getOption(entry: AdGoodsEntry) {
  const { shopId, goodsNo, chasu } = idOf(entry);
  return toNamedSwatch(shopId, goodsNo, { ...entry, chasu, colorNm: entry.optionNm });
}

/**
 * `satisfies` checks the fields against `Sponsorship` but keeps the inferred type, on which the
 * exported `ReturnType` aliases build.
 */
const sponsorship = (entry: AdGoodsEntry, { id, info }: AdPlacementRow) =>
  ({
    isAdvertisement: true,
    adId: id,
    info,
    goodsId: generateGoodsId(idOf(entry)),
    goodsNm: entry.goodsNm ?? '',
    optionName: entry.optionNm ?? '',
    categoryName: entry.categoryName ?? '',
    brandId: entry.brandId ?? 0,
  }) satisfies Sponsorship;

/**
 * The base of three shapes. The goods name appears twice, as `goodsNm` for logging and as `name`
 * for display.
 */
function toCard(entry: AdGoodsEntry, row: AdPlacementRow) {
  const id = idOf(entry);
  return {
    ...sponsorship(entry, row),
    id,
    thumbnail: { uri: getGoodsRepImage(id.shopId, id.goodsNo) },
    name: entry.goodsNm ?? '',
    brandName: entry.brandNm ?? '',
  };
}

/**
 * An entry without a category gets 0 and is therefore grouped under the key 0.
 */
const toSkinResult = (entry: AdGoodsEntry, row: AdPlacementRow) => ({
  ...toCard(entry, row),
  efficacy: getCosmeticEfficacyInfo(entry.efficacy) ?? [],
  categoryId: entry.categoryId ?? 0,
  optionNo: entry.optionNo ?? 0,
});

/**
 * Stars are divided by ten here, 45 becoming 4.5, unlike in the home and matching shapes.
 * `coverImage` is the picture of the option, `thumbnail` that of the goods.
 */
const generateCosmeticsAttributes = (entry: AdGoodsEntry, row: AdPlacementRow) => ({
  ...toCard(entry, row),
  coverImage: { uri: getGoodsChasuUrl(entry.shopId ?? 0, entry.goodsNo ?? 0, entry.optionNo ?? 0) },
  option: getOption(entry),
  cateId: entry.categoryId,
  starRate: (entry.star ?? 0) / 10,
  reviewCount: entry.reviewCount,
  sequence: row.sequence,
});

/**
 * `starRate` keeps the raw number, 45 staying 45. `goodsCate` is the key by which
 * `filterAdBySkinType` groups, '' when the entry names no category.
 */
const toHome = (entry: AdGoodsEntry, row: AdPlacementRow) => ({
  ...toCard(entry, row),
  option: getOption(entry),
  efficacy: entry.efficacyNm ?? '',
  goodsCate: entry.categoryName ?? '',
  starRate: entry.star ?? 0,
  reviewCount: entry.reviews ?? 0,
  personalColorTags: convertCosmeticsPersonalColor(entry.personalColor),
});

export type SkinResultSponsored = ReturnType<typeof toSkinResult>;
type PersonalColorSponsored = ReturnType<typeof generateCosmeticsAttributes>;
export type HomeSponsored = ReturnType<typeof toHome>;
export type SponsoredCosmetics = SkinResultSponsored | PersonalColorSponsored | HomeSponsored;

/**
 * No row is left out here; each item takes its row's parsed filter along instead, so narrowing is
 * up to the caller. `videoCount` is 0 because entries carry no such number.
 */
export const convertAdCosmeticForCosmeticMatching = (rows: Rows) =>
  convert(rows, (entry, row): MatchingListItem => ({
    ...sponsorship(entry, row),
    ...idOf(entry),
    brandNm: entry.brandNm ?? '',
    flags: entry.flags ?? 0,
    goodsCategory: String(entry.categoryId ?? ''),
    star: entry.star ?? 0,
    reviewCount: entry.reviewCount ?? 0,
    videoCount: 0,
    isMatchingDiscountItem: isMatchingDiscountFlag(entry.flags),
    filter: filterOf(row),
    sequence: row.sequence,
  }));

/** Those for a skin type, by the name of their category. */
export const filterAdBySkinType = (rows: Rows | null | undefined, skinTypeName: unknown) =>
  groupBy(convert(holding(rows ?? [], skinTypeName), toHome), ({ goodsCate }) => goodsCate);

/** The sponsored cosmetics of a place. A skin result's come by category id; the value is its type's name or a colour code. */
export function loadAdCosmetics(
  placement: typeof SKIN_RESULT,
  value: unknown,
): Promise<Record<string, SkinResultSponsored[]>>;
export function loadAdCosmetics(
  placement: typeof PERSONAL_COLOR,
  value: unknown,
): Promise<PersonalColorSponsored[]>;
/**
 * Takes no value, since matching rows aren't narrowed.
 */
export function loadAdCosmetics(placement: typeof COSMETIC_MATCHING): Promise<MatchingListItem[]>;
/**
 * The overloads tie each placement to its result type; a new placement needs an overload and a
 * branch, or it falls through to the skin result shape.
 */
export async function loadAdCosmetics(placement: string, value?: unknown) {
  const rows = (await filterAd(GOODS, placement)) ?? [];
  if (placement === COSMETIC_MATCHING) return convertAdCosmeticForCosmeticMatching(rows);
  if (placement === PERSONAL_COLOR) return convert(holding(rows, value), generateCosmeticsAttributes);
  return groupBy(convert(holding(rows, value), toSkinResult), ({ categoryId }) => categoryId);
}

/**
 * Cards name the brand `brandName`, matching items `brandNm`; both are accepted.
 */
type Logged = Sponsorship & { name?: string; brandName?: string; brandNm?: string };

/**
 * `index` counts from 0 and is logged from 1. `extra` is spread last, so it can replace any of the
 * fields above it.
 */
export const loggingCosmeticAd = (
  item: Logged,
  place: string | undefined,
  index: number,
  extra?: EventParams,
) =>
  logEvent('click_display_ad', {
    place,
    type: 'goods',
    order: index + 1,
    ad_id: item.adId,
    ad_name: item.info,
    goods_id: item.goodsId,
    goods_name: item.goodsNm ?? item.name,
    option_name: item.optionName,
    goods_category_sub: item.categoryName,
    brand_id: item.brandId,
    brand_name: item.brandName ?? item.brandNm,
    ...extra,
  });
