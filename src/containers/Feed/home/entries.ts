import type { FeedListItem } from '@/entities/post/listItem';
import { listOf } from '@/entities/post/record';
import type { PushLink } from '@/shared/links';
import { isForMe } from '@/store/constants/banners';
import { getFeedBannerContentUri } from '@/store/urls/content';

interface BannerElement {
  id: number;
  title?: string;
  link?: PushLink;
  image: string;
  position?: number | null;
  showType?: string;
  showOsType?: string;
  hideAndroidVersion?: string;
  hideIosVersion?: string;
}

export interface FeedHomeBanner {
  id: number;
  title?: string;
  image: { uri: string };
  navigationParams?: PushLink;
  /** Stands before the post of this place, counted from 0 over all pages. */
  position: number;
}

export type FeedHomeEntry =
  | { type: 'feed'; content: FeedListItem }
  | { type: 'banner'; content: FeedHomeBanner };

export const entryKey = ({ type, content }: FeedHomeEntry) => `${type === 'feed' ? '' : 'b_'}${content.id}`;

const toFeedBanner = ({ id, title, link, image, position }: BannerElement): FeedHomeBanner[] =>
  typeof position === 'number'
    ? [{ id, title, position, navigationParams: link, image: { uri: getFeedBannerContentUri(image) } }]
    : [];

/** The banners of the server's document that this person is to see. */
export const readBanners = (document: string | undefined) =>
  listOf<BannerElement>(document).filter(isForMe).flatMap(toFeedBanner);

/** `first` is the place of the page's first post. */
export const withBanners = (posts: FeedListItem[], banners: FeedHomeBanner[], first: number) =>
  posts.flatMap((post, index): FeedHomeEntry[] => [
    ...banners
      .filter(({ position }) => position === first + index)
      .map((content) => ({ type: 'banner' as const, content })),
    { type: 'feed', content: post },
  ]);
