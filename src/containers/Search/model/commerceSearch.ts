/*
 * Runs the shop's half of a search: matching promotions or categories, the category list with
 * counts, and the paged products. useWithCommerceSearch holds one set of conditions and hands it
 * to three hooks, each enabled only if its kind is listed in conditions.type.
 * useBrandShoppingProducts uses two of the same hooks for a single brand, with conditions taken
 * from its arguments instead of from state.
 */
import * as shop from '@/api/shop';
import { DEFAULT_COMMERCE_SEARCH_SORT_STANDARD } from '@/api/shop/constants';
import {
  getSummaryCategory,
  loadAllCategoriesSeparatedBySlash,
  type CommerceCategoryNode,
} from '@/entities/product/categories';
import { toShopImage } from '@/entities/product/formats';
import { toProductFromSearchedProduct } from '@/entities/product/product';
import {
  externalSortKeyToInternalSortKey,
  getDefaultIsAscending,
  getProductSearchRequest,
  getSearchSummaryRequest,
  LIMIT,
  searchProducts,
  type ProductSearchCondition,
  type ProductSortKey,
} from '@/entities/product/search';
import { useLoad } from '@/store/hooks/useLoad';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';
import { useConditions } from './useConditions';

type CommerceSearchKind = 'Content' | 'Categories' | 'Product';

export interface CommerceFilters extends ProductSearchCondition {
  sort: ProductSortKey;
  categories: readonly CommerceCategoryNode[];
  /** Which parts of the search run. */
  type: readonly CommerceSearchKind[];
}

/**
 * Sort key and direction derive from the same constant and must stay in step. The empty type list
 * is what keeps all three parts idle at first.
 */
export const defaultCommerceFilters: CommerceFilters = {
  keyword: '',
  sort: externalSortKeyToInternalSortKey(DEFAULT_COMMERCE_SEARCH_SORT_STANDARD),
  categories: [],
  isDiscountedOnly: false,
  isFreeDeliveryOnly: false,
  isAscending: getDefaultIsAscending(DEFAULT_COMMERCE_SEARCH_SORT_STANDARD),
  brands: [],
  type: [],
};

/**
 * A tag of 'a,b' becomes '#a ' and '#b ', each with a trailing space. Anything that is not a
 * string gives no tags.
 */
const toCommerceEvent = ({
  eventNo,
  label,
  startYmdt,
  endYmdt,
  eventYn,
  mobileimageUrl,
  tag,
}: shop.ShopEventSummary) => ({
  eventId: eventNo,
  label,
  startYmdt,
  endYmdt,
  eventYn,
  mainImage: toShopImage(mobileimageUrl),
  tags: typeof tag === 'string' ? tag.split(',').map((word) => `#${word} `) : [],
});

export type CommerceEvent = ReturnType<typeof toCommerceEvent>;
/**
 * openContent tells the two apart by the presence of categoryId, so an event must not gain a field
 * of that name.
 */
export type MatchedCommerceContent = CommerceEvent | CommerceCategoryNode;

/**
 * A result that is not ok, or has no value, counts as no events, so the category match can still
 * be used.
 */
async function searchCommerceEvent(keyword: string) {
  const result = await shop.searchCommerceEvent({ keyword, tag: 'TAG' });
  return ((result.isOk() && result.value()) || []).map(toCommerceEvent);
}

/** The promotion that is tagged with the keyword, or else the category of that name. */
function useMatchedCommerceContents({ keyword }: ProductSearchCondition, enabled: boolean) {
  // The second argument is false while the part is not wanted and a key otherwise. The category
  // list does not depend on the keyword, hence the constant 'all'. Events are keyed by the
  // keyword, and an empty one asks for none.
  const categories = useLoad(loadAllCategoriesSeparatedBySlash, enabled && 'all');
  const events = useLoad(() => searchCommerceEvent(keyword), enabled && keyword !== '' && keyword);
  // An event wins over a category, and a category must bear exactly the keyword as its name. While
  // the events are still loading a category may already stand here and be replaced later, which is
  // why isLoading covers both loads.
  const data: MatchedCommerceContent | undefined =
    events.data?.[0] ?? categories.data?.find(({ categoryName }) => categoryName === keyword);
  return { data, isLoading: events.isLoading || categories.isLoading };
}

/** The categories in which the other conditions find something, the smallest first. */
function useCommerceCategory(conditions: ProductSearchCondition, enabled: boolean) {
  // The chosen categories are left out of the query, so choosing one neither reloads the list nor
  // removes the others from it. A missing count sorts as 0: counts of 5, none and 2 come out as
  // none, 2, 5.
  const query = getSearchSummaryRequest({ ...conditions, categories: [] });
  const load = async () =>
    (await getSummaryCategory(query)).sort((a, b) => (a.productCount ?? 0) - (b.productCount ?? 0));
  const { latest, hasFailed, retry } = useLoad(load, enabled && JSON.stringify(query));
  // Those of an earlier question would be counted wrongly.
  return { found: hasFailed ? undefined : latest, hasFailed, retry };
}

/**
 * The request for page 1, written as JSON, serves as the refresh dependency, so conditions objects
 * rebuilt on each render with the same content do not start the list anew.
 */
const useCommerceProducts = (conditions: ProductSearchCondition, enabled: boolean) =>
  usePaginationQueryTemp(
    async (page) => {
      // An absent result is turned into an exception, so that it counts as a failure and not as an
      // empty last page.
      const found = await searchProducts(getProductSearchRequest(conditions, page, LIMIT));
      if (!found) throw new Error('The shop could not search');
      const response = found.items.map(toProductFromSearchedProduct);
      // A page shorter than LIMIT is the last. When the total is an exact multiple of LIMIT, one
      // more request returns nothing and ends the list.
      return { response, isEnd: response.length < LIMIT };
    },
    {
      refresh: enabled,
      refreshDependencies: [JSON.stringify(getProductSearchRequest(conditions, 1, LIMIT))],
    },
  );

/** The shop's side of a search. Nothing loads before the first `searchCommerce`. */
export function useWithCommerceSearch() {
  const [seachConditions, searchCommerce] = useConditions(defaultCommerceFilters);
  const runs = (kind: CommerceSearchKind) => seachConditions.type.includes(kind);
  return {
    commerceCategories: useCommerceCategory(seachConditions, runs('Categories')),
    matchedContent: useMatchedCommerceContents(seachConditions, runs('Content')),
    productContext: useCommerceProducts(seachConditions, runs('Product')),
    searchCommerce,
  };
}

/** What the shop sells of one brand, 0 being none. The filters leave its categories as they are. */
export function useBrandShoppingProducts(shoppingBrandNo: number, filters: Partial<ProductSearchCondition>) {
  // The type list stays empty here and is not consulted: isActive alone switches both hooks.
  const wholeBrand = { ...defaultCommerceFilters, brands: [{ id: shoppingBrandNo }] };
  const isActive = shoppingBrandNo !== 0;
  return {
    commerceCategories: useCommerceCategory(wholeBrand, isActive),
    productContext: useCommerceProducts({ ...wholeBrand, ...filters }, isActive),
  };
}
