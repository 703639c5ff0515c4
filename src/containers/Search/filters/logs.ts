/*
 * Turns changes of the search filters into calls of searchLogHandler. Each function copies the
 * keyword and tab name out of logProps and adds a readable name: sort keys are looked up among the
 * label pairs of the orders module, categories are reduced to their names, and the two shortcuts
 * use fixed names.
 */
import type { ProductSortKey } from '@/entities/product/search';
import { searchLogHandler, type SearchLogProps } from '../model/logs';
import type { ShareSearchSort } from '../model/shareSearch';
import { getCommerceOrderDefinition, getOrderDefinition } from './orders';

type Categories = readonly { categoryName: string }[];

/** As the analytics know them, which no translation changes. */
export const shortcutNames = { isDiscountedOnly: '할인상품', isFreeDeliveryOnly: '무료배송' };

const namesOf = (categories: Categories) => categories.map(({ categoryName }) => categoryName);

/**
 * The pairs become a Map so that the key finds its label, read through t at the moment of the
 * call. A sort that has no pair, such as 'Latest', gives undefined, which logClickSortFilter
 * reports as an empty string.
 */
export const logOnChangedQuorvelSort = (sort: ShareSearchSort, logProps: SearchLogProps) =>
  searchLogHandler.logClickSortFilter({ ...logProps, orderName: new Map(getOrderDefinition()).get(sort) });

export const logOnChangedQuorvelCategory = (categories: Categories, logProps: SearchLogProps) =>
  searchLogHandler.logClickCategoryFilter({ ...logProps, categoryNames: namesOf(categories) });

export const logOnChangeCommerceSort = (sort: ProductSortKey, logProps: SearchLogProps) =>
  searchLogHandler.logClickSortFilter({
    ...logProps,
    orderName: new Map(getCommerceOrderDefinition()).get(sort),
  });

export const logOnChangeCommerceCategory = (categories: Categories, logProps: SearchLogProps) =>
  searchLogHandler.logClickCommerceCategoryFilter({ ...logProps, categoryNames: namesOf(categories) });

export const logOnChangeIsDiscountedOnly = (logProps: SearchLogProps) =>
  searchLogHandler.logClickCommerceToggleFilter({
    ...logProps,
    shortcutName: shortcutNames.isDiscountedOnly,
  });

export const logOnChangeIsFreeDelivery = (logProps: SearchLogProps) =>
  searchLogHandler.logClickCommerceToggleFilter({
    ...logProps,
    shortcutName: shortcutNames.isFreeDeliveryOnly,
  });
