/*
 * Shapes the feed's click and filter events before they go to the analytics log.
 */
import { logEvent } from '@/api/logging/analytics';
import type { FeedListItem } from '@/entities/post/listItem';

/**
 * Fields that a caller doesn't mention are sent as null, so each click event has the same set of
 * keys.
 */
const noClick = {
  type: null,
  tab: null,
  tab_name: null,
  other_id: null,
  other_name: null,
  feed_id: null,
  feed_order: null,
};

export const registerFeedClickMainLog = (params: { [Key in keyof typeof noClick]?: unknown }) =>
  logEvent('Feed_click_main', { ...noClick, ...params });

export const logClickFeedCard = ({ id, user }: FeedListItem, index: number) =>
  registerFeedClickMainLog({
    type: 'feed_detail',
    other_id: user?.id,
    other_name: user?.name,
    feed_id: id,
    feed_order: index + 1,
  });

export const logFilter = (tab: string | null, filter_type: string, filter_name: string | string[]) =>
  logEvent('Feed_click_filter', {
    tab,
    filter_type,
    filter_name,
    ...(filter_type === 'hashtag' && { hashtag: filter_name }),
  });
