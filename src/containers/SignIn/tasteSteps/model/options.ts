/*
 * Turns server rows into the items that the pages show, and holds the rules for choosing among
 * them. Code rows become options whose type tells which question they belong to, while suggested
 * goods become products in shuffled order. The selection helpers compare by id and return lists
 * without changing the one they were given, so they can work on React state.
 */
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import type { CommonCodeRow } from '@/store/constants/codes';
import { Cloudfront } from '@/store/urls/content';
import { getCosmeticBrandImage } from '@/store/urls/media';
import { shuffled } from '@/store/utils/lists';

export interface SignUpOptionItem {
  id: string;
  name: string;
  /** The kind of choice. */
  type?: string;
  colorImg?: string;
}

export interface SignUpProductItem {
  id: string;
  thumbnail: { uri: string };
  brandImage: { uri: string };
  brandName: string;
  productName: string;
  optionName: string;
}

/** As the server's code rows name them; the products come from a list of their own. */
export const SKIN_TYPE = '피부타입';
/**
 * These texts are compared with cdEtc2 of the rows, so a changed letter would leave that question
 * without options.
 */
export const SKIN_CONCERN = '고민';
export const FAVORITE_COLOR = '컬러';
export const FAVORITE_PRODUCT = '선호제품';

/**
 * Missing rows give an empty list. An empty cdEtc3 adds no colorImg, so an item has either a full
 * address or no such key.
 */
export const mapToOptionItem = (rows: readonly CommonCodeRow[] | undefined): SignUpOptionItem[] =>
  (rows ?? [])
    .filter(({ useYn }) => useYn === 'Y')
    .map(({ cdId, cdNm, cdEtc2, cdEtc3 }) => ({
      id: cdId,
      name: cdNm,
      type: cdEtc2,
      ...(cdEtc3 && { colorImg: Cloudfront + cdEtc3 }),
    }));

interface SuggestedGoods {
  shopId: string | number;
  goodsNo: string | number;
  chasu: string | number;
  goodsBrand: string;
  goodsNm: string;
  goodsBrandId: string | number | null;
  goodsChasuImg: string | null;
  colorNm?: string | null;
}

/**
 * The id joins three numbers, as in 9_1_1, so the same goods with another chasu count as another
 * item.
 */
export const mapToProductItem = (rows: readonly SuggestedGoods[]): SignUpProductItem[] =>
  shuffled(
    rows.map(({ shopId, goodsNo, chasu, goodsBrandId, goodsChasuImg, goodsBrand, goodsNm, colorNm }) => ({
      id: `${shopId}_${goodsNo}_${chasu}`,
      thumbnail: { uri: getGoodsRepImage(shopId, goodsNo, goodsChasuImg) },
      brandImage: { uri: getCosmeticBrandImage(goodsBrandId ?? 0) },
      brandName: goodsBrand,
      productName: goodsNm,
      optionName: colorNm || '',
    })),
  );

type Identified = { id: string };

export const hasAlreadySelected = (list: readonly Identified[], item: Identified) =>
  list.some(({ id }) => id === item.id);

export const targetRemovedList = <Item extends Identified>(list: readonly Item[], item: Identified) =>
  list.filter(({ id }) => id !== item.id);

/** What is chosen after a press on an item: a chosen one goes, a new one comes while there is room. */
export function pressed<Item extends Identified>(list: readonly Item[], item: Item, limit: number) {
  // With a limit of 2, [a, b] and a press on a give [b], while a press on c returns the same list.
  if (hasAlreadySelected(list, item)) return targetRemovedList(list, item);
  return list.length < limit ? [...list, item] : list;
}
