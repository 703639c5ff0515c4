/*
 * Pairs sort keys with their labels, in the order of the arrays. Both are functions, so t runs at
 * each call and not once when the module loads.
 */
import type { ProductSortKey } from '@/entities/product/search';
import { t } from '@/store/texts';
import type { ShareSearchSort } from '../model/shareSearch';

export const getOrderDefinition = (): [ShareSearchSort, string][] => [
  ['Accuracy', t('searchText21')],
  ['Popular', t('searchText26')],
];

export const getCommerceOrderDefinition = (): [ProductSortKey, string][] => [
  ['Recommend', t('commerce/sort/recommend')],
  ['Popular', t('commerce/sort/popular')],
  ['Latest', t('commerce/sort/new')],
  ['LowPrice', t('commerce/sort/discountedPrice')],
];
