import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { QuorvelSearchFilter } from '../filters/QuorvelSearchFilter';
import type { FoundCosmetics } from '../model/records';
import { defaultQuorvelFilters, useOnlyQuorvelSearch, type QuorvelFilters } from '../model/shareSearch';
import { NoSearchResult } from './NoSearchResult';
import { BoldItemSeparator } from './pieces';
import { ResultList } from './ResultList';
import { foundIn, getEmptyPageText, shouldShowFilter } from './rules';
import { keyOfCosmetics, SearchedCosmeticsCard } from './SearchedCosmeticsCard';
import { SearchedBrandSection } from './strips';
import { retryAll, useSettled, useTabFilters, type TabProps } from './tabHooks';

function useSearchCosmeticsTab(tab: TabProps) {
  const { quorvelBrandContext: brands, quorvelProductContext: cosmetics, search } = useOnlyQuorvelSearch();
  const filtering = useTabFilters<FoundCosmetics, QuorvelFilters>(
    tab,
    { ...defaultQuorvelFilters, sort: 'Popular' },
    ({ sort }) => ({ ...defaultQuorvelFilters, sort }),
    (filters) => search(['Cosmetics', 'Brand'], tab.keyword, filters),
  );
  const isLoading = brands.isLoading || cosmetics.isLoading;
  const searchResult = useSettled({ brands: foundIn(brands), cosmetics: foundIn(cosmetics) }, isLoading);
  return {
    ...filtering,
    searchResult,
    frame: { source: cosmetics, isLoading, onRetry: retryAll(cosmetics, brands) },
  };
}

export function CosmeticsTab(tab: TabProps) {
  const { keyword } = tab;
  const { list, filters, isFilterChanged, changeFilters, searchResult, frame } = useSearchCosmeticsTab(tab);
  const { brands = [], cosmetics = [] } = searchResult ?? {};
  const tabName = t('searchedProduct');

  return (
    <ResultList
      {...frame}
      list={list}
      data={searchResult?.cosmetics}
      keyExtractor={keyOfCosmetics}
      renderItem={({ item }) => <SearchedCosmeticsCard cosmetic={item} keyword={keyword} />}
      ItemSeparatorComponent={BoldItemSeparator}
      empty={
        <NoSearchResult
          noticeText={getEmptyPageText(tabName, isFilterChanged)}
          onPressProductRequest={
            isFilterChanged ? undefined : () => navigation.push('ProductRequest', { keyword })
          }
        />
      }
      header={
        <>
          <SearchedBrandSection brands={brands} keyword={keyword} />
          {shouldShowFilter(isFilterChanged, cosmetics) && (
            <QuorvelSearchFilter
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
