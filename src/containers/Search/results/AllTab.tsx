/*
 * Puts the mixed results of one keyword on a single page: brands and shop products in the header,
 * cosmetics as the rows of the list. One hook loads them all, and its result reaches the strips,
 * the list and the choice of the empty page. Presses lead to other screens, or through onChangeTab
 * to the tab that shows more of the same kind.
 */
import { isOpenShop } from '@/store/constants/contentCodes';
import { t } from '@/store/texts';
import type { FoundCosmetics } from '../model/records';
import { useCustomNavigation } from '../model/useCustomNavigation';
import { NoSearchResult } from './NoSearchResult';
import { BoldItemSeparator, CosmeticSectionTitle, MissingSection } from './pieces';
import { ResultList } from './ResultList';
import { getEmptyPageText, showShoppingSection } from './rules';
import { keyOfCosmetics, SearchedCosmeticsCard } from './SearchedCosmeticsCard';
import { ShoppingSection } from './ShoppingSection';
import { SearchedBrandSection } from './strips';
import { useObserveKeyword, type TabProps } from './tabHooks';
import { useResultPresses } from './useResultPresses';
import { useSearchAllTab } from './useSearchAllTab';

/** As many products as the strip shows without scrolling. */
const IN_SIGHT = 2;

/** Brands, a strip of the shop's products, and the cosmetics. */
export function AllTab({
  onChangeTab,
  ...tab
}: TabProps & { onChangeTab: (key: 'Shopping' | 'Cosmetics') => void }) {
  const { keyword, isFocusedTab } = tab;
  const all = useSearchAllTab(keyword, isFocusedTab);
  const list = useObserveKeyword<FoundCosmetics>(tab, all.searchAllTab);
  // Before the first result there is nothing to take apart, so the strips start empty. A retry
  // function is present only where its part is missing.
  const { brands = [], retryBrands, products = [], retryProducts, matchedContent } = all.searchResult ?? {};
  // Uses `??` because cosmetics can be null, which a default in the pattern above would let
  // through. The list below still gets the raw value, since ResultList treats null and undefined
  // differently.
  const cosmetics = all.searchResult?.cosmetics ?? [];
  // Two products give false and three give true. It decides both the button for more and whether
  // reaching the last product does anything.
  const hasMoreProducts = products.length > IN_SIGHT;

  const open = useCustomNavigation();
  const { goToCosmetics, goToProduct, goToBrandDetail, goToSearchBrand } = useResultPresses(keyword);
  const goToShoppingTab = () => onChangeTab('Shopping');
  const goToCosmeticTab = () => onChangeTab('Cosmetics');
  // Scrolling to the end of the strip loads further products. Once that yields nothing, the user
  // is taken to the shopping tab instead.
  async function handleOnEndReact() {
    if (!(await all.loadNextProduct())) goToShoppingTab();
  }

  // The order counts. Products in an open shop come first, since the page can then point to them;
  // after that a missing part rules out saying that nothing was found, and its retry in the header
  // is left to speak.
  function emptyPage() {
    if (products.length > 0 && isOpenShop()) {
      return (
        <NoSearchResult
          noticeText={getEmptyPageText(t('searchedProduct'))}
          onPressShopping={goToShoppingTab}
        />
      );
    }
    // Nothing was found only if everybody could look.
    return retryBrands || retryProducts ? null : <NoSearchResult noticeText={getEmptyPageText('')} />;
  }

  return (
    <ResultList
      list={list}
      data={all.searchResult?.cosmetics}
      pages={all.pages}
      isLoading={all.isLoading}
      onRetry={all.retry}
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
      empty={emptyPage()}
      header={
        <>
          <SearchedBrandSection
            brands={brands}
            onRetry={retryBrands}
            onPressBrandItem={goToBrandDetail}
            onPressMoreBrand={goToSearchBrand}
          />
          {retryProducts && <MissingSection title={t('shopping')} onRetry={retryProducts} />}
          {showShoppingSection({ cosmetics, products }) && (
            <ShoppingSection
              title={t('shopping')}
              matchedContent={matchedContent}
              products={products}
              showLoadingFooter={all.isLoadingNextProduct}
              showShowMore={hasMoreProducts}
              onPressShowMore={goToShoppingTab}
              onPressProduct={goToProduct}
              onShowLastProduct={hasMoreProducts ? handleOnEndReact : undefined}
            />
          )}
          {cosmetics.length > 0 && <CosmeticSectionTitle onPressShowMore={goToCosmeticTab} />}
        </>
      }
    />
  );
}
