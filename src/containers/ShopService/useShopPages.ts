import type { CommerceErrorHandler, Page } from '@/api/shop';
import { usePaginationQuery, type PaginationQueryOptions } from '@/store/hooks/usePaginationQuery';
import { uniqueBy } from '@/store/utils/lists';

interface ShopPages<Item, Row> extends PaginationQueryOptions {
  pageSize: number;
  request: (pageNumber: number, pageSize: number) => Promise<CommerceErrorHandler<Page<Item>>>;
  convert: (item: Item) => Row;
  keyOf: (row: Row) => string | number;
}

/** A list of the shop. A page that can't be read is an empty last one, and a row that comes twice stands once. */
export function useShopPages<Item, Row>({
  pageSize,
  request,
  convert,
  keyOf,
  ...options
}: ShopPages<Item, Row>) {
  const { data, ...paging } = usePaginationQuery(
    async (pageNumber) => {
      const result = await request(pageNumber, pageSize);
      const response = result.isOk() ? result.value().items.map(convert) : [];
      return { response, isEnd: response.length < pageSize };
    },
    options,
    (old, next) => uniqueBy([...(old ?? []), ...next], keyOf),
  );
  return { ...paging, rows: data ?? [], keyExtractor: (row: Row) => String(keyOf(row)) };
}
