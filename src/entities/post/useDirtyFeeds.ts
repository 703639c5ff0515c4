import { useRef } from 'react';
import { graphqlApi } from '@/api/graphql';
import { useIsShown } from '@/store/hooks/useIsShown';
import { useOnShow } from '@/store/hooks/useOnShow';
import type { FeedRecord } from './record';

/** Collects the posts that changed elsewhere and reads them again once the list is in front. */
export function useDirtyFeeds(isEmpty: boolean, onRead: (fresh: Map<number, FeedRecord>) => void) {
  const isShown = useIsShown();
  const dirty = useRef(new Set<number>());

  async function refreshFeedList() {
    const ids = [...dirty.current];
    dirty.current.clear();
    if (isEmpty || ids.length === 0) return;
    const records = await Promise.all(ids.map((id) => graphqlApi.oneFeeds(id)));
    onRead(new Map(records.flatMap((record) => (record ? [[record.feed.id, record] as const] : []))));
  }

  useOnShow(() => void refreshFeedList());

  return function setDirtyFeed(feedId: number) {
    dirty.current.add(feedId);
    if (isShown) void refreshFeedList();
  };
}
