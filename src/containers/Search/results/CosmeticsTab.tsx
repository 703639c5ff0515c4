/*
 * Searches cosmetics together with brands and shows them with a filter above the rows. The hook
 * turns the two loads into one settled result plus the props that ResultList needs, and the
 * component draws from these. A change of filters runs the same search again with the tab's
 * keyword.
 */
import { t } from '@/store/texts';
import { QuorvelFilterAlignRight } from '../filters/QuorvelSearchFilter';
import type { FoundCosmetics } from '../model/records';
import { defaultQuorvelFilters, useOnlyQuorvelSearch, type QuorvelFilters } from '../model/shareSearch';
import { useCustomNavigation } from '../model/useCustomNavigation';
import { NoSearchResult } from './NoSearchResult';
import { BoldItemSeparator } from './pieces';
import { ResultList } from './ResultList';
import { foundIn, getEmptyPageText, shouldShowFilter } from './rules';
import { keyOfCosmetics, SearchedCosmeticsCard } from './SearchedCosmeticsCard';
import { SearchedBrandSection } from './strips';
import { retryAll, retryBeside, useSettled, useTabFilters, type TabProps } from './tabHooks';
import { useResultPresses } from './useResultPresses';

function useSearchCosmeticsTab(tab: TabProps) {
  const { quorvelBrandContext: brands, quorvelProductContext: cosmetics, search } = useOnlyQuorvelSearch();
  const searchCosmeticsTab = (filters: QuorvelFilters) =>
    search(['Cosmetics', 'Brand'], tab.keyword, filters);
  // The tab starts with the default filters sorted by 'Popular'. The third argument keeps the sort
  // of the filters it gets and puts all others back to their defaults.
  const filtering = useTabFilters<FoundCosmetics, QuorvelFilters>(
    tab,
    { ...defaultQuorvelFilters, sort: 'Popular' },
    ({ sort }) => ({ ...defaultQuorvelFilters, sort }),
    searchCosmeticsTab,
  );
  // One flag for both loads, so brands and cosmetics settle together and the header does not
  // change ahead of the rows.
  const isLoading = brands.isLoading || cosmetics.isLoading;
  // Cosmetics go in as they are, even when null, because ResultList decides by that value. Brands
  // have their own retry, which the strip in the header offers.
  const searchResult = useSettled(
    {
      brands: foundIn(brands),
      retryBrands: retryBeside(cosmetics, brands),
      cosmetics: cosmetics.data,
    },
    isLoading,
  );
  // The keys of `frame` are props of ResultList, which gets them by spreading. `pages` belongs to
  // the cosmetics alone, while `onRetry` covers both loads.
  return {
    ...filtering,
    searchResult,
    frame: { pages: cosmetics, isLoading, onRetry: retryAll(cosmetics, brands) },
  };
}

export function CosmeticsTab(tab: TabProps) {
  const { keyword } = tab;
  const { list, filters, isFilterChanged, changeFilters, searchResult, frame } = useSearchCosmeticsTab(tab);
  const { brands = [] } = searchResult ?? {};
  // Only for the check of the filter; the list gets the value that may be null or undefined.
  const cosmetics = searchResult?.cosmetics ?? [];
  const open = useCustomNavigation();
  const { goToCosmetics, goToBrandDetail, goToSearchBrand, goToProductRequest } = useResultPresses(keyword);
  const tabName = t('searchedProduct');

  // An empty list under changed filters may be the filters' doing, so the button that asks for a
  // missing cosmetic appears only while they are unchanged. The notice is told the same flag.
  return (
    <ResultList
      {...frame}
      list={list}
      data={searchResult?.cosmetics}
      keyExtractor={keyOfCosmetics}
      renderItem={({ item }) => (
        <SearchedCosmeticsCard
          cosmetic={item}
          onPressItem={goToCosmetics}
          onPressMatching={open.CosmeticMatching}
          onPressReview={open.ReviewDetail}
        />
      )}
      ItemSeparatorComponent={BoldItemSeparator}
      empty={
        <NoSearchResult
          noticeText={getEmptyPageText(tabName, isFilterChanged)}
          showProductRequest={!isFilterChanged}
          onPressProductRequest={goToProductRequest}
        />
      }
      header={
        <>
          <SearchedBrandSection
            brands={brands}
            onRetry={searchResult?.retryBrands}
            onPressBrandItem={goToBrandDetail}
            onPressMoreBrand={goToSearchBrand}
          />
          {shouldShowFilter(isFilterChanged, cosmetics) && (
            <QuorvelFilterAlignRight
              filters={filters}
              onChangeFilters={changeFilters}
              logProps={{ keyword, tabName }}
            />
          )}
        </>
      }
    />
  );
}
