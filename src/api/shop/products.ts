/*
 * Reads the shop's catalogue: products with their options, sections, search results, categories,
 * brands, wishes, recent views and events. A function passes an endpoint and its parameters to one
 * of the client's request helpers, and the choice of helper settles how a failure shows. Where a
 * list may be missing from the answer, several functions send it through `filled`, so that their
 * callers get an empty list instead of null. Nothing is kept here between calls, so they need no
 * particular order.
 */
import { requestChange, requestGet, requestGetSilently, requestGetWithoutAlert, requestPost } from './client';
import { shopEndpoints } from './endpoints';
import { filled, fillPage } from './filled';
import type { PageQuery } from './records/common';
import type {
  ProductSearchQuery,
  ProductSection,
  ProductSectionQuery,
  ProductSummaryQuery,
  RaggedCategory,
  RecentProductsQuery,
  ShopCategory,
} from './records/products';

export const getProduct = (productNo: number) => requestGet(shopEndpoints.product, { productNo });
export const getProductOptions = (productNo: number) =>
  requestGet(shopEndpoints.productOptions, { productNo });
/** The same for a page that tells of a refusal itself. */
export const findProduct = (productNo: number) =>
  requestGetWithoutAlert(shopEndpoints.product, { productNo });
export const findProductOptions = (productNo: number) =>
  requestGetWithoutAlert(shopEndpoints.productOptions, { productNo });
/**
 * The numbers travel as one text: [12, 15] becomes "12,15". Only `products` is carried over from
 * the answer.
 */
export const getMultipleProducts = (productNos: number[]) =>
  filled(requestGetSilently(shopEndpoints.products, { productNos: productNos.join() }), ({ products }) => ({
    products: products ?? [],
  }));

export const getProductSection = (sectionNo: number, query: ProductSectionQuery = {}) =>
  filled(
    requestGetWithoutAlert(shopEndpoints.section, { sectionNo, ...query }),
    (section): ProductSection => ({ ...section, products: section.products ?? [] }),
  );
/** For the developer panel. */
export const sectionList = () => requestGet(shopEndpoints.sections, {});
export const listMainZozidud = (sectionNo: number) => getProductSection(sectionNo);

/** Whoever reads these two offers to try again. */
export const searchProduct = (query: ProductSearchQuery) =>
  filled(requestGetSilently(shopEndpoints.searchProducts, query), fillPage);
/**
 * `??` replaces only a missing or null count. The categories are filled at the top level only:
 * `childCategories` further down may still be null.
 */
export const searchProductSummary = (query: ProductSummaryQuery) =>
  filled(requestGetSilently(shopEndpoints.searchSummary, query), ({ totalCount, multiLevelCategories }) => ({
    totalCount: totalCount ?? 0,
    multiLevelCategories: multiLevelCategories ?? [],
  }));

/** Nobody could choose one without a name. */
const namedOf = (categories: readonly RaggedCategory[] | null | undefined): ShopCategory[] =>
  (categories ?? []).flatMap(({ label, children, ...category }) =>
    label ? { ...category, label, children: namedOf(children) } : [],
  );
/**
 * A category without a name is dropped along with its whole branch, even if its children have
 * names. The children of a named one are sifted the same way, and missing children become an empty
 * list.
 */
export const loadAllCategories = () =>
  filled(requestGetWithoutAlert(shopEndpoints.categories, {}), ({ multiLevelCategories }) => ({
    multiLevelCategories: namedOf(multiLevelCategories),
  }));
export const brandDetail = (brandNo: number) => requestGet(shopEndpoints.brand, { brandNo });

export const getWishProducts = (query: PageQuery) =>
  filled(requestGetWithoutAlert(shopEndpoints.wishes, query), fillPage);
/** Every product changes sides: wished ones leave the list, the others enter it. */
export const wishProduct = (productNos: number[]) => requestPost(shopEndpoints.toggleWishes, { productNos });

export const getRecentProducts = (query: RecentProductsQuery) =>
  requestGetWithoutAlert(shopEndpoints.recentProducts, query);
/**
 * Asks for no retry and no alert, so a failure to note a viewed product doesn't disturb whoever is
 * looking at it.
 */
export const postRecentProduct = (productNo: number) =>
  requestChange(shopEndpoints.addRecentProduct, { productNo }, { canRetry: false, alertStyle: 'none' });

/**
 * `query` is spread last and may be any object, so an `eventNo` inside it would replace the first
 * argument.
 */
export const getShopEvent = (eventNo: number, query: object = {}) =>
  requestGetWithoutAlert(shopEndpoints.event, { eventNo, ...query });
export const getEventList = () => requestGetWithoutAlert(shopEndpoints.events, {});
export const searchCommerceEvent = (query: { keyword: string; tag: string }) =>
  requestGetWithoutAlert(shopEndpoints.searchEvents, query);
