/*
 * Turns server rows into what the cards and the Pick show. The two list converters make one item
 * of each row and keep the order. `getHomeRankList` builds on them: it groups the ranked rows by
 * category, names each group from the common codes, adds the shop's section and sorts the whole by
 * an order table. `mainCategoryId` links a section to its ranking, and is also what tells the
 * shop's section from the others.
 */
import type { RankRow } from '@/api/endpoints/cosmetics';
import type { ProductRow } from '@/api/shop';
import { getShowCosmeticMatchingStatus } from '@/entities/cosmetic/goods';
import type { LikedCosmetic } from '@/entities/cosmetic/hearts';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { toNamedSwatch, type OptionSwatch } from '@/entities/cosmetic/record';
import { generateGoodsId } from '@/entities/cosmetic/wishing';
import { toProductFromSearchedProduct, type Product } from '@/entities/product/product';
import { COSMETIC_OPTION_IMAGE } from '@/store/constants/app';
import type { CommonCodeRow } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { getGoodsChasuUrl, getProductImgUri } from '@/store/urls/content';
import { defaultOrder, PERSONAL_COLOR_RANK_TYPE, secondaryOrder, SHOPPING_TAB_RANK_TYPE } from '../constants';

/** A ranked cosmetic as the cards show it. */
export interface RankItem extends LikedCosmetic {
  goodsId: string;
  goodsImage: string;
  goodsName: string;
  brandId: number;
  brandName: string;
  /** With a picture of its colour, with the colour itself, or with neither. */
  option?: OptionSwatch;
  starRate: number;
  reviewCount: number;
  isPossibleCosmeticMatching: boolean;
  cosmeticsMatchingCategoryId: number;
  cosmeticsMatchingCategoryName: string;
  rankDitc: string;
}

/**
 * Stars come in tenths, so 45 becomes 4.5; missing stars and reviews count as 0. The picture is
 * the option's own when `chasuImg` says there is one, and the product's otherwise. `toNamedSwatch`
 * reads the name from `colorNm`, so the option's name is put there.
 */
const toRankItem = (row: RankRow): RankItem => ({
  ...toCosmeticId(row),
  goodsId: generateGoodsId(row),
  goodsImage:
    row.chasuImg === COSMETIC_OPTION_IMAGE
      ? getGoodsChasuUrl(row.shopId, row.goodsNo, row.chasu)
      : getProductImgUri(row.shopId, row.goodsNo),
  goodsName: row.goodsNm,
  brandId: row.goodsBrandId,
  brandName: row.goodsBrand,
  option: toNamedSwatch(row.shopId, row.goodsNo, { ...row, colorNm: row.chasuNm }),
  starRate: (row.star ?? 0) / 10,
  reviewCount: row.reviews ?? 0,
  isLike: Boolean(row.melikeCnt),
  isPossibleCosmeticMatching: getShowCosmeticMatchingStatus(row.goodsCateId, row.flags),
  cosmeticsMatchingCategoryId: row.goodsCateId,
  cosmeticsMatchingCategoryName: row.goodsCateNm,
  rankDitc: row.rankDitc,
});

export const convertDefaultRankList = (rows: readonly RankRow[]): RankItem[] => rows.map(toRankItem);

export type ShoppingItem = Product & { isShoppingItem: true };

/**
 * The default covers a shop reply without `items`, which gives an empty list.
 */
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

/**
 * The check rests on the id alone, so no section of cosmetics may carry the shop's rank type.
 */
export const isShoppingSection = (section: HomeRankSection): section is ShoppingSection =>
  section.mainCategoryId === SHOPPING_TAB_RANK_TYPE;

const ALL = '전체';

/**
 * `cdNote` holds the id of the parent code. A category named `ALL` takes its parent's name: '전체'
 * under '페이스' reads '페이스'. A personal colour has its parent in front and loses what follows the
 * slash: '라이트/밝고 화사한' under '봄 웜톤' reads '봄 웜톤 라이트'. Others keep their own name.
 */
function sectionName(row: CommonCodeRow, codes: readonly CommonCodeRow[], rankType: string) {
  const parent = codes.find(({ cdId }) => cdId === row.cdNote)?.cdNm ?? '';
  if (row.cdNm === ALL) return parent;
  return rankType === PERSONAL_COLOR_RANK_TYPE ? `${parent} ${row.cdNm.split('/')[0]}` : row.cdNm;
}

/**
 * Object keys that look like integers come first, in ascending order, and the others follow as
 * they were added. Rows of E0, 2020 and 3001 thus give the groups 2020, 3001, E0. The `index` of
 * the sections counts in this order.
 */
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
  // A single row of the personal colour ranking is enough to choose the first order table.
  const hasColors = rankRows.some(({ rankDitc }) => rankDitc === PERSONAL_COLOR_RANK_TYPE);
  const order = hasColors ? defaultOrder : secondaryOrder;

  const cosmetics = groupByCategory(rankRows).flatMap(([categoryId, rows]) => {
    const code = codes.find(({ cdId }) => cdId === categoryId);
    // A category without a code has no name to show, so its rows are left out.
    if (!code) return [];
    // The first row speaks for its group: rows of one category are taken to belong to one ranking.
    const mainCategoryId = rows[0]?.rankDitc ?? '';
    return {
      mainCategoryId,
      categoryId,
      categoryName: `#${sectionName(code, codes, mainCategoryId)}`,
      items: convertDefaultRankList(rows),
      order: order.indexOf(mainCategoryId),
    };
  });
  // It has no `index`, which counts cosmetics, and it is there even when the shop sent no
  // products.
  const shop: ShoppingSection = {
    mainCategoryId: SHOPPING_TAB_RANK_TYPE,
    categoryId: SHOPPING_TAB_RANK_TYPE,
    categoryName: `#${t('shopping')}`,
    items: convertShoppingRankList(shopReply.items),
    order: order.indexOf(SHOPPING_TAB_RANK_TYPE),
  };
  // The index is given before the sort, as `pickRows` looks for index 0 to place the
  // advertisements. The sort is stable, so sections of the same ranking keep their group order.
  return [...cosmetics.map((section, index) => ({ ...section, index })), shop].sort(
    (a, b) => a.order - b.order,
  );
}
