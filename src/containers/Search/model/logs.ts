/*
 * Gives the search screens one place that fixes the names and fields of their analytics events.
 * Callers use searchLogHandler with app records; clicks on results pass through logResult and
 * filter changes through logFilter, which add the shared event name and field names, and
 * everything ends in logEvent.
 */
import { logEvent } from '@/api/logging/analytics';
import type { Product } from '@/entities/product/product';
import { withoutMarks } from './marks';
import type { FoundCosmetics, SearchedBrand, SearchedCreator, SearchedVideo } from './records';

/** What the filters of a tab report with. */
export interface SearchLogProps {
  keyword: string;
  tabName: string;
}

export type KeywordSource = 'typing' | 'recent_keyword' | 'popular_keyword' | 'push';

/**
 * The numbers are joined as text, not added: shop 2 and goods 15 give '215'.
 */
export const getGoodsIdForLog = (shopId: number, goodsNo: number) => `${shopId}${goodsNo}`;
/**
 * An option id left undefined counts as 0, so shop 2 and goods 15 give '215_0', and with option 3
 * '215_3'.
 */
export const getGoodsOptionIdForLog = (shopId: number, goodsNo: number, optionId = 0) =>
  `${shopId}${goodsNo}_${optionId}`;

const logResult = (type: string, params: object) => logEvent('search_click_result', { type, ...params });

type Ordered = SearchLogProps & { orderName?: string };
type Narrowed = SearchLogProps & { categoryNames?: string[] };

/**
 * The name is a single string for sorts and shortcuts but an array for categories, and goes into
 * the same filter_name field either way.
 */
const logFilter = ({ keyword, tabName }: SearchLogProps, type: string, name?: string | string[]) =>
  logEvent('search_click_filter', { tab: tabName, filter_type: type, filter_name: name, keyword });

export const searchLogHandler = {
  logKeywordFrom: ({ type, keyword }: { type: KeywordSource; keyword: string }) =>
    logEvent('search', { type, place: 'search', keyword }),
  logEnterPage: ({ from }: { from: string }) => logEvent('show_search', { from }),
  logOnLoadShoppingSection: ({ keyword }: { keyword: string }) =>
    logEvent('search_show_product_result', { keyword }),

  logClickBrand: ({ id, name }: SearchedBrand) =>
    logResult('brand', { brand_id: String(id), brand_name: name }),
  // The chasu of the record is passed as the option id; when undefined, the default of
  // getGoodsOptionIdForLog makes the suffix '_0'.
  logClickCosmetics: ({ id, name, goodsCate }: FoundCosmetics) =>
    logResult('cosmetics', {
      goods_id: getGoodsIdForLog(id.shopId, id.goodsNo),
      goods_option_id: getGoodsOptionIdForLog(id.shopId, id.goodsNo, id.chasu),
      goods_name: name,
      goods_category_sub: goodsCate,
    }),
  logClickProduct: ({ productId, name }: Product) =>
    logResult('product', { product_id: String(productId), product_name: name }),
  logClickCreator: ({ id, name }: SearchedCreator) => logResult('creator', { bc_id: id, bc_name: name }),
  // Titles from the search carry <em> marks around the matched words, so they are stripped before
  // logging: 'a <em>b</em>' is reported as 'a b'.
  logClickVideo: ({ id, title }: SearchedVideo) =>
    logResult('video', { mov_id: `${id.memId}${id.movId}`, mov_name: withoutMarks(title) }),

  // An absent order name is sent as '' here, and absent category names as [] in the next method.
  // The commerce versions of both pass undefined on instead.
  logClickSortFilter: (click: Ordered) => logFilter(click, 'sort_by', click.orderName ?? ''),
  logClickCategoryFilter: (click: Narrowed) => logFilter(click, 'category', click.categoryNames ?? []),
  logClickCommerceSortFilter: (click: Ordered) => logFilter(click, 'sort_by', click.orderName),
  logClickCommerceCategoryFilter: (click: Narrowed) => logFilter(click, 'category', click.categoryNames),
  logClickCommerceToggleFilter: (click: SearchLogProps & { shortcutName: string }) =>
    logFilter(click, 'shortcut', click.shortcutName),
};
