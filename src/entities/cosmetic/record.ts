import { COSMETIC_OPTION_COLOR_IMAGE } from '@/store/constants/app';
import { getGoodsChasuColorUrl } from '@/store/urls/content';
import { bitwise, csvToArray, safeJsonParse } from '@/store/utils/parse';
import { getGoodsRepImage } from './goods';

type Text = string | null;

/** The bit of a search row's flags that allows cosmetic matching. */
export const POSSIBLE_COSMETIC_MATCHING = 1;

export interface OptionSwatch {
  name: string;
  /** Hexadecimal digits; those of liked cosmetics have "#" in front. */
  color?: Text;
  image?: { uri: string };
}

/** A cosmetic as the newer cards and rows show it. */
export interface Cosmetics {
  /** Option 0 is the cosmetic as a whole. */
  id: { shopId: number; goodsNo: number; optionId?: number };
  name: string;
  brandName: string;
  brandId?: number;
  thumbnail: { uri: string };
  option?: OptionSwatch;
  chasu?: number;
}

const saleTypes = new Map<unknown, 'renewal' | 'stopSale'>([
  ['R', 'renewal'],
  ['D', 'stopSale'],
]);
export const getSaleType = (code: Text | undefined) => saleTypes.get(code) ?? 'else';

const picture = (shopId: number, goodsNo: number, name?: Text) => ({
  uri: getGoodsRepImage(shopId, goodsNo, name),
});

export interface OptionColumns {
  chasu: number;
  colorNm?: Text;
  rgbCd?: Text;
  colorImg?: Text;
}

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

export interface CosmeticsSearchRow {
  C00: number;
  C01: number;
  C02: string;
  C03: number;
  C04: string | number;
  C05: string;
  C06?: unknown;
  C07: number;
  C08: number;
  C09?: Text;
  C10?: Text;
  C11: number;
  /** Ten times the rating. */
  star: number;
  sale?: Text;
  flags?: number | null;
  /** JSON text. */
  reviewTag?: Text;
  personalColor?: Text;
}

export const toCosmeticsFromSearch = <Tag = string>(row: CosmeticsSearchRow) => ({
  id: { shopId: row.C00, goodsNo: row.C01, optionId: 0 },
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
  starRate: Math.round(row.star) / 10,
  isSaleOnCommerce: row.sale === 'Y',
  canDoCosmeticMatching: bitwise(row.flags, POSSIBLE_COSMETIC_MATCHING),
  reviewTag: safeJsonParse<Tag[]>(row.reviewTag, []),
  personalColorNames: (row.personalColor ?? '').replace(/^,+|,+$/g, ''),
});

/** Search results know more of a cosmetic. */
export type SearchedCosmetics<Tag = string> = ReturnType<typeof toCosmeticsFromSearch<Tag>>;

interface Named {
  shopId: number;
  goodsNo: number;
  goodsNm: string;
  goodsBrand: string;
}

export const toCosmeticsFromGoodsOptionView = (view: Named & OptionColumns & { goodsChasuImg?: Text }) =>
  ({
    id: { shopId: view.shopId, goodsNo: view.goodsNo, optionId: view.chasu },
    name: view.goodsNm,
    brandName: view.goodsBrand,
    thumbnail: picture(view.shopId, view.goodsNo, csvToArray(view.goodsChasuImg)[0]),
    option: toOptionSwatch(view.shopId, view.goodsNo, view),
  }) satisfies Cosmetics;

type DetailInfo = { goodsNm?: Text; goodsBrand?: Text; goodsBrandId?: number | null };

export function toCosmeticsFromGoodsDetailResult(
  id: Cosmetics['id'],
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

export const toCosmeticsFromGoodsHistory = (row: Named & { goodsBrandId?: number | null }): Cosmetics => ({
  id: { shopId: row.shopId, goodsNo: row.goodsNo },
  thumbnail: picture(row.shopId, row.goodsNo),
  name: row.goodsNm,
  brandName: row.goodsBrand,
  brandId: row.goodsBrandId ?? undefined,
});

export interface LikedCosmeticsRow extends OptionColumns {
  C01: number;
  C02: number;
  C03: string;
  C05: string;
  chasuNm?: Text;
  goodsBrandId?: number;
  goodsChasuImg?: Text;
}

export const toCosmeticsFromLikeCosmetics = (row: LikedCosmeticsRow): Cosmetics => ({
  id: { shopId: row.C01, goodsNo: row.C02 },
  name: row.C03,
  brandName: row.C05,
  option: {
    name: row.chasuNm ?? '',
    image: chipOf(row.C01, row.C02, row),
    color: row.rgbCd ? `#${row.rgbCd}` : undefined,
  },
  thumbnail: picture(row.C01, row.C02, row.goodsChasuImg),
  brandId: row.goodsBrandId,
  chasu: row.chasu,
});

/** The older record of the feed writer and of comment tags. */
export interface LegacyCosmetics {
  id: { shopId: number; goodsNo: number; option: number };
  name: string;
  brandName: string;
  thumbnailUri?: Text;
  option?: { imageUri?: Text; color?: Text; name: string; id?: number } | null;
  /** Of search rows only. */
  optionText?: Text;
  category?: string | number;
}

export const toCosmeticsFromLegacy = ({
  id,
  name,
  brandName,
  thumbnailUri,
  option,
}: LegacyCosmetics): Cosmetics => ({
  id: { shopId: id.shopId, goodsNo: id.goodsNo, optionId: id.option },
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
