import type { RankRow } from '@/api/endpoints/cosmetics';
import type { ProductRow } from '@/api/shop';
import { toProductFromSearchedProduct, type Product } from '@/entities/product/product';
import { getShowCosmeticMatchingStatus } from '@/entities/cosmetic/goods';
import { COSMETIC_OPTION_COLOR_IMAGE, COSMETIC_OPTION_IMAGE } from '@/store/constants/app';
import type { CommonCodeRow } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { getGoodsChasuColorUrl, getGoodsChasuUrl, getProductImgUri } from '@/store/urls/content';
import { defaultOrder, PERSONAL_COLOR_RANK_TYPE, secondaryOrder, SHOPPING_TAB_RANK_TYPE } from '../constants';

/** The option that stands for a ranked cosmetic: with a picture of its colour, the colour itself, or neither. */
export interface RankOption {
  name: string;
  image: { uri: string };
  /** Hexadecimal digits without "#". */
  color: string;
}

/** A ranked cosmetic as the cards show it. */
export interface RankItem {
  goodsId: string;
  shopId: number;
  goodsNo: number;
  /** The option number; 0 or less stands for the cosmetic as a whole. */
  chasu: number;
  goodsImage: string;
  goodsName: string;
  brandId: number;
  brandName: string;
  option: RankOption | null;
  starRate: number;
  reviewCount: number;
  isLike: boolean;
  isPossibleCosmeticMatching: boolean;
  cosmeticsMatchingCategoryId: number;
  cosmeticsMatchingCategoryName: string;
  rankDitc: string;
}

type GoodsIdentity = Pick<RankRow, 'shopId' | 'goodsNo' | 'chasu'>;

export const generateGoodsId = ({ shopId, goodsNo, chasu }: GoodsIdentity) =>
  `${shopId}${goodsNo}_${Math.max(0, chasu)}`;

function toOption({ shopId, goodsNo, chasu, chasuNm, colorImg, rgbCd }: RankRow): RankOption | null {
  if (!chasuNm) return null;
  const hasPicture = colorImg === COSMETIC_OPTION_COLOR_IMAGE;
  return {
    name: chasuNm,
    image: { uri: hasPicture ? getGoodsChasuColorUrl(shopId, goodsNo, chasu) : '' },
    color: hasPicture ? '' : rgbCd || '',
  };
}

const toRankItem = (row: RankRow): RankItem => ({
  goodsId: generateGoodsId(row),
  shopId: row.shopId,
  goodsNo: row.goodsNo,
  chasu: row.chasu,
  goodsImage:
    row.chasuImg === COSMETIC_OPTION_IMAGE
      ? getGoodsChasuUrl(row.shopId, row.goodsNo, row.chasu)
      : getProductImgUri(row.shopId, row.goodsNo),
  goodsName: row.goodsNm,
  brandId: row.goodsBrandId,
  brandName: row.goodsBrand,
  option: toOption(row),
  starRate: row.star / 10,
  reviewCount: row.reviews,
  isLike: Boolean(row.melikeCnt),
  isPossibleCosmeticMatching: getShowCosmeticMatchingStatus(row.goodsCateId, row.flags),
  cosmeticsMatchingCategoryId: row.goodsCateId,
  cosmeticsMatchingCategoryName: row.goodsCateNm,
  rankDitc: row.rankDitc,
});

export const convertDefaultRankList = (rows: readonly RankRow[]): RankItem[] => rows.map(toRankItem);

export type ShoppingItem = Product & { isShoppingItem: true };

export const convertShoppingRankList = (rows: readonly ProductRow[] = []): ShoppingItem[] =>
  rows.map((row) => ({ ...toProductFromSearchedProduct(row), isShoppingItem: true }));

interface SectionHead {
  /** The ranking that the section is an extract of. */
  mainCategoryId: string;
  categoryId: string;
  /** With "#" in front. */
  categoryName: string;
  /** Counts the sections of cosmetics. */
  index?: number;
  /** Sections of unknown rankings have -1, and come first. */
  order: number;
}

export type CosmeticsSection = SectionHead & { items: RankItem[] };
export type ShoppingSection = SectionHead & { items: ShoppingItem[] };
/** One ranking's best, as the Pick shows it. */
export type HomeRankSection = CosmeticsSection | ShoppingSection;

export const isShoppingSection = (section: HomeRankSection): section is ShoppingSection =>
  section.mainCategoryId === SHOPPING_TAB_RANK_TYPE;

const ALL = '전체';

function sectionName(row: CommonCodeRow, codes: readonly CommonCodeRow[], rankType: string) {
  const parent = codes.find(({ cdId }) => cdId === row.cdNote)?.cdNm ?? '';
  if (row.cdNm === ALL) return parent;
  return rankType === PERSONAL_COLOR_RANK_TYPE ? `${parent} ${row.cdNm.split('/')[0]}` : row.cdNm;
}

function groupByCategory(rows: readonly RankRow[]) {
  const groups: Record<string, RankRow[]> = {};
  for (const row of rows) (groups[row.cateId] ??= []).push(row);
  return Object.entries(groups);
}

/** The Pick: the best of several rankings, and of the shop. */
export function getHomeRankList(
  shopReply: { items?: readonly ProductRow[] },
  rankRows: readonly RankRow[],
  codes: readonly CommonCodeRow[],
): HomeRankSection[] {
  const hasColors = rankRows.some(({ rankDitc }) => rankDitc === PERSONAL_COLOR_RANK_TYPE);
  const order = hasColors ? defaultOrder : secondaryOrder;

  const cosmetics = groupByCategory(rankRows).flatMap(([categoryId, rows]) => {
    const code = codes.find(({ cdId }) => cdId === categoryId);
    if (!code) return [];
    const mainCategoryId = rows[0]?.rankDitc ?? '';
    return {
      mainCategoryId,
      categoryId,
      categoryName: `#${sectionName(code, codes, mainCategoryId)}`,
      items: convertDefaultRankList(rows),
      order: order.indexOf(mainCategoryId),
    };
  });
  const shop: ShoppingSection = {
    mainCategoryId: SHOPPING_TAB_RANK_TYPE,
    categoryId: SHOPPING_TAB_RANK_TYPE,
    categoryName: `#${t('shopping')}`,
    items: convertShoppingRankList(shopReply.items),
    order: order.indexOf(SHOPPING_TAB_RANK_TYPE),
  };
  return [...cosmetics.map((section, index) => ({ ...section, index })), shop].sort(
    (a, b) => a.order - b.order,
  );
}
