import { isOpenShop } from '@/store/constants/contentCodes';
import type { PagedResult } from '@/store/hooks/usePaginationQuery';
import { t } from '@/store/texts';

const none: never[] = [];

export const foundIn = <Row>({ data }: PagedResult<Row>): Row[] => data ?? none;

/** A filter that left nothing stays, so that it can be changed back. */
export const shouldShowFilter = (isFilterChanged: boolean, list: readonly unknown[]) =>
  isFilterChanged || list.length > 0;

export const shouldShowSectionTitle = (list: readonly unknown[]) => list.length > 0;

/** Products alone make no section: they would stand above the notice that nothing was found. */
export const showShoppingSection = ({
  cosmetics,
  products,
}: Record<'cosmetics' | 'products', readonly unknown[]>) =>
  cosmetics.length > 0 && products.length > 0 && isOpenShop();

export const limitLengthOfListBy = <Item>(list: readonly Item[] | undefined, count: number) =>
  list?.slice(0, count) ?? [];

export const getTabIndex = (tabs: readonly { key: string }[], key: string) =>
  Math.max(
    0,
    tabs.findIndex((tab) => tab.key === key),
  );

export const getEmptyPageText = (tabName: string, isFilterChanged = false) =>
  t(isFilterChanged ? 'search/empty/notice/withFilter' : 'search/empty/notice', tabName).trim();
