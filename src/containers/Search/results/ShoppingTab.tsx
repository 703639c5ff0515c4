import { ProductCardW156 } from '@/entities/product/cards';
import type { Product } from '@/entities/product/product';
import { t } from '@/store/texts';
import { CommerceSearchFilter } from '../filters/CommerceSearchFilter';
import { defaultCommerceFilters, useWithCommerceSearch, type CommerceFilters } from '../model/commerceSearch';
import { openProduct } from '../model/opening';
import { useOnlyQuorvelSearch } from '../model/shareSearch';
import { GridCell } from '../parts/GridCell';
import { NoSearchResult } from './NoSearchResult';
import { SectionTitle } from './pieces';
import { ResultList } from './ResultList';
import { foundIn, getEmptyPageText, shouldShowFilter } from './rules';
import { EventOrCategory } from './ShoppingSection';
import { SearchedBrandSection } from './strips';
import { retryAll, useSettled, useTabFilters, type TabProps } from './tabHooks';

function useSearchShoppingTab(tab: TabProps) {
  const {
    productContext: products,
    matchedContent,
    commerceCategories,
    searchCommerce,
  } = useWithCommerceSearch();
  const { quorvelBrandContext: brands, search } = useOnlyQuorvelSearch();
  const filtering = useTabFilters<Product, CommerceFilters>(
    tab,
    defaultCommerceFilters,
    ({ sort, isAscending }) => ({ ...defaultCommerceFilters, sort, isAscending, categories: [] }),
    (filters) => {
      searchCommerce(['Categories', 'Content', 'Product'], tab.keyword, filters);
      search(['Brand'], tab.keyword);
    },
  );
  const isLoading = brands.isLoading || products.isLoading || matchedContent.isLoading;
  const searchResult = useSettled(
    {
      brands: foundIn(brands),
      products: foundIn(products),
      matchedContent: matchedContent.data,
      categories: commerceCategories,
    },
    isLoading,
  );
  return {
    ...filtering,
    searchResult,
    frame: { source: products, isLoading, onRetry: retryAll(products, brands) },
  };
}

export function ShoppingTab(tab: TabProps) {
  const { keyword } = tab;
  const { list, filters, isFilterChanged, changeFilters, searchResult, frame } = useSearchShoppingTab(tab);
  const { brands = [], products = [], matchedContent, categories } = searchResult ?? {};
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
          <ProductCardW156 product={item} onPressItem={openProduct} />
        </GridCell>
      )}
      empty={<NoSearchResult noticeText={getEmptyPageText(tabName, isFilterChanged)} />}
      header={
        <>
          <SearchedBrandSection brands={brands} keyword={keyword} />
          {products.length > 0 && <SectionTitle title={tabName} />}
          {shouldShowFilter(isFilterChanged, products) && (
            <>
              <CommerceSearchFilter
                categories={categories}
                filters={filters}
                onChangeFilters={changeFilters}
                logProps={{ keyword, tabName }}
              />
              {matchedContent && <EventOrCategory content={matchedContent} />}
            </>
          )}
        </>
      }
    />
  );
}
