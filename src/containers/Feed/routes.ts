import { lazy, type Screens } from '@/components/screens';

export type PostParams = {
  feedId?: number;
  fromPush?: boolean | string;
  /** The comment at which the board opens, and whether its replies open at once. */
  upIdx?: number;
  isPivotCommentReply?: boolean;
  /** Scrolls to the comments. */
  toComment?: boolean;
  fromTab?: string;
};

type Photos = { imageSources?: readonly { uri: string }[]; initialIndex?: number };

type FeedRoutes = {
  Feed: undefined;
  FeedDetail: PostParams | undefined;
  FeedFollowing: undefined;
  FeedMain: { hashTag?: string } | undefined;
  FeedPhotoPages: Photos | undefined;
  FeedWorryCategory: { tag?: string } | undefined;
  NewFeedDetail: PostParams | undefined;
  /** The same pager, as comments open it. */
  PhotoPage: Photos | undefined;
};

const PhotoPages = lazy(() => import('./photos/PhotoPages'));

export const routes: Screens<FeedRoutes> = {
  Feed: lazy(() => import('./home/FeedHome')),
  FeedDetail: lazy(() => import('./detail/FeedDetail')),
  FeedFollowing: lazy(() => import('./following/FeedFollowing')),
  FeedMain: lazy(() => import('./all/Feed')),
  FeedPhotoPages: PhotoPages,
  FeedWorryCategory: lazy(() => import('./questions/GeneralFeedList')),
  NewFeedDetail: lazy(() => import('./photos/NewFeedDetail')),
  PhotoPage: PhotoPages,
};
