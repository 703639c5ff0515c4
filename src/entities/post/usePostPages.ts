/*
 * Wraps the pagination query for posts: rows with a repeated key are dropped, and a 'feedGone'
 * announcement takes the row out of the loaded pages.
 */
import type { FetchPage } from '@/store/hooks/pager';
import {
  usePaginationQuery,
  withoutRepeats,
  type PaginationQueryOptions,
} from '@/store/hooks/usePaginationQuery';
import { useRefresh } from '@/store/hooks/useRefresh';

/** A list of posts, whose keys are their ids. */
export function usePostPages<Row>(
  fetchPage: FetchPage<Row>,
  keyOf: (row: Row) => string,
  options?: PaginationQueryOptions,
) {
  const pages = usePaginationQuery(fetchPage, options, withoutRepeats(keyOf));
  // The id becomes a string because `keyOf` returns strings.
  useRefresh('feedGone', (id) => pages.changeRows((rows) => rows.filter((row) => keyOf(row) !== String(id))));
  return pages;
}

export type PostPages<Row> = ReturnType<typeof usePostPages<Row>>;
