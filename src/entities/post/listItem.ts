import { makeFeedsImageUrl } from '@/store/urls/media';
import { generalFeedSection } from '../comment/likePush';
import { createNormalUserIcon, type UserIcon } from '../person/userIcon';
import { getAspectRatio, listOf, thumbnailsOf, type FeedRecord, type Post } from './record';

/** A post as the cards of the two-column lists show it. */
export interface FeedListItem {
  id: number;
  source?: { uri: string };
  aspectRatio?: number;
  text?: string | null;
  user?: UserIcon;
  isMultiImage: boolean;
  /** A question or a vote: it has a page of its own kind. */
  isQuestion?: boolean;
  /** Set by lists whose cards carry a follow button. */
  isFollowing?: boolean;
}

type CardRecord = Pick<FeedRecord, 'feeder'> & {
  feed: Pick<Post, 'id' | 'userId' | 'note' | 'images' | 'thumbnails' | 'imageSizes'> &
    Partial<Pick<Post, 'section'>>;
};

export const getImageUrisOrThumbnails = ({ feed }: CardRecord) =>
  thumbnailsOf(feed).map((name) => ({ uri: makeFeedsImageUrl(name) }));

export const toFeedListItem = (record: CardRecord): FeedListItem => ({
  id: record.feed.id,
  source: getImageUrisOrThumbnails(record)[0],
  aspectRatio: getAspectRatio(record.feed),
  text: record.feed.note,
  user: createNormalUserIcon(record.feed.userId, record.feeder?.nick ?? '', false, []),
  isMultiImage: listOf(record.feed.images).length > 1,
  isQuestion: record.feed.section === generalFeedSection,
});
