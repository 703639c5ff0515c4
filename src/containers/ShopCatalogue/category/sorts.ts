/*
 * Holds the orders in which products can be sorted, each with the direction sent to the search and
 * the label shown for it.
 */
import type { PlatformSortKey } from '@/entities/product/search';
import { t } from '@/store/texts';

export const directions = {
  MD_RECOMMEND: 'ASC',
  POPULAR: 'DESC',
  SALE_YMD: 'DESC',
  DISCOUNTED_PRICE: 'ASC',
} as const;

/**
 * A function and not a constant, so the labels are looked up at each call. The Record type demands
 * a label for each sort key.
 */
export const getOrders = (): Record<PlatformSortKey, string> => ({
  MD_RECOMMEND: t('commerce/sort/recommend'),
  POPULAR: t('commerce/sort/popular'),
  SALE_YMD: t('commerce/sort/new'),
  DISCOUNTED_PRICE: t('commerce/sort/discountedPrice'),
});

export const getOrderOptions = () => Object.entries(getOrders());

/**
 * Narrows any value to a known key: 'POPULAR' stays as it is, while undefined or an unknown text
 * gives MD_RECOMMEND.
 */
export const toSort = (key: unknown) =>
  (Object.keys(directions) as PlatformSortKey[]).find((sort) => sort === key) ?? 'MD_RECOMMEND';
