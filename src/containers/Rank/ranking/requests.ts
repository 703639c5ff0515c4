/*
 * Works out which ranking a selection asks for, and reads it page by page. `askFor` reduces the
 * selection, the sorts and the personal colour to three strings. `loadRankPage` hands them to one
 * of three loaders, for the Pick, the shop or the cosmetics. Each loader fetches, converts, marks
 * the items with their `kind` and says whether the list ends there. Pages count from 1.
 */
import { loadRankItemWith, rowsOf } from '@/api/rest';
import { searchProducts } from '@/entities/product/search';
import type { CommonCodeRow } from '@/store/constants/codes';
import type { PageReadResult } from '@/store/hooks/pager';
import { getLastSubCategoryId, type ShoppingCategoryMap } from '../categories/tree';
import {
  COMMERCE_POPULAR,
  HOME_RANK_TYPE,
  SHOPPING_SORT_DIRECTION,
  SHOPPING_TAB_RANK_TYPE,
  SORT_POPULAR,
  UNITY_SORT_GROUP,
  type CosmeticsSort,
  type RankCategorySelection,
  type RankSort,
  type ShopSort,
} from '../constants';
import {
  convertDefaultRankList,
  convertShoppingRankList,
  getHomeRankList,
  type HomeRankSection,
  type RankItem,
  type ShoppingItem,
} from './converters';

/** A line of the list: a cosmetic, a shop product, or a section of the Pick. */
export type RankListItem =
  | { kind: 'cosmetic'; item: RankItem }
  | { kind: 'product'; item: ShoppingItem }
  | { kind: 'section'; item: HomeRankSection };

/** The sort of the shop ranking, and the one that all others share. */
export interface RankSorts {
  cosmetics: CosmeticsSort;
  shop: ShopSort;
}

/** What a list shows. */
interface AskedRanking {
  rankType: string;
  cateId: string;
  sort: RankSort;
}

/**
 * The shop's numbers belong together: 50 products in pages of 20 fill three pages, so a change to
 * one needs a look at `LAST_SHOP_PAGE` too.
 */
const PAGE = 20;
const PICK = 5;
const LAST_SHOP_PAGE = 3;
const MOST_PRODUCTS = 50;
/** The shop category whose best products the Pick shows. */
const PICKED_SHOP_CATEGORY = 'I10';

export const sortOf = (rankType: string, sorts: RankSorts): RankSort =>
  rankType === SHOPPING_TAB_RANK_TYPE ? sorts.shop : sorts.cosmetics;

/**
 * The deepest chosen subcategory wins: C > 4000 > 4010 asks for 4010. The Pick has no
 * subcategories and sends the personal colour instead, which is empty for people without one.
 * Rankings in `UNITY_SORT_GROUP` have one sort, whatever was chosen.
 */
export function askFor(
  selection: RankCategorySelection,
  sorts: RankSorts,
  personalColorCategory: string,
): AskedRanking {
  const rankType = selection.mainCategory;
  return {
    rankType,
    cateId: rankType === HOME_RANK_TYPE ? personalColorCategory : (getLastSubCategoryId(selection) ?? ''),
    sort: UNITY_SORT_GROUP.includes(rankType) ? SORT_POPULAR : sortOf(rankType, sorts),
  };
}

const fetchDefaultRankList = ({ rankType, cateId, sort }: AskedRanking, page: number, count: number) =>
  rowsOf(loadRankItemWith(rankType, cateId, page, count, sort));

interface Categories {
  codes: readonly CommonCodeRow[];
  shopping: ShoppingCategoryMap;
}

/**
 * In the Pick, `cateId` is the personal colour and means nothing to the shop, so category, sort
 * and size are fixed here. Otherwise the cast holds because `askFor` took the sort from
 * `sorts.shop`.
 */
const getShoppingConfig = ({ rankType, cateId, sort }: AskedRanking) =>
  rankType === HOME_RANK_TYPE
    ? ({ cateId: PICKED_SHOP_CATEGORY, sort: COMMERCE_POPULAR, size: PICK } as const)
    : { cateId, sort: sort as ShopSort, size: PAGE };

async function fetchShoppingRankList(asked: AskedRanking, page: number, { shopping }: Categories) {
  const { cateId, sort, size } = getShoppingConfig(asked);
  const category = shopping[cateId];
  // Without its numbers at the shop a category would find every product there is.
  if (!category) return { items: [] };
  const reply = await searchProducts({
    'order.by': sort,
    'order.direction': SHOPPING_SORT_DIRECTION[sort],
    categoryNos: category.id,
    pageNumber: page,
    pageSize: size,
    'filter.deliveryConditionType': '',
    onlySaleProduct: false,
  });
  // An empty list would pass for the end of the ranking; a rejection lets the list offer another
  // try.
  if (!reply) throw new Error('The shop ranking did not come');
  return reply;
}

type Page = Promise<PageReadResult<RankListItem>>;

/**
 * A short page doesn't end the list, an empty one does. A ranking of 40 cosmetics therefore takes
 * a third request.
 */
async function loadDefaultRankList(asked: AskedRanking, page: number): Page {
  const rows = await fetchDefaultRankList(asked, page, PAGE);
  return {
    response: convertDefaultRankList(rows).map((item) => ({ kind: 'cosmetic', item })),
    isEnd: rows.length === 0,
  };
}

async function loadRankShoppingList(asked: AskedRanking, page: number, categories: Categories): Page {
  const { items } = await fetchShoppingRankList(asked, page, categories);
  // What is left of the 50: 50 on page 1, 30 on page 2 and 10 on page 3. Page 4 would give -10 and
  // cut from the back, so the list has to end at `LAST_SHOP_PAGE`.
  const products = convertShoppingRankList(items).slice(0, MOST_PRODUCTS - (page - 1) * PAGE);
  const isEnd = page === LAST_SHOP_PAGE || products.length === 0;
  return { response: products.map((item) => ({ kind: 'product', item })), isEnd };
}

async function loadHomeRankList(asked: AskedRanking, categories: Categories): Page {
  const answers = [
    fetchShoppingRankList(asked, 1, categories),
    fetchDefaultRankList(asked, 1, PICK),
  ] as const;
  // When one has failed the other may still ask the person whether to try again.
  await Promise.allSettled(answers);
  // Both have settled by now, so this doesn't wait any more. It rejects when either failed: the
  // Pick isn't shown by halves.
  const [shop, rows] = await Promise.all(answers);
  const sections = getHomeRankList(shop, rows, categories.codes);
  return { response: sections.map((item) => ({ kind: 'section', item })), isEnd: true };
}

/** Reads a page of a ranking. It rejects when the page can't be had. */
export function loadRankPage(asked: AskedRanking, page: number, categories: Categories): Page {
  // The Pick is read whole as a single page, so the page number plays no part.
  if (asked.rankType === HOME_RANK_TYPE) return loadHomeRankList(asked, categories);
  if (asked.rankType === SHOPPING_TAB_RANK_TYPE) return loadRankShoppingList(asked, page, categories);
  return loadDefaultRankList(asked, page);
}
