/*
 * Keeps all that is being browsed, from the main category to the sort order, in one state and
 * reads the matching products. Once the categories arrive, they are made into trees, the category
 * asked for is looked up and the first state is set; until then the hook returns undefined. The
 * functions it returns replace the state with a changed copy, which makes useProducts read again.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import type { ShopCategory } from '@/api/shop';
import { toProductFromSearchedProduct } from '@/entities/product/product';
import { LIMIT, searchProducts, type PlatformSortKey } from '@/entities/product/search';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import type { CategoryParams } from '../routes';
import { directions, getOrders, toSort } from './sorts';
import {
  exploreTreeAll,
  flattenCategories,
  getFamilyIndices,
  getMainCategory,
  getSubCategoryNames,
  toCategoryTree,
  type CategoryTreeNode,
  type Path,
} from './tree';

/**
 * The main category, the rows, the path and the id describe one place and must agree, so they are
 * set together by placeOf and not one by one.
 */
export interface CategoryBrowseState {
  mainCategories: CategoryTreeNode[];
  mainCategory: CategoryTreeNode;
  flatSub: CategoryTreeNode[][];
  selectedSubCateIndices: Path;
  /**
   * The category whose products are read. When "all" is chosen, it is the id of the category
   * above.
   */
  categoryId: string;
  discount: boolean;
  freeDelivery: boolean;
  sort: PlatformSortKey;
}

/**
 * Numbers the names from the main category down: the path to E under A and C gives category1 A,
 * category2 C and category3 E. A chosen "all" is listed under its own label.
 */
const categoriesOf = ({ mainCategory, flatSub, selectedSubCateIndices }: CategoryBrowseState) =>
  Object.fromEntries(
    [mainCategory.categoryName, ...getSubCategoryNames(flatSub, selectedSubCateIndices)].map(
      (name, depth) => [`category${depth + 1}`, name],
    ),
  );

const logSelectedCategoreis = (state: CategoryBrowseState) =>
  logEvent('Shop_show_category', categoriesOf(state));

const logConditions = (state: CategoryBrowseState, type: 'shortcut' | 'sort_by', name: string) =>
  logEvent('Shop_click_category_filter', { ...categoriesOf(state), filter_type: type, filter_name: name });

/**
 * Names for the log; the buttons take their texts from t. The keys equal those of the two filters
 * in the state, so toggle can use one key for both.
 */
const filterNames = { discount: '할인상품', freeDelivery: '무료배송' };

/**
 * The path and the last argument must point to the same category, because the rows come from the
 * one and the id from the other.
 */
const placeOf = (mainCategory: CategoryTreeNode, path: Path, { categoryId }: CategoryTreeNode) => ({
  mainCategory,
  flatSub: flattenCategories(mainCategory, path),
  selectedSubCateIndices: path,
  categoryId: String(categoryId),
});

/** Each change makes a new state, and each new state reads the products anew. */
export function useCategoryBrowse(
  { categoryId, discount, freeShipping, sort }: CategoryParams,
  entries: ShopCategory[] | undefined,
) {
  const navigation = useNavigation();
  const [state, setState] = useState<CategoryBrowseState>();

  // Logs next and not state, which still holds the former value until the next render.
  function show(next: CategoryBrowseState) {
    setState(next);
    logSelectedCategoreis(next);
  }

  // An effect event reads the latest params without being a dependency, so a change of params
  // alone does not open the screen anew and throw away what was chosen.
  const open = useEffectEvent((all: ShopCategory[]) => {
    const mainCategories = all.map((entry, index) => toCategoryTree(entry, index));
    // The search compares strictly, so an unknown id, or one given as text, falls back to the
    // first main category. Only an empty list leaves no node, and then the screen goes back.
    const node = exploreTreeAll(mainCategories, categoryId) ?? mainCategories[0];
    if (node) {
      const filters = {
        discount: Boolean(discount),
        freeDelivery: Boolean(freeShipping),
        sort: toSort(sort),
      };
      show({ mainCategories, ...placeOf(getMainCategory(node), getFamilyIndices(node), node), ...filters });
    } else navigation.goBack();
  });
  useEffect(() => {
    if (entries) open(entries);
  }, [entries]);

  return (
    state && {
      state,
      // The empty path means "all" of the new main category. Filters and sort order are carried
      // over, and a key that matches no category changes nothing.
      chooseMain: (key: string) => {
        const main = state.mainCategories.find((node) => String(node.categoryId) === key);
        if (main) show({ ...state, ...placeOf(main, [], main) });
      },
      // Cuts the path at the pressed row, so deeper choices fall away. From [2, 2], pressing index
      // 1 in row 0 gives [1]; pressing "all" in row 1 gives [2, 0], which keeps that row open and
      // reads the category above it.
      chooseSub: (depth: number, index: number) => {
        const chosen = state.flatSub[depth]?.[index];
        if (chosen)
          show({
            ...state,
            ...placeOf(state.mainCategory, [...state.selectedSubCateIndices.slice(0, depth), index], chosen),
          });
      },
      // Only switching a filter on is logged, so the test must look at the value before the
      // change.
      toggle: (filter: keyof typeof filterNames) => {
        if (!state[filter]) logConditions(state, 'shortcut', filterNames[filter]);
        setState({ ...state, [filter]: !state[filter] });
      },
      // The key arrives as a plain string, and toSort narrows it to a known one for both the label
      // and the state.
      chooseSort: (key: string) => {
        logConditions(state, 'sort_by', getOrders()[toSort(key)]);
        setState({ ...state, sort: toSort(key) });
      },
    }
  );
}

/**
 * The state object itself is the dependency, so even choosing the current sort order again, which
 * makes a new object, reads the products anew.
 */
export const useProducts = (state: CategoryBrowseState) =>
  usePaginationQuery(
    async (pageNumber) => {
      const found = await searchProducts({
        pageNumber,
        pageSize: LIMIT,
        categoryNos: state.categoryId,
        onlySaleProduct: state.discount,
        'filter.deliveryConditionType': state.freeDelivery ? 'FREE' : '',
        'order.by': state.sort,
        'order.direction': directions[state.sort],
      });
      // Finding nothing is a valid answer with no items; a missing answer is made an error, so
      // that it does not pass for an empty category.
      if (!found) throw new Error('The products could not be read.');
      // A page shorter than LIMIT is the last. If the products fill exactly two pages, neither is
      // short, and a third read with no items ends the list.
      return { response: found.items.map(toProductFromSearchedProduct), isEnd: found.items.length < LIMIT };
    },
    { refreshDependencies: [state] },
  );
