import { usePaginationQuery, type PaginationQueryOptions } from '@/store/hooks/usePaginationQuery';

/** A list that ends at the first page shorter than its size. */
export const usePages = <Row>(
  size: number,
  read: (page: number, size: number) => Promise<Row[]>,
  options?: PaginationQueryOptions,
) =>
  usePaginationQuery(async (page) => {
    const response = await read(page, size);
    return { response, isEnd: response.length < size };
  }, options);
