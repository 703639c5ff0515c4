/*
 * Holds the state behind the two main tabs of a brand's page, cosmetics and shop. Both keep a
 * chosen category and order in the same way, feed these to a product query, and return the choice,
 * the categories and the goods together. Categories and products are loaded apart, so one can fail
 * while the other shows, and each has its own way to retry.
 */
import { useState } from 'react';
import { shortcutNames } from '../filters/logs';
import { useBrandShoppingProducts } from '../model/commerceSearch';
import { foundIn } from '../results/rules';
import { useBrandProducts, useBrandTab } from './data';
import { brandClickLog, filterTabLog, hasShop, shoppingTabSortLog, type BrandDetailRow } from './logs';
import {
  brandShoppingSortTypes,
  brandSortTypes,
  getConvertedShoppingCategories,
  getInitSortId,
  INIT_COSMETIC_TAB,
  INIT_SHOPPING_CATEGORY_TAB,
  isComplete,
  type BrandSortType,
  type ShoppingCategoryTab,
} from './model';

/** The category and the order that are chosen on one of the two main tabs. */
function useChoice<Category extends ShoppingCategoryTab, Sort extends BrandSortType>(
  brand: BrandDetailRow,
  all: Category,
  sorts: Sort[],
) {
  // The callers build a new object at each render, but only the first one is used, so a choice
  // isn't lost.
  const [category, setCategory] = useState(all);
  // An index into sorts, which are also rebuilt at each render, so their order must stay the same.
  // It starts at the newest first.
  const [sortId, setSortId] = useState(getInitSortId(sorts));
  return {
    category,
    sorts,
    sortId,
    sort: sorts[sortId]!,
    chooseCategory: (chosen: Category) => {
      setCategory(chosen);
      brandClickLog(brand, { type: 'category', categoryName: chosen.categoryName });
    },
    // The index must be one of the sorts, since the name is read from it without a check.
    chooseSort: (index: number) => {
      setSortId(index);
      filterTabLog(sorts[index]!.name, hasShop(brand));
    },
  };
}

export function useCosmeticsTab(brand: BrandDetailRow) {
  const choice = useChoice(brand, INIT_COSMETIC_TAB(), brandSortTypes());
  const tabs = useBrandTab(brand.BRAND_NM, INIT_COSMETIC_TAB());
  // Empty while the counts load and after they fail, so not even the tab for everything shows
  // then.
  const categories = tabs.cosmeticCategoryTab ?? [];
  const list = useBrandProducts(brand.BRAND_NM, choice.sort.type, choice.category);
  return {
    ...choice,
    categories,
    retryCategories: tabs.hasFailed ? tabs.retry : undefined,
    list: {
      ...list,
      // A retry of the list takes failed categories along, but doesn't ask again for those that
      // have come.
      retry() {
        list.retry();
        if (tabs.hasFailed) tabs.retry();
      },
    },
    goods: foundIn(list).filter(isComplete),
  };
}

export function useShoppingTab(brand: BrandDetailRow) {
  const choice = useChoice(brand, INIT_SHOPPING_CATEGORY_TAB(), brandShoppingSortTypes());
  const [shortcuts, setShortcuts] = useState({
    isDiscountedOnly: false,
    isFreeDeliveryOnly: false,
  });
  const { commerceCategories, productContext: list } = useBrandShoppingProducts(brand.SHOP_BRAND_NO, {
    ...shortcuts,
    sort: choice.sort.type,
    isAscending: choice.sort.isAscending,
    categories: [choice.category],
  });
  // Flips one shortcut and leaves the other. Switching on and switching off are logged alike.
  function toggle(shortcut: keyof typeof shortcuts) {
    setShortcuts({ ...shortcuts, [shortcut]: !shortcuts[shortcut] });
    shoppingTabSortLog(shortcutNames[shortcut]);
  }
  // Here the first tab shows at once, before any categories are found, unlike on the cosmetics
  // tab.
  const categories = [
    INIT_SHOPPING_CATEGORY_TAB(),
    ...getConvertedShoppingCategories(commerceCategories.found),
  ];
  return {
    ...choice,
    categories,
    retryCategories: commerceCategories.hasFailed ? commerceCategories.retry : undefined,
    list,
    goods: foundIn(list),
    shortcuts: {
      currentSaleFilter: shortcuts.isDiscountedOnly,
      currentFreeFilter: shortcuts.isFreeDeliveryOnly,
      onClickSaleFilter: () => toggle('isDiscountedOnly'),
      onClickFreeFilter: () => toggle('isFreeDeliveryOnly'),
    },
  };
}
