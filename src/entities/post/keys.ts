import type { FeedRecord } from './record';

/** What is known of any post's page. */
export const POSTS = 'post';

export const postKey = (feedId: number) => [POSTS, feedId];

/** The page of a post that was deleted keeps what it showed until it closes. */
export interface KnownPost {
  record?: FeedRecord;
  isGone?: true;
}
