import type { CommerceErrorHandler, Page } from '@/api/shop';
import {
  usePaginationQuery,
  withoutRepeats,
  type PaginationQueryOptions,
} from '@/store/hooks/usePaginationQuery';

/** The rows of a page of the shop. Rejects when it can't be read. */
export async function rowsOfPage<Item, Row>(
  request: Promise<CommerceErrorHandler<Page<Item>>>,
  convert: (item: Item) => Row,
) {
  const result = await request;
  if (!result.isOk()) throw new Error('The list did not come');
  return result.value().items.map(convert);
}

interface ShopPages<Row> extends Omit<PaginationQueryOptions, 'onError'> {
  pageSize: number;
  read: (pageNumber: number, pageSize: number) => Promise<Row[]>;
  keyOf: (row: Row) => string | number;
}

/** A list of the shop. A row that comes twice stands once. */
export function useShopPages<Row>({ pageSize, read, keyOf, ...options }: ShopPages<Row>) {
  const pages = usePaginationQuery(
    async (pageNumber) => {
      const response = await read(pageNumber, pageSize);
      return { response, isEnd: response.length < pageSize };
    },
    options,
    withoutRepeats(keyOf),
  );
  return { ...pages, keyExtractor: (row: Row) => String(keyOf(row)) };
}
