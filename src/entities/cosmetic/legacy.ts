/*
 * Reshapes rows from search, liked lists and option views into `LegacyCosmetics` and related
 * shapes, whose ids are plain numbers rather than a `CosmeticId`. The converters share
 * `optionThumbnail` and `swatchOf` for pictures and swatches. Numbered columns differ in meaning
 * between row types, so each must be read from its own converter.
 */
import { csvToArray } from '@/store/utils/parse';
import { getGoodsRepImage } from './goods';
import {
  chipOf,
  type CosmeticsSearchRow,
  type LegacyCosmetics,
  type LikedCosmeticsRow,
  type OptionColumns,
} from './record';

type Text = string | null;

/** What the cosmetics picker takes and gives back. */
export type SearchItem = { type: 'Cosmetics'; contents: LegacyCosmetics };

/** The first of an option's own pictures, if it has any. */
function optionThumbnail(shopId: number, goodsNo: number, goodsChasuImg?: Text) {
  // Without a name the result is undefined, not the default picture that `getGoodsRepImage` gives
  // for an empty text.
  const [name] = csvToArray(goodsChasuImg);
  return name ? getGoodsRepImage(shopId, goodsNo, name) : undefined;
}

const swatchOf = (option: OptionColumns, shopId: number, goodsNo: number) => ({
  name: option.colorNm ?? '',
  color: option.rgbCd,
  imageUri: chipOf(shopId, goodsNo, option)?.uri,
});

/**
 * `option` is the text '0' here, whereas `convertToCosmeticsFromSearch` gives the number 0.
 */
export const convertCosmeticsForMatchingSearch = (row: CosmeticsSearchRow & { reviews?: number }) => ({
  brandNm: row.C05,
  flags: row.flags,
  goodsCategory: row.C04,
  goodsNm: row.C02,
  goodsNo: row.C01,
  option: '0',
  shopId: row.C00,
  star: row.star,
  reviewCount: row.reviews,
  videoCount: row.C08,
});

export const convertToCosmeticOptionFromGoodsOption = (
  option: OptionColumns,
  shopId: number,
  goodsNo: number,
) => ({
  ...swatchOf(option, shopId, goodsNo),
  id: option.chasu,
});

type GoodsOptionView = OptionColumns & {
  shopId: number;
  goodsNo: number;
  goodsNm: string;
  goodsBrand: string;
  goodsChasuImg?: Text;
};

/**
 * The swatch is made only for a positive option number; at 0 the row is about the cosmetic as a
 * whole.
 */
export const convertToCosmeticsFromGoodsOptionView = ({
  shopId,
  goodsNo,
  ...view
}: GoodsOptionView): LegacyCosmetics => ({
  id: { shopId, goodsNo, option: view.chasu },
  name: view.goodsNm,
  brandName: view.goodsBrand,
  thumbnailUri: optionThumbnail(shopId, goodsNo, view.goodsChasuImg),
  option: view.chasu > 0 ? swatchOf(view, shopId, goodsNo) : undefined,
});

/**
 * Shop and goods are C01 and C02 here, but C00 and C01 in a search row. The option's name comes as
 * `chasuNm` and is copied to `colorNm`, the column from which `swatchOf` takes the name.
 */
export const convertToCosmeticsFromMyZZim = ({
  C01: shopId,
  C02: goodsNo,
  ...row
}: LikedCosmeticsRow): LegacyCosmetics => ({
  id: { shopId, goodsNo, option: row.chasu },
  name: row.C03,
  brandName: row.C05,
  thumbnailUri: optionThumbnail(shopId, goodsNo, row.goodsChasuImg),
  option:
    row.chasu > 0
      ? convertToCosmeticOptionFromGoodsOption({ ...row, colorNm: row.chasuNm }, shopId, goodsNo)
      : undefined,
});

export const convertToCosmeticsFromSearch = (row: CosmeticsSearchRow): LegacyCosmetics => ({
  id: { shopId: row.C00, goodsNo: row.C01, option: 0 },
  name: row.C02,
  brandName: row.C05,
  optionText: row.C09,
  category: row.C04,
});
