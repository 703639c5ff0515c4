import { useEffect, useEffectEvent, useRef } from 'react';
import { graphqlApi } from '@/api/graphql';
import type { FeedRecord } from './record';

/** Collects the posts that changed elsewhere and reads them again once the list is in front. */
export function useDirtyFeeds(
  isFocused: boolean,
  isEmpty: boolean,
  onRead: (fresh: Map<number, FeedRecord>) => void,
) {
  const dirty = useRef(new Set<number>());

  async function refreshFeedList() {
    const ids = [...dirty.current];
    dirty.current.clear();
    if (isEmpty || ids.length === 0) return;
    const records = await Promise.all(ids.map((id) => graphqlApi.oneFeeds(id)));
    onRead(new Map(records.flatMap((record) => (record ? [[record.feed.id, record] as const] : []))));
  }

  const onFocus = useEffectEvent(refreshFeedList);
  useEffect(() => {
    if (isFocused) void onFocus();
  }, [isFocused]);

  return function setDirtyFeed(feedId: number) {
    dirty.current.add(feedId);
    if (isFocused) void refreshFeedList();
  };
}
