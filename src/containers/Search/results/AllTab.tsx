import { Blank } from '@/components/Layout';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import type { FoundCosmetics } from '../model/records';
import { NoSearchResult } from './NoSearchResult';
import { BoldItemSeparator, SectionTitle } from './pieces';
import { ResultList } from './ResultList';
import { getEmptyPageText } from './rules';
import { keyOfCosmetics, SearchedCosmeticsCard } from './SearchedCosmeticsCard';
import { ShoppingSection } from './ShoppingSection';
import { SearchedBrandSection } from './strips';
import { useObserveKeyword, type TabProps } from './tabHooks';
import { useSearchAllTab } from './useSearchAllTab';

/** Brands, a strip of the shop's products, and the cosmetics. */
export function AllTab({
  onChangeTab,
  ...tab
}: TabProps & { onChangeTab: (key: 'Shopping' | 'Cosmetics') => void }) {
  const { keyword, isFocusedTab } = tab;
  const all = useSearchAllTab(keyword, isFocusedTab);
  const list = useObserveKeyword<FoundCosmetics>(tab, all.searchAllTab);
  const { brands = [], products = [], cosmetics, matchedContent } = all.searchResult ?? {};

  const goToShoppingTab = () => onChangeTab('Shopping');
  async function handleOnEndReact() {
    if (!(await all.loadNextProduct())) goToShoppingTab();
  }

  return (
    <ResultList
      list={list}
      data={cosmetics}
      source={all.cosmetics}
      isLoading={all.isLoading}
      onRetry={all.retry}
      keyExtractor={keyOfCosmetics}
      renderItem={({ item }) => <SearchedCosmeticsCard cosmetic={item} keyword={keyword} />}
      ItemSeparatorComponent={BoldItemSeparator}
      empty={<NoSearchResult noticeText={getEmptyPageText('')} />}
      header={
        <>
          <SearchedBrandSection brands={brands} keyword={keyword} />
          {!!cosmetics?.length && (
            <>
              {products.length > 0 && (
                <ShoppingSection
                  matchedContent={matchedContent}
                  products={products}
                  showLoadingFooter={all.isLoadingNextProduct}
                  onPressShowMore={goToShoppingTab}
                  onShowLastProduct={handleOnEndReact}
                />
              )}
              <SectionTitle title={t('searchedProduct')} onPressShowMore={() => onChangeTab('Cosmetics')} />
              <Blank size={unit2x(20)} />
            </>
          )}
        </>
      }
    />
  );
}
