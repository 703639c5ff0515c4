/*
 * Gathers the tab that mixes cosmetics, brands and products from two searches. searchAllTab starts
 * both, and the result settles once none of its four parts is loading. Beside that it pages
 * through the strip of products and notices when the end is reached again without new rows.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Product } from '@/entities/product/product';
import { isOpenShop } from '@/store/constants/contentCodes';
import type { PagedResult } from '@/store/hooks/usePaginationQuery';
import { useWithCommerceSearch } from '../model/commerceSearch';
import { searchLogHandler } from '../model/logs';
import { useOnlyQuorvelSearch } from '../model/shareSearch';
import { foundIn } from './rules';
import { retryAll, retryBeside, useSettled } from './tabHooks';

/** Tells when a strip of products has been scrolled to an end that it had reached before. */
function useCanLoadMoreProduct(products: PagedResult<Product>, isFocused: boolean) {
  const [showTabChangeLoading, setShowTabChangeLoading] = useState(false);
  // Cleared during render, so the old flag is not painted once more; the condition keeps this from
  // looping.
  if (showTabChangeLoading && !isFocused) setShowTabChangeLoading(false);
  const lastCount = useRef<number>(undefined);

  // Resolves to false when the count equals that of the call before. With 20 rows at the first
  // call, 40 at the second and 40 at the third, it gives true, true, false. A call during a
  // running load gives true and leaves the count alone, so it cannot pass for the end.
  async function loadNextProduct() {
    if (products.isLoading || products.isNextDataFetching) return true;
    const count = products.data?.length ?? 0;
    const hasGrown = count !== lastCount.current;
    lastCount.current = count;
    await products.loadNextQuery();
    setShowTabChangeLoading(!hasGrown);
    return hasGrown;
  }

  // Without this, a new search with as many rows as the last one would look like a strip that has
  // stopped growing.
  const startAnew = () => {
    lastCount.current = undefined;
  };
  return { loadNextProduct, showTabChangeLoading, startAnew };
}

export function useSearchAllTab(keyword: string, isFocusedTab: boolean) {
  const { productContext: products, matchedContent, searchCommerce } = useWithCommerceSearch();
  const { quorvelBrandContext: brands, quorvelProductContext: cosmetics, search } = useOnlyQuorvelSearch();
  const { loadNextProduct, showTabChangeLoading, startAnew } = useCanLoadMoreProduct(products, isFocusedTab);

  // An effect event reads the current products and keyword without making them dependencies, so a
  // further page or a new keyword does not log by itself.
  const logProducts = useEffectEvent(() => {
    if (foundIn(products).length > 0) searchLogHandler.logOnLoadShoppingSection({ keyword });
  });
  useEffect(() => {
    if (!products.isLoading) logProducts();
  }, [products.isLoading]);

  // isNextDataFetching is left out, so fetching a further page of products does not by itself hold
  // the result back.
  const isSearching = [cosmetics, brands, products, matchedContent].some(({ isLoading }) => isLoading);
  const searchResult = useSettled(
    {
      brands: foundIn(brands),
      retryBrands: retryBeside(cosmetics, brands),
      products: foundIn(products),
      retryProducts: isOpenShop() ? retryBeside(cosmetics, products) : undefined,
      cosmetics: cosmetics.data,
      matchedContent: matchedContent.data,
    },
    isSearching,
  );

  function searchAllTab() {
    startAnew();
    searchCommerce(['Content', 'Product'], keyword);
    search(['Brand', 'Cosmetics'], keyword, { categories: [], sort: 'Popular', prioritySort: 'Accuracy' });
  }

  return {
    searchAllTab,
    searchResult,
    pages: cosmetics,
    isLoading: isSearching || showTabChangeLoading,
    retry: retryAll(cosmetics, brands, products),
    loadNextProduct,
    isLoadingNextProduct: products.isNextDataFetching,
  };
}
