/*
 * Gathers the ids of posts announced under `name` and reads again those whose rows are loaded,
 * with one request for each row. While the list is shown this happens at once; otherwise the ids
 * wait in a set until `useOnShow` runs.
 */
import { useRef } from 'react';
import { graphqlApi } from '@/api/graphql';
import { useIsShown } from '@/store/hooks/useIsShown';
import { useOnShow } from '@/store/hooks/useOnShow';
import { useRefresh } from '@/store/hooks/useRefresh';
import type { FeedRecord } from './record';
import type { PostPages } from './usePostPages';

/** The rows of posts that changed elsewhere are read again once their list is in front. */
export function useDirtyFeeds<Row extends FeedRecord>(
  name: 'feedMainOne' | 'generalFeedOne',
  pages: Pick<PostPages<Row>, 'data' | 'changeRows'>,
  toRow: (fresh: FeedRecord) => Row,
) {
  const isShown = useIsShown();
  const dirty = useRef(new Set<number>());

  async function refreshFeedList() {
    const rows = pages.data?.filter(({ feed }) => dirty.current.has(feed.id)) ?? [];
    // Emptied before the await, so that an id announced while the requests run stays for the next
    // round.
    dirty.current.clear();
    const fresh = await Promise.all(rows.map(({ feed }) => graphqlApi.oneFeeds(feed.id)));
    const find = (id: number) => fresh.find((record) => record?.feed.id === id);
    if (fresh.length > 0)
      pages.changeRows((old) =>
        old.map((row) => {
          const record = find(row.feed.id);
          // A row without a fresh record stays as it was.
          return record ? toRow(record) : row;
        }),
      );
  }

  useOnShow(() => void refreshFeedList());
  useRefresh(name, (feedId) => {
    dirty.current.add(feedId);
    if (isShown) void refreshFeedList();
  });
}
