import type { CommerceErrorHandler, Page } from '@/api/shop';
import { usePaginationQueryTemp, type PaginationQueryOptions } from '@/store/hooks/usePaginationQuery';
import { uniqueBy } from '@/store/utils/lists';

/** The rows of a page of the shop. Nothing, if it can't be read. */
export async function rowsOfPage<Item, Row>(
  request: Promise<CommerceErrorHandler<Page<Item>>>,
  convert: (item: Item) => Row,
) {
  const result = await request;
  return result.isOk() ? result.value().items.map(convert) : undefined;
}

interface ShopPages<Row> extends Omit<PaginationQueryOptions, 'onError'> {
  pageSize: number;
  read: (pageNumber: number, pageSize: number) => Promise<Row[] | undefined>;
  keyOf: (row: Row) => string | number;
}

/** A list of the shop. A row that comes twice stands once. A later page that fails is the last: the shop has alerted. */
export function useShopPages<Row>({ pageSize, read, keyOf, ...options }: ShopPages<Row>) {
  const { data, isLoading, hasFailed, retry, isNextDataFetching, loadNextQuery } = usePaginationQueryTemp(
    async (pageNumber) => {
      const response = await read(pageNumber, pageSize);
      if (!response && pageNumber === 1) throw new Error('The list did not come');
      return { response, isEnd: !response || response.length < pageSize };
    },
    options,
    (old, next) => uniqueBy([...(old ?? []), ...next], keyOf),
  );
  return {
    rows: hasFailed ? [] : (data ?? []),
    keyExtractor: (row: Row) => String(keyOf(row)),
    isLoading: isLoading && !data,
    refreshLoading: isLoading,
    isNextDataFetching,
    hasFailed,
    retry,
    // An empty list is at its end, and would ask and alert again and again.
    loadNextQuery: hasFailed ? undefined : loadNextQuery,
  };
}
