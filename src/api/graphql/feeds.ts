import { soon } from './soon';

type NewFeed = {
  hasMedia: boolean;
  title?: string;
  note?: string;
  votes?: string[];
  room?: number;
  hashtags?: string[];
  goods?: string[];
};
type FeedMedia = {
  feedId: number;
  thumbnails?: string[];
  images?: string[];
  imageSizes?: number[][];
  video?: string;
  done: number;
  message?: string;
};

export const listFeeds = (
  page: number,
  size: number,
  sort?: string,
  room?: number,
  commentFlag?: number,
  hashTag?: string,
) => soon(page, size, sort, room, commentFlag, hashTag);
export const listMyFeeds = (page: number, limit: number, userId?: number, sort: string | null = null) =>
  soon(page, limit, userId, sort);
export const oneFeeds = (feedId: number) => soon(feedId);
export const detailFeeds = (feedId: number) => soon(feedId);
export const countMyFeeds = () => soon();
export const preFeeds = (feed: NewFeed) => soon(feed);
export const endFeeds = (media: FeedMedia) => soon(media);
export const modifyFeeds = (feedId: number, feed: { hasMedia: false; title?: string; note?: string }) =>
  soon(feedId, feed);
export const commandFeeds = (feedId: number, command: 'room' | 'close' | 'delete', argument?: number) =>
  soon(feedId, command, argument);
export const voteFeeds = (feedId: number, choice: number) => soon(feedId, choice);
export const addLikeFeeds = (feedId: number, section: number) => soon(feedId, section);
export const delLikeFeeds = (feedId: number, section: number) => soon(feedId, section);
export const feedsFollowContent = (size?: number) => soon(size);
export const feedsBanners = () => soon();
export const feedsPopularContents = () => soon();
