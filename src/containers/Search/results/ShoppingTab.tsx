/*
 * Runs the shopping tab of a search: a two-column grid of products with brands, a filter and a
 * matched category or event above it. The hook searches commerce and brands side by side and holds
 * their outcome back until brands, products and matched content have all stopped loading, so that
 * header and grid change together. The component draws from that settled copy, while the frame
 * gives ResultList the live pages, the loading flag and the retry.
 */
import { Waiting } from '@/components/Page';
import { ProductCardW156 } from '@/entities/product/cards';
import type { Product } from '@/entities/product/product';
import { t } from '@/store/texts';
import { CommerceSearchFilter } from '../filters/CommerceSearchFilter';
import { defaultCommerceFilters, useWithCommerceSearch, type CommerceFilters } from '../model/commerceSearch';
import { useOnlyQuorvelSearch } from '../model/shareSearch';
import { useCustomNavigation } from '../model/useCustomNavigation';
import { GridCell } from '../parts/GridCell';
import { NoSearchResult } from './NoSearchResult';
import { ShoppingSectionTitle } from './pieces';
import { ResultList } from './ResultList';
import { foundIn, getEmptyPageText, shouldShowFilter, shouldShowSectionTitle } from './rules';
import { EventOrCategory } from './ShoppingSection';
import { SearchedBrandSection } from './strips';
import { retryAll, retryBeside, useSettled, useTabFilters, type TabProps } from './tabHooks';
import { useResultPresses } from './useResultPresses';

function useSearchShoppingTab(tab: TabProps) {
  const {
    productContext: products,
    matchedContent,
    commerceCategories,
    searchCommerce,
  } = useWithCommerceSearch();
  const { quorvelBrandContext: brands, search } = useOnlyQuorvelSearch();
  // Runs for a new keyword and for a changed filter alike. The brands are asked for again both
  // times, but the filters go to the commerce search only.
  function searchShoppingTab(filters: CommerceFilters) {
    searchCommerce(['Categories', 'Content', 'Product'], tab.keyword, filters);
    search(['Brand'], tab.keyword);
  }
  // A new keyword keeps the sort and its direction, and drops the chosen categories. It also sets
  // isFilterChanged back to false, even where the kept sort differs from the default.
  const filtering = useTabFilters<Product, CommerceFilters>(
    tab,
    defaultCommerceFilters,
    ({ sort, isAscending }) => ({ ...defaultCommerceFilters, sort, isAscending, categories: [] }),
    searchShoppingTab,
  );
  // The categories have no say here: if they arrive after the rest, they enter the settled result
  // in a later update of their own.
  const isLoading = brands.isLoading || products.isLoading || matchedContent.isLoading;
  // useSettled compares these values one by one and sets state during render when they differ.
  // Each must therefore keep its identity while nothing has changed; an array or function made
  // afresh here would render without end. This is why foundIn returns one shared empty array.
  const searchResult = useSettled(
    {
      brands: foundIn(brands),
      retryBrands: retryBeside(products, brands),
      products: products.data,
      matchedContent: matchedContent.data,
      categories: commerceCategories.found,
    },
    isLoading,
  );
  return {
    ...filtering,
    searchResult,
    commerceCategories,
    frame: { pages: products, isLoading, onRetry: retryAll(products, brands) },
  };
}

export function ShoppingTab(tab: TabProps) {
  const { keyword } = tab;
  const { list, filters, isFilterChanged, changeFilters, searchResult, commerceCategories, frame } =
    useSearchShoppingTab(tab);
  const { brands = [], matchedContent, categories } = searchResult ?? {};
  // The empty fallback is for the header's rules, which read the length. The grid gets the value
  // without it, so that undefined, for no data yet, stays distinct from an empty result.
  const products = searchResult?.products ?? [];
  const open = useCustomNavigation();
  const { goToProduct, goToBrandDetail, goToSearchBrand } = useResultPresses(keyword);
  const tabName = t('shopping');

  return (
    <ResultList
      {...frame}
      list={list}
      data={searchResult?.products}
      numColumns={2}
      keyExtractor={({ productId }) => String(productId)}
      renderItem={({ item, index }) => (
        <GridCell index={index} gap={16}>
          <ProductCardW156 product={item} onPressItem={goToProduct} />
        </GridCell>
      )}
      empty={<NoSearchResult noticeText={getEmptyPageText(tabName, isFilterChanged)} />}
      header={
        <>
          <SearchedBrandSection
            brands={brands}
            onRetry={searchResult?.retryBrands}
            onPressBrandItem={goToBrandDetail}
            onPressMoreBrand={goToSearchBrand}
          />
          {shouldShowSectionTitle(products) && <ShoppingSectionTitle title={tabName} />}
          {shouldShowFilter(isFilterChanged, products) && (
            <>
              <CommerceSearchFilter
                categories={categories}
                missing={<Waiting error={commerceCategories.hasFailed} onRetry={commerceCategories.retry} />}
                filters={filters}
                onChangeFilters={changeFilters}
                logProps={{ keyword, tabName }}
              />
              {matchedContent && (
                <EventOrCategory
                  content={matchedContent}
                  onPressCategory={open.CommerceCategory}
                  onPressCommerceEvent={open.ShopEvent}
                />
              )}
            </>
          )}
        </>
      }
    />
  );
}
