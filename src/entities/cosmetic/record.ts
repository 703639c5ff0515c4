/*
 * Converts cosmetics from search rows, option views, details, history and likes into the shapes
 * the app displays. Most converters build `Cosmetics` or the older `LegacyCosmetics`, and
 * `toCosmeticsFromLegacy` leads from the second to the first. They share `picture` for thumbnails
 * and `chipOf` for colour images, so a change there reaches nearly all of them. A `chasu` of 0
 * stands for the cosmetic as a whole, and positive values for its options.
 */
import type { LikedCosmeticRow } from '@/api/endpoints/likes';
import type { GoodsRow } from '@/api/endpoints/search';
import { COSMETIC_OPTION_COLOR_IMAGE } from '@/store/constants/app';
import { getGoodsChasuColorUrl } from '@/store/urls/content';
import { bitwise, safeJsonParse } from '@/store/utils/parse';
import { getGoodsRepImage } from './goods';
import { toCosmeticId, type CosmeticId } from './identity';

type Text = string | null;

/** The bit of a search row's flags that allows cosmetic matching. */
export const POSSIBLE_COSMETIC_MATCHING = 1;

export interface OptionSwatch {
  name: string;
  /** Hexadecimal digits; those of liked cosmetics have "#" in front. */
  color?: Text;
  /**
   * Set only when the option has its own colour image.
   */
  image?: { uri: string };
}

/** A cosmetic as the newer cards and rows show it. */
export interface Cosmetics {
  id: CosmeticId;
  name: string;
  brandName: string;
  brandId?: number;
  thumbnail: { uri: string };
  /**
   * Left out when the record is about the cosmetic as a whole, except for liked cosmetics, which
   * always carry one.
   */
  option?: OptionSwatch;
}

/**
 * Keyed by `unknown` so that null and undefined can be looked up without a check; they fall
 * through to 'else'.
 */
const saleTypes = new Map<unknown, 'renewal' | 'stopSale'>([
  ['R', 'renewal'],
  ['D', 'stopSale'],
]);
export const getSaleType = (code: Text | undefined) => saleTypes.get(code) ?? 'else';

/**
 * Without a name, only the two ids determine the image.
 */
const picture = (shopId: number, goodsNo: number, name?: Text) => ({
  uri: getGoodsRepImage(shopId, goodsNo, name),
});

export interface OptionColumns {
  chasu: number;
  colorNm?: Text;
  rgbCd?: Text;
  colorImg?: Text;
}

/**
 * `colorImg` is compared with one constant and is not itself a file name: the address is built
 * from the ids. Other values, null included, mean that there is no image.
 */
export const chipOf = (shopId: number, goodsNo: number, { chasu, colorImg }: OptionColumns) =>
  colorImg === COSMETIC_OPTION_COLOR_IMAGE
    ? { uri: getGoodsChasuColorUrl(shopId, goodsNo, chasu) }
    : undefined;

/** The cosmetic as a whole has no swatch. */
export const toOptionSwatch = (
  shopId: number,
  goodsNo: number,
  option: OptionColumns,
): OptionSwatch | undefined =>
  option.chasu > 0
    ? { name: option.colorNm ?? '', color: option.rgbCd, image: chipOf(shopId, goodsNo, option) }
    : undefined;

/** Of a row that names its option. A picture of the colour stands in for the colour itself. */
export function toNamedSwatch(
  shopId: number,
  goodsNo: number,
  option: OptionColumns,
): OptionSwatch | undefined {
  // The name decides here, not `chasu` as in `toOptionSwatch`, so a nameless option gets no swatch
  // at all.
  if (!option.colorNm) return undefined;
  // Image and colour exclude each other in this swatch, while `toOptionSwatch` may carry both. An
  // empty colour code becomes undefined.
  const image = chipOf(shopId, goodsNo, option);
  return { name: option.colorNm, ...(image ? { image } : { color: option.rgbCd || undefined }) };
}

/**
 * Gives the terse columns readable names and fills gaps. `star` holds tenths: 47 becomes a
 * `starRate` of 4.7, and a missing one becomes 0. Commas at either end of the personal colours are
 * cut, so ',a,b,' turns into 'a,b' and a later split gives no empty names there.
 */
export const toCosmeticsFromSearch = <Tag = string>(row: GoodsRow) => ({
  id: toCosmeticId({ shopId: row.C00, goodsNo: row.C01, chasu: 0 }),
  thumbnail: picture(row.C00, row.C01),
  name: row.C02,
  price: row.C03,
  goodsCate: row.C04,
  brandName: row.C05,
  isLiked: Boolean(row.C06),
  reviewCount: row.C07,
  videoCount: row.C08,
  optionNames: row.C09 ?? '',
  saleType: getSaleType(row.C10),
  optionCount: row.C11,
  starRate: Math.round(row.star ?? 0) / 10,
  isSaleOnCommerce: row.sale === 'Y',
  canDoCosmeticMatching: bitwise(row.flags, POSSIBLE_COSMETIC_MATCHING),
  reviewTag: safeJsonParse<Tag[]>(row.reviewTag, []),
  personalColorNames: (row.personalColor ?? '').replace(/^,+|,+$/g, ''),
});

/** Search results know more of a cosmetic. */
export type SearchedCosmetics<Tag = string> = ReturnType<typeof toCosmeticsFromSearch<Tag>>;

/** The same as cosmetic matching lists it. */
export function convertCosmeticsForMatchingSearch(row: GoodsRow) {
  // `star` and `flags` are passed on as the row has them, not as the `starRate` and
  // `canDoCosmeticMatching` derived from them.
  const { id, name, brandName, goodsCate, videoCount } = toCosmeticsFromSearch(row);
  return {
    ...id,
    brandNm: brandName,
    goodsNm: name,
    goodsCategory: goodsCate,
    flags: row.flags,
    star: row.star,
    reviewCount: row.reviews,
    videoCount,
  };
}

interface Named {
  shopId: number;
  goodsNo: number;
  goodsNm: string;
  goodsBrand?: Text;
}

type GoodsOptionView = Named & OptionColumns & { goodsChasuImg?: Text };

/**
 * `satisfies` checks the shape but keeps the inferred type, so callers can still see that
 * `brandName` and the other fields are of their exact types.
 */
export const toCosmeticsFromGoodsOptionView = (view: GoodsOptionView) =>
  ({
    id: toCosmeticId(view),
    name: view.goodsNm,
    brandName: view.goodsBrand ?? '',
    thumbnail: picture(view.shopId, view.goodsNo, view.goodsChasuImg),
    option: toOptionSwatch(view.shopId, view.goodsNo, view),
  }) satisfies Cosmetics;

type DetailInfo = { goodsNm?: Text; goodsBrand?: Text; goodsBrandId?: number | null };

/**
 * Accepts a result that is missing at any level: name and brand become '', while the id and the
 * thumbnail still work, as they need only `id`.
 */
export function toCosmeticsFromGoodsDetailResult(
  id: CosmeticId,
  result: { detail?: { info?: DetailInfo | null } | null } | null | undefined,
): Cosmetics {
  const info = result?.detail?.info;
  return {
    id,
    name: info?.goodsNm ?? '',
    brandName: info?.goodsBrand ?? '',
    brandId: info?.goodsBrandId ?? undefined,
    thumbnail: picture(id.shopId, id.goodsNo),
  };
}

/**
 * History is kept per cosmetic, so the id is set to 0 whatever the row may hold.
 */
export const toCosmeticsFromGoodsHistory = (row: Named & { goodsBrandId?: number | null }): Cosmetics => ({
  id: toCosmeticId({ ...row, chasu: 0 }),
  thumbnail: picture(row.shopId, row.goodsNo),
  name: row.goodsNm,
  brandName: row.goodsBrand ?? '',
  brandId: row.goodsBrandId ?? undefined,
});

/**
 * The option is built even for a `chasu` of 0, with an empty name if there is none. The "#" is
 * added only to an existing code, so a missing one does not end up as a bare "#".
 */
export const toCosmeticsFromLikeCosmetics = (row: LikedCosmeticRow): Cosmetics => ({
  id: toCosmeticId({ shopId: row.C01, goodsNo: row.C02, chasu: row.chasu }),
  name: row.C03,
  brandName: row.C05,
  option: {
    name: row.chasuNm ?? '',
    image: chipOf(row.C01, row.C02, row),
    color: row.rgbCd ? `#${row.rgbCd}` : undefined,
  },
  thumbnail: picture(row.C01, row.C02, row.goodsChasuImg),
  brandId: row.goodsBrandId,
});

/** The older record of the feed writer and of comment tags. */
export interface LegacyCosmetics extends Pick<Cosmetics, 'id' | 'name' | 'brandName'> {
  /**
   * Empty when the row has no picture of its own; `toCosmeticsFromLegacy` then falls back to the
   * cosmetic's picture.
   */
  thumbnailUri?: Text;
  option?: { imageUri?: Text; color?: Text; name: string; id?: number } | null;
  /** Of search rows only. */
  optionText?: Text;
  category?: string | number;
}

/** What the cosmetics picker takes and gives back. */
export type SearchItem = { type: 'Cosmetics'; contents: LegacyCosmetics };

/**
 * Has no `option`, because a search row describes the cosmetic as a whole; `optionText` carries
 * the option names as plain text.
 */
export function convertToCosmeticsFromSearch(row: GoodsRow): LegacyCosmetics {
  const { id, name, brandName, goodsCate } = toCosmeticsFromSearch(row);
  return { id, name, brandName, optionText: row.C09, category: goodsCate };
}

/**
 * Leaves out the option's `id`, which callers add where they need it.
 */
const toLegacyOption = (shopId: number, goodsNo: number, option: OptionColumns) => ({
  name: option.colorNm ?? '',
  color: option.rgbCd,
  imageUri: chipOf(shopId, goodsNo, option)?.uri,
});

export const convertToCosmeticOptionFromGoodsOption = (
  option: OptionColumns,
  shopId: number,
  goodsNo: number,
) => ({ ...toLegacyOption(shopId, goodsNo, option), id: option.chasu });

/**
 * Takes the thumbnail from `view` again, since the converted one always has an address and would
 * hide that the option has no picture.
 */
export function convertToCosmeticsFromGoodsOptionView(view: GoodsOptionView): LegacyCosmetics {
  const { id, name, brandName } = toCosmeticsFromGoodsOptionView(view);
  const { shopId, goodsNo, chasu } = id;
  return {
    id,
    name,
    brandName,
    thumbnailUri: view.goodsChasuImg ? getGoodsRepImage(shopId, goodsNo, view.goodsChasuImg) : undefined,
    option: chasu > 0 ? toLegacyOption(shopId, goodsNo, view) : undefined,
  };
}

/**
 * Renames the short columns so that the converter for option views can do the work. The renamed
 * fields come after the spread of `row` and therefore win.
 */
export function convertToCosmeticsFromMyZZim(row: LikedCosmeticRow): LegacyCosmetics {
  const { C01: shopId, C02: goodsNo, C03: goodsNm, C05: goodsBrand, chasuNm: colorNm } = row;
  const named = { ...row, shopId, goodsNo, goodsNm, goodsBrand, colorNm };
  const { option, ...cosmetics } = convertToCosmeticsFromGoodsOptionView(named);
  // Only an existing option gets an id; for the cosmetic as a whole it stays undefined.
  return { ...cosmetics, option: option && { ...option, id: row.chasu } };
}

/**
 * Drops the legacy-only fields, `optionText`, `category` and the option's `id`. The colour is
 * passed on as it is, with no "#" added.
 */
export const toCosmeticsFromLegacy = ({
  id,
  name,
  brandName,
  thumbnailUri,
  option,
}: LegacyCosmetics): Cosmetics => ({
  id,
  name,
  brandName,
  thumbnail: thumbnailUri ? { uri: thumbnailUri } : picture(id.shopId, id.goodsNo),
  option: option
    ? {
        name: option.name,
        color: option.color,
        image: option.imageUri ? { uri: option.imageUri } : undefined,
      }
    : undefined,
});
